import { useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { queryColleagues } from '../../home/staff/api';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChooseRow } from '../../kit/form/ChooseRow';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextInputItem } from '../../kit/form/items/TextInputItem';
import { Icon } from '../../kit/Icon';
import { AddressMapChooser } from '../../kit/map/AddressMapChooser';
import { TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useLoad, type Load } from '../../kit/useLoad';
import { useWayBack } from '../../kit/useWayBack';
import { MessageTips } from '../../services/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import { goBack, leaveWhenShown, type Navigation } from '../../services/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ParamsOf } from '../../services/routeGroup';
import { useSend } from '../../services/useSend';
import { createClue, updateClue } from '../api';
import type { ServiceProduct } from '../records';
import { bodyOf, placeOf, refusalOf, type ClueDraft } from './clueDraft';
import { DemandRow } from './DemandRow';
import type { DetailRow } from './detailRow';
import { DetailButtons, DetailRows } from './DetailRows';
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
  const staff = useLoad(queryColleagues).value?.dataList ?? [];
  const [shown, setShown] = useState(() => [
    ...requirementRows
      .filter(({ isHeld }) => isHeld(opened.requireParam))
      .map(({ label }) => label),
    ...familyRows.filter(({ isHeld }) => isHeld(opened.customerParam)).map(({ label }) => label),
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

  useWayBack(navigation, () => {
    if (!draft.isTyped) return goBack(navigation);
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: '您的信息还没有保存，确定要退出吗？',
      buttons: [{ text: '取消' }, { text: '确定', clickCallback: () => goBack(navigation) }],
    });
  });

  function chooseProducts(productList: ServiceProduct[]) {
    change({ productList });
    extras.current?.handlerProductExtandInfo(
      products.value ?? [],
      productList.map(({ id, name }) => ({ text: name, value: id })),
    );
  }
  const chooseContact = () =>
    appTool.selectPhoneByAndroid().then(
      ({ name, phone }) =>
        type({
          customerName: name || clue.customerName,
          // Phone books write numbers in groups.
          customerPhone: phone?.replace(/[\s-]/g, '') || clue.customerPhone,
        }),
      () => {},
    );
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
        <TextInputItem
          labelText="姓名"
          require
          placeholder="请输入姓名"
          maxLength={15}
          value={clue.customerName}
          onTextChange={(customerName) => type({ customerName })}
          rightIconRender={
            Platform.OS === 'android' && (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="通讯录"
                hitSlop={8}
                onPress={chooseContact}
              >
                <Icon iconCode={glyphs.contact} style={styles.contacts} />
              </TouchableOpacity>
            )
          }
        />
        <TextInputItem
          labelText="电话"
          require
          placeholder="请输入电话"
          keyboardType="numeric"
          maxLength={11}
          value={clue.customerPhone}
          onTextChange={(customerPhone) => type({ customerPhone })}
        />
        <AddressMapChooser
          leftText="省市区"
          navigation={navigation}
          value={clue}
          onAddressChanged={(place) => change(placeOf(place))}
        />
        {!!clue.province && (
          <TextInputItem
            labelText="详细地址"
            placeholder="例：1号楼一单元101室"
            value={clue.address}
            onTextChange={(address) => type({ address })}
          />
        )}
      </FormRows>
      <ProductExtandForm
        ref={extras}
        clueInfo={opened}
        productList={products.value ?? []}
        hold={hold}
      />
      <FormRows>
        {ownerRow('线索归属(销售)', 'deal')}
        {ownerRow('线索归属(售后)', 'follow')}
        <TextInputItem
          labelText="备注"
          placeholder="您可以备注客户额外的情况"
          value={clue.remark}
          onTextChange={(remark) => type({ remark })}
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
      <DetailButtons
        title="增加用工需求"
        columns={4}
        rows={requirementRows}
        shown={shown}
        onAdd={(row) => add('增加用工需求', row, draft.changeRequirement)}
      />
      <DetailButtons
        title="增加客户情况"
        columns={3}
        rows={familyRows}
        shown={shown}
        onAdd={(row) => add('增加客户情况', row, draft.changeFamily)}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  contacts: { marginLeft: 12, fontSize: 22, color: viewStyle.font.color.main },
});
