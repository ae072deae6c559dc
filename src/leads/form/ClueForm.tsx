/*
 * Keeps a lead's values while they are edited and sends them off as a new lead or as an update,
 * depending on `clueId`. Two strands meet here: the draft, which `useForm` holds and `enter`
 * changes, and the questions of the wanted services, which arrive on their own and are merged with
 * the answers only for showing and sending. A choice of services therefore does three things: it
 * changes the draft, notes which services are meant and asks for their questions. Optional detail
 * rows appear once the lead holds something for them or a button adds them.
 */
import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { AddRowButtons } from '../../kit/form/AddRowButtons';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { useForm, type StoredRecord } from '../../kit/form/useForm';
import { useLoad, type Load } from '../../kit/loading/useLoad';
import { useNewest } from '../../kit/loading/useNewest';
import type { Failure } from '../../services/failure';
import { isSame } from '../../services/values/isSame';
import { record as log } from '../../services/nativeAPI/record';
import { umeng } from '../../services/nativeAPI/umeng';
import {
  leaveWhenShown,
  replaceScreen,
  type Navigation,
} from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { queryStaff } from '../../services/staff';
import type { ServiceProduct } from '../../shared/lead/records';
import { createClue, queryExtendParams, updateClue } from '../api';
import { bodyOf, refusalOf, type ClueDraft, type Family, type Requirement } from './clueDraft';
import { CustomerRows } from './CustomerRows';
import { DemandRow } from './DemandRow';
import { heldLabels, type DetailRow } from './detailRow';
import { ProductExtandForm } from './ProductExtandForm';
import { itemsOfChoice, itemsOfLead, mergedParams, type Param } from './extendParams';
import { familyRows } from './familyRows';
import { requirementRows } from './requirementRows';
import { SourceRow } from './SourceRow';

interface ClueFormProps {
  navigation: Navigation;
  params: NonNullable<ParamsOf<'ClueAdd'>>;
  /** What the form starts with. */
  given: ClueDraft;
  /** Where that is stored. */
  record: StoredRecord;
  /** The services on offer. */
  products: Load<ServiceProduct[]>;
}

/**
 * An entry is either a label or a function that words the whole change itself. The nesting follows
 * the draft, so a field of `requireParam` or `customerParam` has its name under the same key here.
 */
const labels = {
  customerName: '姓名',
  customerPhone: '电话',
  district: '所在地区',
  address: '详细地址',
  // A door "12" gives 门牌号改为“12”; an emptied one gives an empty text.
  houseNumber: (door: unknown) => (door ? `门牌号改为“${door}”` : ''),
  source: '来源',
  dealUserName: '线索归属(销售)',
  followUserName: '线索归属(售后)',
  remark: '备注',
  requireParam: {
    education: '学历要求',
    ageFloor: '最小年龄',
    ageCeil: '最大年龄',
    workLen: '服务时长',
    // Each choice has an upper bound of its own, some of which nobody has seen.
    workingLifeCeil: () => '经验要求改了',
    homeRequire: '住家要求',
    birthPlace: '籍贯要求',
    sex: () => '性别要求改了',
    salaryFloor: '最低月工资',
    salaryCeil: '最高月工资',
  },
  customerParam: {
    familyPopulation: '家庭人口',
    customerName: '身份证姓名',
    idcard: '身份证号',
    // The value is the address of an image, which would tell a reader nothing, so only the change
    // itself is named.
    idcardFace: () => '身份证照片换了',
    birthday: '生日',
    nativePlace: '籍贯',
    houseArea: '雇主家庭面积',
    predicted: '预产期',
    babyBirthday: '宝宝生日',
    emergencyPhone: '客户紧急联系方式',
    weixin: '客户微信号',
  },
};

/**
 * Sorted, so that the order of picking doesn't matter, and as texts, because an id may be a number
 * in a stored lead and a text after a choice in `DemandRow`. Services 7 and 12 give "12,7" either
 * way; no services give an empty text.
 */
const idsOf = ({ productList }: Pick<ClueDraft, 'productList'>): string =>
  (productList ?? [])
    .map(({ id }) => String(id))
    .sort()
    .join();

