/*
 * Draws one electronic document as a card that can be pressed: its name and state, which of shop,
 * customer and worker have signed, who made it and when, and the kind of signing. Everything is
 * derived from the entry at each render, and the press is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { settings } from '../../config/settings';
import { timeTool } from '../../services/publicTool/timeTool';
import { hasSigned, isPlainlySigned } from '../elec/signStages';
import type { ElecContract } from '../records';

/** By the state of the signing. */
const stamps = ['edit', 'sign_ok', 'sign_ing'];

/**
 * A party's name with its signing state, such as `A  (已签约)`. Without a name only the state in
 * brackets remains.
 */
const party = (name: string | null | undefined, flag?: number | null) =>
  `${name ?? ''}  (${hasSigned(flag) ? '已' : '未'}签约)`;

interface ElecContractCardProps {
  entry: ElecContract;
  onPress: () => void;
}

export function ElecContractCard({ entry, onPress }: ElecContractCardProps) {
  // The state is the position in `stamps`, so 1 gives `sign_ok` and the image ending in
  // `contract_state_sign_ok.png`. A missing state becomes -1, which finds nothing, as does a
  // number above 2; the card then has no stamp.
  const stamp = stamps[entry.contractSignStatus ?? -1];
  const made = timeTool.YYYY_MM_DD_HH_mm_ss(entry.addTime);
  // The names below fall back with `||`, so that an empty text counts as missing too: the
  // contract's name gives way to the product's, and the maker's name to the id.
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={onPress}>
      <View style={styles.title}>
        <Icon iconCode={glyphs.contract} style={styles.glyph} />
        <Text style={styles.name}>{entry.contractName || entry.productName}</Text>
        {!!stamp && <Image source={{ uri: `${STAMPS}${stamp}.png` }} style={styles.stamp} />}
      </View>
      <Text style={text.body}>{`门店:${hasSigned(entry.companySigned) ? '已' : '未'}签约`}</Text>
      <Text style={text.body}>{`客户:${party(entry.customerName, entry.customerSigned)}`}</Text>
      <Text style={text.body}>
        {`${getAuntCallName()}:${party(entry.auntName, entry.auntSigned)}`}
      </Text>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={styles.made}>
          {`${entry.addUserName || entry.addUserId || ''}  ${made}`}
        </Text>
        <Text style={text.note}>{isPlainlySigned(entry) ? '普通存档签署' : '实名认证签署'}</Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The beginning of a file name and not a folder, so an entry of `stamps` follows it directly.
 */
const STAMPS = `${settings.hosts.objectStore}/queloresource/appimage/contract_state_`;
const { text, space, font, radius } = viewStyle;

const styles = StyleSheet.create({
  card: {
    marginTop: space.gap,
    paddingHorizontal: space.edge,
    paddingTop: space.gap,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: viewStyle.grey.line,
    borderRadius: radius.chip,
  },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  glyph: { fontSize: 18, color: font.color.main },
  name: { ...text.row, flex: 1 },
  stamp: { width: 48, height: 48 },
  foot: {
    ...viewStyle.style.borderTop,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    height: 34,
    marginTop: space.gap,
  },
  made: { ...text.note, flex: 1 },
});
