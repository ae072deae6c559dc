import { isHiddenFromAccessibility, screen } from '@testing-library/react-native';
import { Switch } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ApiFailure, type Handlers } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  type OpenOptions,
} from '../../../simulator/phone/openScreen';
import type { Backend, BackendState } from '../../../simulator/backend/server';
import { phone } from '../../../simulator/phone/phone';
import samples from '../../../simulator/phone/routeSamples.json';
import { KitSwitch } from '../../kit/buttons/KitSwitch';
import { InlineAddSubtractChooseBtn } from '../../kit/buttons/InlineAddSubtractChooseBtn';
import { ConditionPanel } from '../../kit/condition/ConditionPanel';
import { AddRowButtons } from '../../kit/form/AddRowButtons';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { ChipsRow, ChooseRow } from '../../kit/form/rows';
import { TextInput, TouchableOpacity } from '../../look/primitives';
import { ItemChips } from '../../shared/books/ItemChips';
import { dayjs } from '../../services/values/dates';
import { ChoosePickerType } from '../../services/enums';
import { standOn } from '../../services/values/pickerData';
import type { RouteName } from '../../services/navigation/routeGroup';

/*
 * What a form shows, it sends: changes each row of a form or a filter once, and looks whether the
 * request that goes out then is another one. The rows are found by the kit's parts that draw them.
 *
 * What makes something new is then filled in twice, from either end, with the first answer lost.
 */

/** What is pressed where a row opens a screen or a sheet of its own, by the name of either. */
const choices: Record<string, (string | RegExp)[]> = {
  ChoosePostAuth: ['售后专员'],
  PostAuthConfig: ['分享', '邀请评价', '返回', '返回'],
  MicrositeSelectColor: ['喜庆红'],
  ResumeTemplate: ['确定使用'],
  StaffSelect: [/\(员工\)|^沈佳怡$/],
  SelectShop: ['安心到家（良渚店）', /^确定/],
  SelectNation: ['白族'],
  SelectCountry: ['埃及'],
  SelectSalesOwner: ['周倩'],
  SelectPayType: ['现金'],
  ChooseNation: ['白族'],
  ChooseProject: ['日常保洁', /普通时段/, '确定'],
  ClueSelectNativePlace: ['四川省', '确定'],
  ChooseAunt: ['陈美华'],
  ChooseIcon: ['颜色7', '图标3'],
  类型: ['家政长单'],
  年龄要求: ['31-40岁'],
  服务类型: ['养老护理'],
  订单来源: ['美团'],
  项目: [/^日常保洁/],
  '增加以下内容:': ['取消'],
};

/** What is pressed in place of that, where the row holds it already. */
const instead: Record<string, string | RegExp> = {
  现金: '银行卡',
  沈佳怡: '蒋思源',
  美团: '抖音',
};

function anotherTime({ value, format, minDate, maxDate }: any) {
  const held = dayjs(value);
  // Not the present minute, which is another one soon.
  const first = dayjs(minDate).endOf('day');
  const times = [held.add(1, 'day'), held.add(1, 'month'), first, dayjs(maxDate)];
  const texts = times.filter((time) => time.isValid()).map((time) => time.format(format));
  return texts.find((text) => text !== held.format(format));
}

function anotherOnWheels({ pickerData, selectedValue }: any) {
  const { columns, rows } = standOn(pickerData, selectedValue);
  const first = columns[0]![rows[0] ? 0 : 1]!;
  const { values } = standOn(pickerData, [first, ...selectedValue.slice(1)]);
  return values.length > 1 ? values : first;
}

/** What the host's pickers answer: another choice than the one they are opened with. */
function chooseAnother({ type, config }: { type: ChoosePickerType; config: any }) {
  if (type === ChoosePickerType.LIST_DATA) return { value: anotherOnWheels(config) };
  if (type === ChoosePickerType.DATE) {
    const time = anotherTime(config.doubleTimeConfig ?? config);
    return { value: config.doubleTime ? { startTime: config.value || time, endTime: time } : time };
  }
  const held = [config.value].flat().map((choice) => choice?.text);
  const others = config.dataSource.filter(({ text }: any) => !held.includes(text));
  // The first one often stands for any.
  return { value: [others[1] ?? others[0]] };
}

const identities = ['330199198806150025', '110101199003070011'];

