import { StyleSheet, View } from 'react-native';
import { ChipsRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage } from '../../kit/form/FormPage';
import { MultilineBox } from '../../kit/form/items/MultilineBox';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { type ScreenProps } from '../../services/navigation/navigation';
import { graphemesOf } from '../../services/values/graphemes';
import type { Id } from '../../services/request/sent';
import { reportOrder } from '../api';
import { queryDictionary } from '../../shared/merged-order/api';

const MOST_SIGNS = 200;

/** Tells the back end of a false or abusive order. */
export function ReportFeedback({ navigation, route }: ScreenProps<'ReportFeedback'>) {
  const { orderId } = route.params;
  const types = useLoad(queryDictionary, ['REPORT_TYPE']);
  const { values, enter, submit } = useForm(navigation, {
    start: {} as { reportType?: Id; reportDesc?: string },
    refusal: ({ reportType }) => (reportType === undefined ? '请选择举报类型～' : undefined),
    send: (report) => reportOrder({ orderId, ...report }),
    pause: 0,
    isBegun: ({ reportDesc }) => !!reportDesc,
  });

  return (
    <FormPage>
      <View style={styles.box}>
        <Text style={text.note}>
          为维护更好的合作环境，我们需要共同本着诚信交流、合作共赢的心态，绝不恶意发布虚假合单信息、虚假阿姨简历，不恶意骗取阿姨、订单。如果发现对方存在虚假信息，请及时举报。
        </Text>
        <Text style={styles.title}>
          选择举报类型 <Text style={styles.star}>*</Text>
        </Text>
        {types.value?.length ? (
          <ChipsRow
            isInset
            columns={3}
            hasTick={false}
            options={types.value.map(({ key, value }) => ({ text: value, value: key }))}
            value={values.reportType}
            onChange={(reportType) => enter({ reportType })}
          />
        ) : (
          <WhyEmpty from={types} />
        )}
      </View>
      <View style={styles.box}>
        <View style={viewStyle.style.flexSpaceBetween}>
          <Text style={text.title}>举报描述</Text>
          <Text style={text.hint}>{graphemesOf(values.reportDesc).length}/ 200</Text>
        </View>
        <MultilineBox
          hasCounter={false}
          placeholder="请输入举报具体描述"
          maxLength={MOST_SIGNS}
          value={values.reportDesc}
          onTextChange={(reportDesc) => enter({ reportDesc })}
          inputViewStyle={styles.input}
        />
      </View>
      <SubmitButton title="提交反馈" style={styles.button} onPress={submit} />
    </FormPage>
  );
}

const { text, space, colours, background } = viewStyle;

const styles = StyleSheet.create({
  box: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  title: { ...text.title, marginTop: space.edge },
  star: { color: colours.required },
  input: { marginTop: space.gap },
  button: { marginTop: space.wide, marginHorizontal: space.edge },
});
