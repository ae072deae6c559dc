import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../kit/primitives';
import type { CompanyCard } from './api';

/** Whom the user logs in to, as far as it is known. */
export function CompanyHeader({ company }: { company?: CompanyCard | null }) {
  const { logoUrl, name, slogan } = company ?? {};
  return (
    <View style={styles.header}>
      {!!logoUrl && <Image source={{ uri: logoUrl }} style={styles.logo} />}
      {!!name && (
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
      )}
      {!!slogan && (
        <Text style={styles.slogan} numberOfLines={2}>
          {slogan}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  logo: { width: 76, height: 76, borderRadius: 38, backgroundColor: '#F5F7FA' },
  name: {
    marginTop: 16,
    fontSize: 22,
    lineHeight: 30,
    fontWeight: 'bold',
    color: '#222222',
    textAlign: 'center',
  },
  slogan: { marginTop: 6, fontSize: 14, lineHeight: 20, color: '#999999', textAlign: 'center' },
});