/** The fields of a lead, from the customer's wish to the details that somebody cares to add. */
export function ClueForm({ navigation, params, given, record, products }: ClueFormProps) {
  const { clueId, visitOpenId, callBack, onEdited } = params;
  // `Date.now` is handed over uncalled, so React reads the clock on the first render only.
  // `countNewClue` measures from this moment.
  const [openedAt] = useState(Date.now);
  const staff = useLoad(queryStaff, [], { onlyAfterChange: true }).value ?? [];
  const [addedRows, setAddedRows] = useState<string[]>([]);
  // The first two lists come from `given` and not from `values`: a row whose content is deleted
  // while typing stays on the page.
  const shown = [
    ...heldLabels(requirementRows, given.requireParam),
    ...heldLabels(familyRows, given.customerParam),
    ...addedRows,
  ];

  /** What the wanted services ask for, once it was asked. Until then the lead's own answers stand alone. */
  const [questions, setQuestions] = useState<Param[]>();
  /** The services that are meant. What a colleague puts in their place comes with answers of its own. */
  const [askedFor, setAskedFor] = useState(() => idsOf(given));
  // Merging needs both the questions and a draft with the very services they were asked for. If
  // `askedFor` is "12,7" and the draft now holds service 7 alone, the draft's own answers are
  // returned as they are.
  const answersOf = (clue: ClueDraft): Param[] => {
    const answers = clue.extendParamList ?? [];
    if (!questions || idsOf(clue) !== askedFor) return answers;
    return mergedParams(questions, answers, given.extendParamList);
  };

  // The flag given to `submit` comes back to these callbacks as `wantsMatches`: true for the
  // button that goes on to recommendations, false for the plain save.
  const { values, enter, submit, hold } = useForm(navigation, {
    start: given,
    record,
    labels,
    question: '您的信息还没有保存，确定要退出吗？',
    refusal: (clue, _wantsMatches) => refusalOf(clue),
    // What is returned here is the `created` of `tell` and `next`. An update returns null, so
    // after an edit both take the way of a plain save. The merged answers replace the draft's own
    // list just before the body is built.
    async send(clue: ClueDraft, _wantsMatches: boolean) {
      const body = bodyOf({ ...clue, extendParamList: answersOf(clue) });
      if (!clueId) return createClue(visitOpenId ? { ...body, visitOpenId } : body);
      await updateClue({ ...body, id: clueId });
      return null;
    },
    // Whatever follows then: the same customer is not entered twice unasked.
    what: () => ['lead', clueId, visitOpenId],
    typed: ({ customerPhone }) => ({ customerPhone }),
    loading: '保存中...',
    done: '保存成功',
    // An edit hands the draft to `onEdited`; a new lead is only counted. `callBack` is left out in
    // one case: a created lead that goes on to the recommendations.
    tell(clue, created, wantsMatches) {
      if (clueId) onEdited?.(clue);
      else countNewClue(openedAt);
      if (!created || !wantsMatches) callBack?.(true, null);
    },
    // Uses the same condition as `tell`, and the two have to change together. The form is replaced
    // and not covered by the next screen, so going back doesn't lead to a form whose lead is
    // already stored.
    next(_clue, created, wantsMatches) {
      if (!created || !wantsMatches) return leaveWhenShown(navigation);
      log.log('打开页面-ClueManageAuntSelect');
      replaceScreen(navigation, 'ClueManageAuntSelect', { detail: created });
    },
  });
  // Spreads the section as it is held at that moment. Passing `fields` alone would drop the other
  // answers of the section, and spreading `values` from this render could lose a change made just
  // before. `changeFamily` does the same for the customer's details.
  const changeRequirement = (fields: Requirement) =>
    enter(({ requireParam }) => ({ requireParam: { ...requireParam, ...fields } }));
  const changeFamily = (fields: Family) =>
    enter(({ customerParam }) => ({ customerParam: { ...customerParam, ...fields } }));

  const newest = useNewest();
  /** The items whose questions the form shows. */
  const shownItems = useRef(itemsOfLead(given.productList ?? [], products.value ?? []));
  // Set only while the last request for questions has failed; the page then offers to repeat it.
  const [askAgain, setAskAgain] = useState<() => void>();
  /** Asks what services with these items ask for. Those that are `kept` can't be told any more. */
  function askQuestions(items: Id[], kept: Param[] = []) {
    // Without items nothing is requested, yet the empty result takes the same path, so it also
    // supersedes a request that is still under way. `hold` below gets a copy that can't fail,
    // since a failed request for questions must not block the save.
    const asked = items.length ? queryExtendParams(items) : Promise.resolve([]);
    newest(asked).then(
      (definitions) => {
        // A success withdraws the offer to repeat. If the answer holds no definitions, the
        // questions on the page stay as they were.
        setAskAgain(undefined);
        shownItems.current = items;
        if (definitions) setQuestions([...definitions, ...kept]);
      },
      ({ isStale }: Failure) => {
        // A stale request has no say any more: acting on it would disturb what belongs to the
        // later choice.
        if (isStale) return;
        // React calls a function given to a state setter. The outer arrow is what it calls, the
        // inner one is what it stores. The questions on the page then survive only if an item is
        // shared: with 3 and 5 shown, a failure for 5 and 8 leaves them, a failure for 8 alone
        // replaces them by `kept`.
        setAskAgain(() => () => askQuestions(items, kept));
        // Which of them belong to a service that is still wanted is not known.
        if (!shownItems.current.some((item) => items.includes(item))) setQuestions(kept);
      },
    );
    // Without an answer the lead is saved with what is there.
    void hold(asked.catch(() => {}));
  }
  // A lead that brings answers shows those and asks nothing; `questions` then stays undefined
  // until services are chosen. A new draft has no services yet and asks nothing either.
  useEffect(() => {
    const items = itemsOfLead(given.productList ?? [], products.value ?? []);
    if (!given.extendParamList?.length && items.length) askQuestions(items);
    // Once: later the choice of services decides.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // The role is the first part of the field names: 'deal' reads and writes `dealUserId` and
  // `dealUserName`. Id and name are entered together, so that the row never shows a name that
  // belongs to another id.
  const ownerRow = (label: string, role: 'deal' | 'follow') => {
    const owner = values[`${role}UserId`];
    return (
      <ChooseRow
        label={label}
        value={values[`${role}UserName`]}
        placeholder={`请选择${label}`}
        onPress={() =>
          pageTool.navigate(navigation, 'StaffSelect', {
            dataSource: staff,
            selectStaffId: owner ? [owner] : [],
            // Only the first of the returned staff counts. An empty selection leaves the owner
            // unchanged.
            callback: ([chosen]) =>
              chosen && enter({ [`${role}UserId`]: chosen.id, [`${role}UserName`]: chosen.name }),
          })
        }
      />
    );
  };
  // `Section` ties the rows to the part of the draft they edit. Rows appear in the order of
  // `rows`, not in the order in which they were added.
  const detailRows = <Section,>(
    rows: DetailRow<Section>[],
    value: Section,
    change: (fields: Partial<Section>) => void,
  ) => (
    <FormRows>
      {rows
        .filter(({ label }) => shown.includes(label))
        .map(({ label, Row }) => (
          <Row key={label} {...{ label, value, change, navigation, hold }} />
        ))}
    </FormRows>
  );
  // The counterpart of `detailRows`: it offers just the rows that aren't shown yet, so a label
  // can't be added twice.
  const addButtons = <Section,>(
    title: string,
    columns: number,
    rows: DetailRow<Section>[],
    change: (fields: Partial<Section>) => void,
  ) => (
    <AddRowButtons
      title={title}
      columns={columns}
      rows={rows.filter(({ label }) => !shown.includes(label))}
      onAdd={({ label, initial }) => {
        // The row becomes visible through its label. Only a row with an `initial` also changes the
        // draft at once.
        setAddedRows((held) => [...held, label]);
        if (initial) change(initial);
        umeng.onEventWithMap('addClueDetail', { type: title });
      }}
    />
  );

  // An existing lead gets the plain save only, so `wantsMatches` is false for an edit.
  return (
    <FormPage
      footer={
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            ...(clueId ? [] : [{ text: '保存并自动推荐', click: () => submit(true) }]),
            { text: '保存', click: () => submit(false) },
          ]}
        />
      }
    >
      <FormRows>
        <DemandRow
          offered={products}
          own={given.productList ?? []}
          chosen={values.productList ?? []}
          onChoose={(productList) => {
            enter({ productList });
            // Has to follow the choice at once. With the former ids left here, `answersOf` would
            // take the new choice for a colleague's and leave the questions out.
            setAskedFor(idsOf({ productList }));
            const offered = products.value ?? [];
            // What a service that is offered no longer has asked for can't be told any more.
            const isOld = productList.some(
              ({ id }) => !offered.some((each) => isSame(each.id, id)),
            );
            // Say the lead came with service 7, which is no longer offered. Choosing 7 and 9 keeps
            // the lead's stored answers behind the questions for 9; choosing 9 alone keeps none of
            // them.
            const kept = isOld ? (given.extendParamList ?? []) : [];
            askQuestions(itemsOfChoice(productList, offered), kept);
          }}
        />
        <SourceRow source={values.source} onChoose={(source) => enter({ source })} />
      </FormRows>
      <CustomerRows clue={values} enter={enter} navigation={navigation} />
      {askAgain && <MissingOptions of={[{ state: 'failed', load: askAgain }]} />}
      <ProductExtandForm
        params={answersOf(values)}
        onChange={(extendParamList) => enter({ extendParamList })}
      />
      <FormRows>
        {ownerRow('线索归属(销售)', 'deal')}
        {ownerRow('线索归属(售后)', 'follow')}
        <TextRow
          label="备注"
          grows
          blurOnSubmit={false}
          placeholder="您可以备注客户额外的情况"
          value={values.remark}
          onChange={(remark) => enter({ remark })}
        />
      </FormRows>
      {detailRows(requirementRows, values.requireParam, changeRequirement)}
      {detailRows(familyRows, values.customerParam, changeFamily)}
      {addButtons('增加用工需求', 4, requirementRows, changeRequirement)}
      {addButtons('增加客户情况', 3, familyRows, changeFamily)}
    </FormPage>
  );
}

/** Counts an entered lead, and how long the form was open for it. */
function countNewClue(openedAt: number): void {
  // The duration is sent in seconds: 42500 milliseconds become 42.5.
  if (Platform.OS === 'android') umeng.onEventWithMap('clueManageAdd', { action: 'save' });
  umeng.onEventWithMap('addClueTime', { duration: (Date.now() - openedAt) / 1000 });
  umeng.onEventWithMap('addClueSave', {});
}
