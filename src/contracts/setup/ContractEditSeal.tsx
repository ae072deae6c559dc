/*
 * Lets the user enter a company name and a seal number and has a seal made from them. The route
 * supplies the starting values, `useForm` holds what is typed, and `refusal` decides whether
 * `createSeal` is called. After success the opener is told. The picture on top is the one the
 * opener passed in and does not follow the typing.
 */
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { type ScreenProps } from '../../services/navigation/navigation';
import { graphemesOf } from '../../services/values/graphemes';
import { createSeal } from './api';
import { ContractSetupSignTypeEnum } from './records';
import { noSealPicture } from './setupPictures';

/** Has the seal drawn anew that stands on contracts. */
export function ContractEditSeal({ navigation, route }: ScreenProps<'ContractEditSeal'>) {
  const { company, sealNo, organizationType, selectedSignType, sealImage, callBack } = route.params;
  // Under real-name signing the name field is locked, and `createSeal` is told the mode by this
  // flag.
  const isRealName = isSame(selectedSignType, ContractSetupSignTypeEnum.realName);
  const { values, enter, submit } = useForm(navigation, {
    // Values in an address may come as numbers.
    start: { name: String(company ?? ''), number: String(sealNo ?? '') },
    // The first failing check gives the message, and `undefined` lets the form be sent. The number
    // may be empty, as the test shows.
    refusal({ name, number }) {
      if (!name.trim()) return '公司名称不能为空';
      // Counts characters as a reader sees them, so an emoji made of several code units is one of
      // the 30. The number below is measured by `length`, in UTF-16 units. Trimming serves the
      // emptiness check alone; the name is sent as typed.
      if (graphemesOf(name).length > 30) return '公司名称最多可以输入30个字';
      return number.length > 18 ? '印章编号最多可以输入18个字' : undefined;
    },
    // The seal number travels in the field called `templateId`; a cleared number is sent as an
    // empty string.
    send: ({ name, number }) =>
      createSeal(isRealName, { templateId: number, sealName: name, organizationType }),
    loading: '生成中',
    tell: () => callBack?.(),
    pause: 0,
  });

  // The picture falls back with `||` and not `??`, because the seal card passes an empty string
  // when there is no seal, and `??` would keep that.
  return (
    <FormPage
      footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '提交生成印章', click: submit }]} />}
    >
      <View style={styles.picture}>
        <Image
          source={{ uri: sealImage || noSealPicture }}
          resizeMode="contain"
          style={styles.seal}
        />
      </View>
      <Text style={styles.title}>印章样式信息</Text>
      <FormRows>
        <TextRow
          label="公司名称"
          required
          grows
          placeholder="公司名称"
          editable={!isRealName}
          value={values.name}
          onChange={(name) => enter({ name })}
        />
        <TextRow
          label="印章编号"
          placeholder="输入实际的印章编号"
          value={values.number}
          onChange={(number) => enter({ number })}
          right={
            !!values.number && (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="清空印章编号"
                hitSlop={12}
                onPress={() => enter({ number: '' })}
              >
                <Icon iconCode={glyphs.closeDisc} style={styles.clear} />
              </TouchableOpacity>
            )
          }
        />
      </FormRows>
    </FormPage>
  );
}

/**
 * Taken out for the style sheet; the component itself uses none of these.
 */
const { text, space, background, grey } = viewStyle;
const SEAL = 118;

const styles = StyleSheet.create({
  picture: { alignItems: 'center', padding: space.wide, backgroundColor: background.white },
  seal: { width: SEAL, height: SEAL },
  title: { ...text.title, marginTop: space.block, marginHorizontal: space.edge },
  clear: { marginLeft: space.gap, fontSize: 18, color: grey.hint },
});
