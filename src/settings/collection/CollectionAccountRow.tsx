import { StyleSheet, View } from 'react-native';
import { FormLabel, formLook } from '../../kit/form/formLook';
import { usePicture } from '../../kit/form/usePicture';
import type { Hold } from '../../kit/form/useFilling';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { openSheet } from '../../kit/pickers/openSheet';
import { useLatest } from '../../kit/useLatest';
import { BY_HAND } from '../../shared/books/books';
import type { CollectionAccount } from '../records';

interface CollectionAccountRowProps {
  source: CollectionAccount;
  /** Opens the account's form; within it the whole row is about the code. */
  leftClick?: () => void;
  /** Gets the account with the code, or its state, that the user has chosen. */
  changeItem: (account: CollectionAccount) => void;
  leftName?: string;
  /** The row lies in the account's form. */
  isEdit?: boolean;
  /** The form waits for the code. */
  hold?: Hold;
}

export const NAME_MISSING = '请输入账户类型名称';

/** Whether an account is of a kind that takes a code. */
export const takesCode = ({ payType }: CollectionAccount) => !isSame(payType, BY_HAND);

const steps: Record<number, string | undefined> = {
  1: '打开支付宝-收钱，点击保存图片',
  2: '打开微信-我-钱包-收付款-二维码收款，点击保存收款码',
  3: '联系银行开户行，索取收款二维码，客户付费后直接转到该银行卡',
};

const REPLACE = '4';
const codeStates = [
  { text: '未开通', value: '0' },
  { text: '已开通', value: '1' },
  { text: '更改收款二维码', value: REPLACE },
];

/** One collection account, whose code is set from the row itself. */
export function CollectionAccountRow({
  source,
  leftClick,
  changeItem,
  leftName,
  isEdit = false,
  hold,
}: CollectionAccountRowProps) {
  const { payType, payTypeName, applyShopList } = source;
  const isOff = isSame(source.isOpen, 0) && !isEdit;
  const isInUse = isSame(source.isOpen, 1) && !isEdit;
  const codeState = codeStates[isSame(source.qrcodeIsOpen, 1) ? 1 : 0]!;

  // The account may be read anew while the choices are open.
  const change = useLatest((fields: Pick<CollectionAccount, 'qrcode' | 'qrcodeIsOpen'>) =>
    changeItem({ ...source, ...fields }),
  );

  const choosePicture = usePicture((qrcode) => change({ qrcode, qrcodeIsOpen: '1' }), {
    hold,
    endsWithOwner: true,
  });
  const takeCode = () =>
    MessageTips.showNormalAlertTips({
      title: '提示',
      titleStyle: styles.guide,
      desc: [
        `1.${steps[payType ?? 0] ?? '保存收款二维码于手机相册'}。`,
        '2.选择开通本功能，相册中选择此收款二维码图片后，即可开通。',
        '3.后续资金会以现金收款记账的方式做记录。',
      ].join('\n'),
      descStyle: styles.guide,
      buttons: [
        {
          text: '我知道了，收款码已存好 ',
          clickCallback: () => choosePicture(),
        },
      ],
    });
  const chooseState = () =>
    openSheet(codeStates, codeState.value, (value) =>
      value === REPLACE ? takeCode() : change({ qrcodeIsOpen: value }),
    );

  const hasCode = takesCode(source);
  const press = !hasCode ? leftClick : source.qrcode ? chooseState : takeCode;
  const color = isInUse ? font.color.c333 : font.color.c999;
  return (
    <View style={[formLook.row, isOff && styles.off]}>
      <TouchableOpacity style={styles.name} onPress={leftClick ?? press}>
        <FormLabel text={leftName ?? `${payTypeName ?? ''}(${applyShopList?.length ?? 0}门店)`} />
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" style={styles.right} onPress={press}>
        {hasCode && !source.qrcode && <Text style={viewStyle.text.row}>添加二维码</Text>}
        {hasCode && !!source.qrcode && (
          <>
            <Icon iconCode={glyphs.qrCode} style={[styles.glyph, { color }]} />
            <Text style={[viewStyle.text.note, { color }]}>{codeState.text}</Text>
          </>
        )}
      </TouchableOpacity>
    </View>
  );
}

const { font, grey } = viewStyle;

const styles = StyleSheet.create({
  guide: { textAlign: 'left' },
  off: { backgroundColor: grey.off },
  name: { flex: 1, justifyContent: 'center', height: '100%' },
  right: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 60,
    height: '100%',
    marginLeft: viewStyle.space.gap,
  },
  glyph: { fontSize: 20 },
});