/** Digits stay as many as they were: they may be a phone number. */
function anotherText({ value = '', keyboardType = '' }: any, name: string): string {
  if (/身份证号/.test(name)) return identities.find((code) => code !== value)!;
  if (!/num|pad/.test(keyboardType) && !/^\d+$/.test(value)) return `改${value.slice(0, 3)}`;
  const held = value || (/电话|手机/.test(name) ? '13900000000' : '10');
  return held.slice(0, -1) + (held.endsWith('7') ? '8' : '7');
}

async function pressAll(buttons: (string | RegExp)[] = []) {
  for (const button of buttons) await tap(button);
}

/** As a keyboard does it, which tells the whole text after each sign. */
async function typeInto(row: ReactTestInstance, text: string) {
  await after(0, () => row.props.onChangeText(''));
  for (const sign of text) await after(0, () => row.props.onChangeText(row.props.value + sign));
  await after(0, () => row.props.onBlur?.());
}

const press = (part?: ReactTestInstance) => part && after(300, () => part.props.onPress());

const pressAnotherChip = (row: ReactTestInstance) =>
  press(row.findAllByType(ChoiceChip).find(({ props }) => !props.isChosen));

/** The rows of a form, and how each is changed. */
const kinds = new Map<unknown, (row: ReactTestInstance) => unknown>([
  [TextInput, (row) => typeInto(row, anotherText(row.props, nameOf(row)))],
  [Switch, ({ props }) => after(0, () => props.onValueChange(!props.value))],
  [KitSwitch, ({ props }) => after(0, () => props.switch(!props.switchStatus))],
  [
    InlineAddSubtractChooseBtn,
    (row) => tap(row.findAllByProps({ accessibilityLabel: '增加' })[0]!),
  ],
  [ChipsRow, pressAnotherChip],
  [ItemChips, pressAnotherChip],
  [
    ConditionPanel,
    (panel) => {
      const options = panel.findAllByType(TouchableOpacity);
      return press(options.findLast(({ props }) => !props.accessibilityState.selected));
    },
  ],
  [
    ChooseRow,
    async (row) => {
      await tap(row.findByProps({ accessibilityRole: 'button' }));
      const [first, ...next] = choices[shown().name] ?? choices[row.props.label] ?? [];
      if (first) await pressAll([instead[row.props.value] ?? first, ...next]);
    },
  ],
]);

const isFixed = ({ type, props }: ReactTestInstance) =>
  props.editable === false || (type === ChooseRow && !props.onPress && !props.options);

const nameOf = ({ props, type }: ReactTestInstance): string =>
  props.label || props.accessibilityLabel || props.placeholder || (type as Function).name;

/** Changes the next row in front that is not known yet, from either end, and gives its name. */
async function changeNext(known: Set<string>, isFromLast = false) {
  const rows = new Map<string, ReactTestInstance>();
  for (const row of screen.UNSAFE_root.findAll(({ type }) => kinds.has(type))) {
    if (isFixed(row)) continue;
    let name = nameOf(row);
    for (let place = 2; rows.has(name); place += 1) name = `${nameOf(row)} ${place}`;
    rows.set(name, row);
  }
  const isNext = ([name, row]: [string, ReactTestInstance]) =>
    !known.has(name) && !isHiddenFromAccessibility(row);
  const left = [...rows].filter(isNext);
  const [name, row] = left.at(isFromLast ? -1 : 0) ?? [];
  if (!row) return undefined;
  known.add(name!);
  await kinds.get(row.type)!(row);
  return name;
}

/** Has the form show the rows that it only offers. */
async function addRows() {
  for (const { props } of screen.UNSAFE_queryAllByType(AddRowButtons)) {
    await pressAll(props.rows.map(({ label }: { label: string }) => label));
    await pressAll(choices[props.title]);
  }
}

export interface Sending {
  /** What is pressed to reach the form from the screen. */
  way?: (string | RegExp)[];
  /** What is pressed to send it, by default "保存". */
  save?: (string | RegExp)[];
  /** The path that it goes to. */
  to: string;
  /** Rows of the form's own making: what is pressed to change each. */
  others?: Record<string, (string | RegExp)[]>;
  /** Rows that are in nothing that is sent, each with the reason. */
  unsent?: Record<string, string>;
  /** Can't be sent before it is filled in. */
  isEmpty?: boolean;
  /** Is made once, however often it is sent. */
  isSet?: boolean;
}

