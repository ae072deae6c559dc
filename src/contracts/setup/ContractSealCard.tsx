/*
 * Draws the seal for the signing mode in force and offers the step that obtains or changes it.
 * Real-name mode leads to company verification, the other mode to the seal form. The picture
 * decides whether a seal counts as present: with a name but no picture the card still reports that
 * there is none.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { ContractSetupSignTypeEnum, type ElecContractConfig } from './records';
import { noSealPicture } from './setupPictures';

interface ContractSealCardProps {
  /**
   * Null or undefined makes the card render nothing.
   */
  shopConfigData?: ElecContractConfig | null;
  isRealName: boolean;
  organizationType: number;
  companyName: string;
  navigation: Navigation;
}

const ARCHIVED = '普通存档签署模式，合同不具备完整法律效力';

/** The seal with which contracts are signed, and the way to get one. */
export function ContractSealCard({ shopConfigData, isRealName, ...card }: ContractSealCardProps) {
  if (!shopConfigData) return null;
  const { organizationType, companyName, navigation } = card;
  const { realSealImage, realSealName, normalSealImage, normalSealName } = shopConfigData;
  // Name and picture are both taken from the same mode, so a seal made for one mode never appears
  // under the other.
  const name = (isRealName ? realSealName : normalSealName) ?? '';
  const image = isRealName ? realSealImage : normalSealImage;

  const verify = () => pageTool.navigate(navigation, 'ContractRealNameCheck', { organizationType });
  // Reached in the non-real-name mode alone, so `name` is the ordinary seal's. `||` lets an empty
  // name fall back to the company's as well. Passing `common` keeps the name field editable in the
  // form.
  const edit = () =>
    pageTool.navigate(navigation, 'ContractEditSeal', {
      company: name || companyName,
      sealNo: shopConfigData.normalSealBottomText ?? '',
      organizationType,
      selectedSignType: ContractSetupSignTypeEnum.common,
      sealImage: normalSealImage ?? '',
    });

  // Four cases follow from mode and picture. Real-name with a picture shows the name, a verified
  // note and an outlined button; without one, a red message, no note and a red button. The
  // ordinary mode keeps its legal note in both cases, and the note turns red when the picture is
  // absent.
  return (
    <View style={styles.card}>
      <Image source={{ uri: image || noSealPicture }} resizeMode="contain" style={styles.seal} />
      <View style={styles.texts}>
        {image ? (
          <Text style={styles.name}>{name}</Text>
        ) : (
          <Text style={[styles.name, styles.missing, isRealName && styles.plain]}>
            {isRealName ? '合同印章(企业法人信息)未认证' : '合同印章未生成'}
          </Text>
        )}
        {(!isRealName || !!image) && (
          <Text style={[styles.note, !image && styles.missing]}>
            {isRealName ? '企业印章已实名认证' : ARCHIVED}
          </Text>
        )}
        {isRealName ? (
          <Button
            title={image ? '重新认证' : '去认证'}
            outlined={!!image}
            style={[styles.button, !image && styles.urgent]}
            onPress={verify}
          />
        ) : (
          <Button title="编辑/生成印章" outlined style={styles.button} onPress={edit} />
        )}
      </View>
    </View>
  );
}

const { text, space, font, background } = viewStyle;

/**
 * Styles later in an array win, so `missing` recolours `name` and `note`, and `plain` undoes the
 * title's weight.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.edge,
    backgroundColor: background.white,
  },
  seal: { width: 88, height: 88 },
  texts: { flex: 1, alignItems: 'flex-start', marginLeft: space.edge },
  name: { ...text.title, fontSize: 15 },
  plain: { fontWeight: 'normal' },
  note: { ...text.note, marginTop: space.line, color: font.color.main },
  missing: { color: font.color.red },
  button: { marginTop: space.gap },
  urgent: { backgroundColor: font.color.red },
});
