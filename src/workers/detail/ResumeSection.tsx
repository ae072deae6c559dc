import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';

/** One titled card of the résumé. */
export function ResumeSection({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={[sectionLook.card, sectionLook.first, sectionLook.last]}>
      <Text style={sectionLook.title}>{title}</Text>
      {children}
    </View>
  );
}

const ROUND = 8;

/** A card may also be built of several rows, of which the first and the last close it. */
export const sectionLook = StyleSheet.create({
  card: { marginHorizontal: 12, paddingHorizontal: 16, backgroundColor: '#FFFFFF' },
  first: {
    marginTop: 8,
    paddingTop: 14,
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
  },
  last: { paddingBottom: 16, borderBottomLeftRadius: ROUND, borderBottomRightRadius: ROUND },
  title: {
    marginBottom: 10,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: 'bold',
    color: viewStyle.font.color.c333,
  },
  rule: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: viewStyle.border.color.light_grey,
  },
});
