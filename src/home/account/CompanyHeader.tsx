/*
 * Shows a company's logo, name and slogan, centred one below the other. Each part is left out when
 * its value is missing or empty, so a partly filled card leaves no gaps.
 */
import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { CompanyCard } from './api';

/** Whom the user logs in to, as far as it is known. */
export function CompanyHeader({ company }: { company?: CompanyCard | null }) {
  // Null and undefined both become an empty object, which gives a header without content instead
  // of an error.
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

const { text, space, grey, font } = viewStyle;
/**
 * Used for both sides and, halved to 38, as the radius, which makes the logo round.
 */
const LOGO = 76;

const styles = StyleSheet.create({
  header: { alignItems: 'center', rowGap: space.gap },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2, backgroundColor: grey.off },
  name: { ...text.page, marginTop: space.gap, textAlign: 'center' },
  slogan: { ...text.body, color: font.color.c999, textAlign: 'center' },
});
