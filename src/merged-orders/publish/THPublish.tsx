import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useForm } from '../../kit/form/useForm';
import { openWheels } from '../../kit/pickers/openWheels';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChipsRow, ChooseRow, DateRow, NotesRow, PlaceRow } from '../../kit/form/rows';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { dayjs } from '../../services/values/dates';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { MergedOrderForm } from '../records';
import { useOffer } from '../useOffer';
import { missingIn, MOST_SIGNS, salaryOf, withPhrase, withPlace } from './orderForm';
import { type OrderDictEntry, queryDictionary } from '../../shared/merged-order/api';

const named = (entries?: OrderDictEntry[] | null) =>
  (entries ?? []).map((entry) => ({ ...entry, text: entry.value }));

/** What a customer wants, for other companies to staff. The next step says which of them see it. */
export function THPublish({ navigation, route }: ScreenProps<'THPublish'>) {
  const details = route.params?.details;
  const {
    values: order,
    enter,
    submit,
  } = useForm(navigation, {
    start: (): MergedOrderForm => ({ ...details }),
    refusal: missingIn,
    next: (parameter) => pageTool.navigate(navigation, 'JointOrder', { parameter, details }),
  });
  const [isOffering, setOffering] = useState(false);
  const [sheet, setSheet] = useState(0);
  const types = useLoad(queryDictionary, ['ORDER_TYPE'], { onlyAfterChange: true });
  const salaries = useLoad(queryDictionary, ['SALARY_DESC'], { onlyAfterChange: true });
  const phrases = useLoad(queryDictionary, ['QUICK_WORD'], { onlyAfterChange: true });
  const offerPhrases = useOffer(
    phrases,
    () => queryDictionary('QUICK_WORD'),
    () => {
      setSheet(sheet + 1);
      setOffering(true);
    },
  );

  const chooseSalary = useOffer(
    salaries,
    () => queryDictionary('SALARY_DESC'),
    (offered) => {
      const take = (text: string) => {
        const salary = salaryOf(text, offered);
        if (salary) enter(salary);
        else MessageTips.showTips('仅能输入正整数哦');
      };
      const isOpen = openWheels(
        {
          title: '工资范围',
          columns: offered.map(({ value }) => value),
          chosen: order.salaryComment ? [order.salaryComment] : [],
          typedFields: 1,
          unit: '元',
        },
        ([text]) => take(String(text ?? '')),
      );
      // Without wheels, an amount can still be typed.
      if (!isOpen) MessageTips.showHUDInputTips({ title: '请输入工资（元）', onSubmitText: take });
    },
  );
  const addPhrase = ([chosen]: OrderDictEntry[]) => {
    setOffering(false);
    if (!chosen) return;
    const jobRequirements = withPhrase(order.jobRequirements ?? '', chosen.value);
    if (jobRequirements === undefined) MessageTips.showTips('不能输入超过200字符哦～');
    else enter({ jobRequirements });
  };

  return (
    <FormPage
      footer={
        <View style={styles.foot}>
          <SubmitButton title="确认" onPress={submit} />
        </View>
      }
    >
      <FormRows>
        {types.value?.length ? (
          <ChipsRow
            isBelow
            label="工作类型"
            columns={5}
            hasTick={false}
            options={types.value.map((type) => ({ text: type.value, value: type }))}
            value={types.value.find(({ value }) => value === order.orderTypeComment)}
            onChange={({ key, value }) =>
              enter({ orderType: Number(key), orderTypeComment: value })
            }
          />
        ) : (
          <View style={styles.types}>
            <Text style={text.label}>工作类型</Text>
            <WhyEmpty from={types} />
          </View>
        )}
      </FormRows>
      <FormRows>
        <View>
          <NotesRow
            label="工作要求"
            placeholder="请描述雇主对阿姨的要求和工作要求"
            value={order.jobRequirements}
            maxLength={MOST_SIGNS}
            onChange={(jobRequirements) => enter({ jobRequirements })}
          />
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.phrases}
            onPress={offerPhrases}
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
          onChange={(place) => enter((held) => withPlace(held, place))}
        />
        <DateRow
          label="用工时间"
          placeholder="请选择用工时间"
          min={dayjs().format('YYYY-MM-DD')}
          max={dayjs().add(3, 'year').startOf('month').format('YYYY-MM-DD')}
          value={order.workDate}
          onChange={(workDate) => enter({ workDate })}
        />
        <ChooseRow
          label="工资范围"
          placeholder="请选择工资范围"
          value={order.salaryComment}
          onPress={chooseSalary}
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
  types: { padding: space.edge },
  foot: { padding: space.edge, paddingBottom: space.edge + viewStyle.bottomSafeHeight },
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
