import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { LatticePickerItem } from '../../kit/form/items/LatticePickerItem';
import { DateRow, NotesRow, PlaceRow } from '../../kit/form/rows';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { WhyEmpty } from '../../kit/Loaded';
import { DataPicker } from '../../kit/pickers/DataPicker';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { dayjs } from '../../services/dates';
import { MessageTips } from '../../services/MessageTips';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/useSend';
import type { MergedOrderForm } from '../records';
import { missingIn, MOST_SIGNS, salaryOf, withPhrase, withPlace } from './orderForm';
import { type OrderDictEntry, queryDictionary } from '../../shared/merged-order/api';

const queryTypes = () => queryDictionary('ORDER_TYPE');
const querySalaries = () => queryDictionary('SALARY_DESC');
const queryPhrases = () => queryDictionary('QUICK_WORD');

const named = (entries?: OrderDictEntry[] | null) =>
  (entries ?? []).map((entry) => ({ ...entry, text: entry.value }));

/** What a customer wants, for other companies to staff. The next step says which of them see it. */
export function THPublish({ navigation, route }: ScreenProps<'THPublish'>) {
  const details = route.params?.details;
  const [order, setOrder] = useState<MergedOrderForm>(() => ({ ...details }));
  const [isOffering, setOffering] = useState(false);
  const [sheet, setSheet] = useState(0);
  const types = useLoad(queryTypes);
  const salaries = useLoad(querySalaries);
  const phrases = useLoad(queryPhrases);
  const offer = () => {
    setSheet(sheet + 1);
    setOffering(true);
  };
  const { send: askAndOffer } = useSend(queryPhrases, { stays: true }, (found) => {
    phrases.setValue(found);
    offer();
  });
  const typeOptions = named(types.value);
  useAskToLeave(navigation, order);

  const change = (fields: Partial<MergedOrderForm>) => setOrder((held) => ({ ...held, ...fields }));
  const chooseSalary = ([text]: string[]) => {
    if (!salaries.value) {
      if (salaries.state === 'failed') salaries.load();
      return;
    }
    const salary = salaryOf(String(text ?? ''), salaries.value);
    if (salary) change(salary);
    else MessageTips.showTips('仅能输入正整数哦');
  };
  const addPhrase = ([chosen]: OrderDictEntry[]) => {
    setOffering(false);
    if (!chosen) return;
    const jobRequirements = withPhrase(order.jobRequirements ?? '', chosen.value);
    if (jobRequirements === undefined) MessageTips.showTips('不能输入超过200字符哦～');
    else change({ jobRequirements });
  };
  const confirm = () => {
    const missing = missingIn(order);
    if (missing) MessageTips.showTips(missing);
    else pageTool.navigate(navigation, 'JointOrder', { parameter: order, details });
  };

  return (
    <FormPage
      footer={
        <View style={styles.foot}>
          <SubmitButton title="确认" onPress={confirm} />
        </View>
      }
    >
      <FormRows>
        {typeOptions.length ? (
          <LatticePickerItem
            title="工作类型"
            type="single"
            showNum={6}
            defultItemW={9}
            needOkFlag={false}
            dataSource={typeOptions}
            value={typeOptions.filter(({ text }) => text === order.orderTypeComment)}
            onSelect={([type]) =>
              type && change({ orderType: Number(type.key), orderTypeComment: type.value })
            }
          />
        ) : (
          <WhyEmpty from={types} />
        )}
      </FormRows>
      <FormRows>
        <View>
          <NotesRow
            label="工作要求"
            placeholder="请描述雇主对阿姨的要求和工作要求"
            value={order.jobRequirements}
            maxLength={MOST_SIGNS}
            onChange={(jobRequirements) =>
              change({ jobRequirements: jobRequirements.slice(0, MOST_SIGNS) })
            }
          />
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.phrases}
            onPress={() => (phrases.value ? offer() : void askAndOffer())}
          >
            <Text style={styles.phrasesText}>快捷用语</Text>
          </TouchableOpacity>
        </View>
      </FormRows>
      <FormRows>
        <PlaceRow
          navigation={navigation}
          label="工作地点"
          placeholder="请选择工作地点"
          hasStreet
          numberOfLines={2}
          value={{ ...order, title: order.address }}
          onChange={(place) => setOrder((held) => withPlace(held, place))}
        />
        <DateRow
          label="用工时间"
          placeholder="请选择用工时间"
          min={dayjs().format('YYYY-MM-DD')}
          max={dayjs().add(3, 'year').startOf('month').format('YYYY-MM-DD')}
          value={order.workDate}
          onChange={(workDate) => change({ workDate })}
        />
        <DataPicker
          labelText="工资范围"
          placeholder="请选择工资范围"
          dataSource={(salaries.value ?? []).map(({ value }) => value)}
          value={order.salaryComment}
          needInputSize={1}
          unit="元"
          onSelect={chooseSalary}
        />
      </FormRows>
      <SelectBoxGrid
        // Each time it opens, no phrase is marked.
        key={sheet}
        visible={isOffering}
        title="快捷用语"
        lineShowNum={2}
        dataSource={named(phrases.value)}
        onSelect={addPhrase}
        onCancel={() => setOffering(false)}
      />
    </FormPage>
  );
}

const { space, text, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  foot: { padding: space.edge, paddingBottom: viewStyle.bottomSafeHeight || space.edge },
  phrases: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: height.rowButton,
    marginRight: space.edge,
    marginBottom: space.edge,
    paddingHorizontal: space.edge,
    borderRadius: height.rowButton / 2,
    backgroundColor: background.mainThemeColor10,
  },
  phrasesText: { ...text.body, color: font.color.main },
});
