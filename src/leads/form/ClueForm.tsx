import { useRef, useState } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { AddRowButtons } from '../../kit/form/AddRowButtons';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad, type Load } from '../../kit/useLoad';
import { MessageTips } from '../../services/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import { leaveWhenShown, type Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ParamsOf } from '../../services/routeGroup';
import { queryStaff } from '../../services/staff';
import { useSend } from '../../kit/useSend';
import { createClue, updateClue } from '../api';
import type { ServiceProduct } from '../../shared/lead/records';
import { bodyOf, refusalOf, type ClueDraft } from './clueDraft';
import { CustomerRows } from './CustomerRows';
import { DemandRow } from './DemandRow';
import { heldLabels, type DetailRow } from './detailRow';
import { DetailRows } from './DetailRows';
import { familyRows } from './familyRows';
import { countNewClue, showMatches } from './newClue';
import { ProductExtandForm, type ProductExtandHandle } from './ProductExtandForm';
import { requirementRows } from './requirementRows';
import { SourceRow } from './SourceRow';
import { useClueDraft } from './useClueDraft';

interface ClueFormProps {
  navigation: Navigation;
  params: NonNullable<ParamsOf<'ClueAdd'>>;
  /** What the form starts with. */
  given: ClueDraft;
  /** The services on offer. */
  products: Load<ServiceProduct[]>;
}

/** The fields of a lead, from the customer's wish to the details that somebody cares to add. */
export function ClueForm({ navigation, params, given, products }: ClueFormProps) {
  const { clueId, visitOpenId, callBack } = params;
  const [openedAt] = useState(Date.now);
  const draft = useClueDraft(given);
  const { opened, clue, change, type } = draft;
  const extras = useRef<ProductExtandHandle>(null);
  const staff = useLoad(queryStaff).value ?? [];
  const [shown, setShown] = useState(() => [
    ...heldLabels(requirementRows, opened.requireParam),
    ...heldLabels(familyRows, opened.customerParam),
  ]);

  const { send, hold } = useSend(
    async (_wantsMatches: boolean) => {
      const body = bodyOf(clue, extras.current!.getProductExtandFromParam());
      if (!clueId) return createClue(visitOpenId ? { ...body, visitOpenId } : body);
      await updateClue({ ...body, id: clueId });
      return null;
    },
    { loading: '保存中...', done: '保存成功' },
    (created, wantsMatches) => {
      draft.setTyped(false);
      if (!clueId) countNewClue(openedAt);
      if (created && wantsMatches) return showMatches(navigation, created);
      leaveWhenShown(navigation);
      callBack?.(true, null);
    },
  );
  const save = (wantsMatches: boolean) => {
    const refusal = refusalOf(clue);
    if (refusal) MessageTips.showTips(refusal);
    else void send(wantsMatches);
  };

  useAskToLeave(navigation, { isTyped: draft.isTyped }, '您的信息还没有保存，确定要退出吗？');

  function chooseProducts(productList: ServiceProduct[]) {
    change({ productList });
    extras.current?.handlerProductExtandInfo(
      products.value ?? [],
      productList.map(({ id, name }) => ({ text: name, value: id })),
    );
  }
  const ownerRow = (label: string, role: 'deal' | 'follow') => {
    const owner = clue[`${role}UserId`];
    return (
      <ChooseRow
        label={label}
        value={clue[`${role}UserName`]}
        placeholder={`请选择${label}`}
        onPress={() =>
          pageTool.navigate(navigation, 'StaffSelect', {
            dataSource: staff,
            selectStaffId: owner ? [owner] : [],
            callback: ([chosen]) =>
              chosen && change({ [`${role}UserId`]: chosen.id, [`${role}UserName`]: chosen.name }),
          })
        }
      />
    );
  };
  const isOffered = ({ label }: { label: string }) => !shown.includes(label);
  function add<Section>(
    heading: string,
    { label, initial }: DetailRow<Section>,
    fill: (fields: Partial<Section>) => void,
  ) {
    setShown((held) => [...held, label]);
    if (initial) fill(initial);
    umeng.onEventWithMap('addClueDetail', { type: heading });
  }

  return (
    <FormPage
      footer={
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            ...(clueId ? [] : [{ text: '保存并自动推荐', click: () => save(true) }]),
            { text: '保存', click: () => save(false) },
          ]}
        />
      }
    >
      <FormRows>
        <DemandRow
          offered={products}
          own={opened.productList ?? []}
          chosen={clue.productList ?? []}
          onChoose={chooseProducts}
        />
        <SourceRow source={clue.source} onChoose={(source) => change({ source })} />
      </FormRows>
      <CustomerRows clue={clue} change={change} type={type} navigation={navigation} />
      <ProductExtandForm
        ref={extras}
        clueInfo={opened}
        productList={products.value ?? []}
        hold={hold}
      />
      <FormRows>
        {ownerRow('线索归属(销售)', 'deal')}
        {ownerRow('线索归属(售后)', 'follow')}
        <TextRow
          label="备注"
          grows
          placeholder="您可以备注客户额外的情况"
          value={clue.remark}
          onChange={(remark) => type({ remark })}
        />
      </FormRows>
      <DetailRows
        rows={requirementRows}
        shown={shown}
        value={clue.requireParam}
        change={draft.changeRequirement}
        navigation={navigation}
        hold={hold}
      />
      <DetailRows
        rows={familyRows}
        shown={shown}
        value={clue.customerParam}
        change={draft.changeFamily}
        navigation={navigation}
        hold={hold}
      />
      <AddRowButtons
        title="增加用工需求"
        columns={4}
        rows={requirementRows.filter(isOffered)}
        onAdd={(row) => add('增加用工需求', row, draft.changeRequirement)}
      />
      <AddRowButtons
        title="增加客户情况"
        columns={3}
        rows={familyRows.filter(isOffered)}
        onAdd={(row) => add('增加客户情况', row, draft.changeFamily)}
      />
    </FormPage>
  );
}