/** Leaves the form open, with all that was changed. */
export const refuse = () => {
  throw new ApiFailure('稍后再试');
};

/** Types numbers that many rows can't take. What goes out says what was typed, or nothing does. */
async function misreadRows(backend: Backend, { to, save = ['保存'] }: Sending) {
  const misread: string[] = [];
  const rows = screen.UNSAFE_root.findAll(
    (row) =>
      row.type === TextInput &&
      /num|pad/.test(row.props.keyboardType ?? '') &&
      !isFixed(row) &&
      !isHiddenFromAccessibility(row),
  );
  for (const row of rows) {
    const held = row.props.value;
    for (const text of ['12.5', '-12', '1,200']) {
      const before = backend.bodiesTo(to).length;
      await typeInto(row, text);
      await pressAll(save);
      const sent = backend.bodiesTo(to).slice(before);
      const says = text.replace(',', '');
      const isSaid = (body: unknown) =>
        [text, says, says.replace('.', '') + '0', `${says}00`].some((each) =>
          new RegExp(`[":]${each}[",}]`).test(JSON.stringify(body)),
        );
      if (!sent.every(isSaid)) misread.push(`${nameOf(row)}: ${text}`);
    }
    await typeInto(row, held);
  }
  return misread;
}

/**
 * Changes the rows of a form one after the other, also those that a change brings up, and sends it
 * after each. Gives the names of those that are not in what is sent then.
 */
export async function lostRows(backend: Backend, form: Sending) {
  const { way = [], save = ['保存'], to, others = {}, unsent = {}, isEmpty } = form;
  phone.answers['extra.showChoosePicker'] = chooseAnother;
  await pressAll(way);
  const page = shown().name;
  await addRows();
  const known = new Set(Object.keys(unsent));
  const filled = new Set(known);
  while (isEmpty && (await changeNext(filled)));

  async function send() {
    await pressAll(save);
    if (shown().name !== page) await pressAll(routes().includes(page) ? ['返回'] : way);
    return JSON.stringify(backend.bodiesTo(to).at(-1));
  }
  const lost: string[] = [];
  let last = await send();
  async function look(name: string) {
    const sent = await send();
    if (sent === last) lost.push(name);
    last = sent;
  }
  for (let name; (name = await changeNext(known));) await look(name);
  for (const [name, buttons] of Object.entries(others)) {
    await pressAll(buttons);
    await look(name);
  }
  // Else nothing would be looked at in a form of other rows.
  if (!known.size && !Object.keys(others).length) lost.push('any row');
  return [...lost, ...(await misreadRows(backend, form))];
}

interface Screen extends Sending {
  route: RouteName;
  /** Laid over those of the samples. */
  params?: object;
  answers?: Handlers;
}

export function sendRows(forms: Screen[]): void {
  const open = (form: Screen, options: OpenOptions) =>
    openScreen(
      form.route,
      { ...(samples as Record<string, any>)[form.route], ...form.params },
      { ...options, answers: { ...form.answers, ...options.answers } },
    );
  test.each(forms)('$route sends what is changed in each row, $to', async (form) => {
    const backend = await open(form, { answers: form.isEmpty ? { [form.to]: refuse } : {} });
    await after(1000);
    expect(await lostRows(backend, form)).toEqual([]);
  });
  test.each(forms.filter(({ isEmpty, isSet }) => isEmpty && !isSet))(
    '$route asks before the same goes out again, in whatever order it was filled in, $to',
    async (form) => {
      const { way, save = ['保存'], to, others = {}, unsent = {} } = form;
      async function fillAndSend(state: BackendState, held?: Backend) {
        const backend = await open(form, { backend: held });
        phone.answers['extra.showChoosePicker'] = chooseAnother;
        await after(1000);
        await pressAll(way);
        const filled = new Set(Object.keys(unsent));
        while (await changeNext(filled, !!held));
        for (const buttons of Object.values(others)) await pressAll(buttons);
        backend.state = state;
        await pressAll(save);
        await after(2000);
        return backend;
      }
      const backend = await fillAndSend('lost');
      expect(backend.bodiesTo(to)).toHaveLength(1);
      backend.state = 'ok';
      await fillAndSend('ok', backend);
      expect(backend.bodiesTo(to)).toEqual([]);
      await tap('再次提交', 2000);
      expect(backend.bodiesTo(to)).toHaveLength(1);
    },
  );
}
