import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { viewStyle } from '../../look/viewStyle';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { usePhotoChoice } from '../../kit/form/items/usePhotoChoice';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { getAuntCallName } from '../../services/auntCallName';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import type { WorkerBankCard } from '../api';
import { useBankCard } from './useBankCard';

function missingText({ cardNumber, auntName, accountBank }: WorkerBankCard): string | undefined {
  if (!cardNumber) return '请填写银行卡号';
  if (!auntName) return '请填写姓名';
  return accountBank ? undefined : '请填写开户行信息';
}

/** Enters or changes the card to which a worker's money is paid. */
export function AddBankCard({ navigation, route }: ScreenProps<'AddBankCard'>) {
  const { isEdit = false, callBack } = route.params;
  const { card, change, banks, readPicture, save, ...number } = useBankCard(route.params, () => {
    leaveWhenShown(navigation);
    callBack?.();
  });
  const { sheet, choose } = usePhotoChoice({
    count: 1,
    urlType: 'file',
    onTaken: ([picture]) => picture && readPicture(picture),
  });
  const callName = `${getAuntCallName()}姓名`;

  useLayoutEffect(
    () => navigation.setOptions({ title: isEdit ? '编辑银行卡' : '添加银行卡' }),
    [navigation, isEdit],
  );

  const confirm = () => {
    const missing = missingText(card);
    if (missing) MessageTips.showTips(missing);
    else save();
  };

  return (
    <FormPage>
      <FormRows>
        <TextRow
          required
          label={callName}
          placeholder={`请输入${callName}`}
          maxLength={30}
          value={card.auntName}
          onChange={(auntName) => change({ auntName })}
        />
        <TextRow
          required
          label="银行卡号"
          placeholder="请输入银行卡号"
          keyboardType="numeric"
          returnKeyType="done"
          value={card.cardNumber}
          onChange={number.typeNumber}
          onBlur={number.lookUpBank}
          right={
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="拍照识别银行卡"
              style={styles.scan}
              onPress={choose}
            >
              <Icon iconCode={glyphs.scan} style={styles.scanGlyph} />
            </TouchableOpacity>
          }
        />
        <ChooseRow
          required
          label="银行卡类型"
          options={banks}
          value={card.bankName}
          onChange={number.chooseBank}
        />
        <TextRow
          required
          label="开户行"
          placeholder="请输入开户行信息"
          value={card.accountBank}
          onChange={(accountBank) => change({ accountBank })}
        />
      </FormRows>
      <SubmitButton title="确定" style={styles.button} onPress={confirm} />
      {sheet}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  scan: {
    height: viewStyle.height.bar,
    paddingLeft: viewStyle.space.edge,
    justifyContent: 'center',
  },
  scanGlyph: { fontSize: 16, color: viewStyle.font.color.main },
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
