/*
 * Draws one contract template as a card: whose it is, whether two or three parties sign, which
 * services it suits, and buttons to preview or use it. The card keeps nothing but whether its list
 * of services is folded; both actions come from the caller, and using hands the template back to
 * it. A company's or shop's template that is still being made keeps its button, but a press then
 * shows a tip and the caller hears nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { FoldToggle } from '../../kit/form/FoldToggle';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { TemplateTitle } from '../TemplateTitle';
import type { ContractTemplate } from '../records';

/** Whose templates a list holds, as the back end counts them. */
export enum TemplateKind {
  /**
   * The number itself goes out as `type` when templates are asked for, so changing it would fetch
   * another list.
   */
  system = 1,
  /** The company's and the shop's. */
  own = 2,
}

/** The company to which the system's templates belong. */
const SYSTEM = 'DP000000000';
/**
 * Looked at only for templates of the `own` kind; a system template with this state can still be
 * used.
 */
const BEING_MADE = 2;
const THREE_PARTIES = 3;
/** Product names of a folded card. */
const FOLDED = 10;

/**
 * The system's company code goes before the type, so such a template reads 系统 even when
 * `organizationType` is 1. Otherwise 1 gives 公司, 2 gives 门店, and another or a missing type an
 * empty text.
 */
function ownerOf({ belongComponyCode, organizationType }: ContractTemplate) {
  if (belongComponyCode === SYSTEM) return '系统';
  return isSame(organizationType, 1) ? '公司' : isSame(organizationType, 2) ? '门店' : '';
}

interface ContractTemplateCellProps {
  type: TemplateKind;
  item: ContractTemplate;
  previewContract: () => void;
  createElectronicContract: (item: ContractTemplate) => void;
}

export function ContractTemplateCell({
  type,
  item,
  previewContract,
  createElectronicContract,
}: ContractTemplateCellProps) {
  // With 11 services a folded card shows the first 10 and a toggle; with 10 or fewer nothing is
  // cut and no toggle is drawn.
  const [isFolded, setFolded] = useState(true);
  const products = item.itemNameList ?? [];
  const isBeingMade = type === TemplateKind.own && isSame(item.makeState, BEING_MADE);
  return (
    <Card style={styles.card}>
      <TemplateTitle owner={ownerOf(item)} name={item.contractName} />
      <Text style={styles.line}>
        {isSame(item.contractDutySide, THREE_PARTIES)
          ? `三方合同：公司、客户、${getAuntCallName()}`
          : '双方合同'}
      </Text>
      <Text style={styles.line}>
        适用类型：
        <Text style={styles.products}>
          {(isFolded ? products.slice(0, FOLDED) : products).join(' ')}
        </Text>
      </Text>
      {products.length > FOLDED && (
        <FoldToggle
          isOpen={!isFolded}
          textColor={font.color.c999}
          arrowColor={font.color.c999}
          style={styles.fold}
          onPress={() => setFolded(!isFolded)}
        />
      )}
      <View style={styles.rule}>
        <Line />
      </View>
      <View style={styles.buttons}>
        <Button outlined title="预览" onPress={previewContract} />
        <Button
          title={isBeingMade ? '制作中' : '使用'}
          onPress={() =>
            isBeingMade
              ? MessageTips.showTips('当前定制模板制作中，暂时无法使用')
              : createElectronicContract(item)
          }
        />
      </View>
    </Card>
  );
}

/**
 * Must stand before `styles`, which reads it while the module loads. The component above may use
 * both, since it runs only later, when it is rendered.
 */
const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  card: { borderWidth: StyleSheet.hairlineWidth, borderColor: viewStyle.grey.line },
  line: { ...text.body, marginTop: space.gap, color: font.color.c666 },
  products: { color: font.color.main },
  fold: { alignSelf: 'flex-end' },
  rule: { marginVertical: space.gap },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', columnGap: space.edge },
});
