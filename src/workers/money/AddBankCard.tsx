import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { viewStyle } from '../../look/viewStyle';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { digitsOf } from '../../kit/form/items/inputText';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { usePhotoChoice } from '../../kit/form/items/usePhotoChoice';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { ScreenProps } from '../../services/navigation/navigation';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { queryBanks } from '../api';
import { useBankCard } from './useBankCard';

/** Enters or changes the card to which a worker's money is paid. */
export function AddBankCard({ navigation, route }: ScreenProps<'AddBankCard'>) {
  const { isEdit = false } = route.params;
  const { load, card, enter, enterNumber, takePhoto, lookUpBank, chooseBank, save } = useBankCard(
    navigation,
    route.params,
  );
  const banks = useLoad(queryBanks, [], { quiet: true });
  const { sheet, choose } = usePhotoChoice(takePhoto);
  const callName = `${getAuntCallName()}姓名`;

  useLayoutEffect(
    () => navigation.setOptions({ title: isEdit ? '编辑银行卡' : '添加银行卡' }),
    [navigation, isEdit],
  );

  // A card that could not be read is not changed blindly.
  if (isEdit && load.value === undefined) {
    return (
      <View style={viewStyle.style.page}>
        <WhyEmpty from={{ ...load, load: () => loadMissing(load, banks) }} />
      </View>
    );
  }
  return (
    <FormPage>
      <MissingOptions of={[banks]} />
      <FormRows>
        <TextRow
          required
          label={callName}
          placeholder={`请输入${callName}`}
          maxLength={30}
          value={card.auntName}
          onChange={(auntName) => enter({ auntName })}
        />
        <TextRow
          required
          label="银行卡号"
          placeholder="请输入银行卡号"
          keyboardType="numeric"
          accept={digitsOf}
          returnKeyType="done"
          value={card.cardNumber}
          onChange={enterNumber}
          onBlur={lookUpBank}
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
          options={banks.value}
          value={card.bankName}
          onChange={chooseBank}
        />
        <TextRow
          required
          label="开户行"
          placeholder="请输入开户行信息"
          value={card.accountBank}
          onChange={(accountBank) => enter({ accountBank })}
        />
      </FormRows>
      <SubmitButton title="确定" style={styles.button} onPress={save} />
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
