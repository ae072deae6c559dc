import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { ChooseRow, NotesRow, SumRow, TextRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { pageTool } from '../../services/publicTool/pageTool';
import type { useOrderSources } from '../orders/useOrderSources';
import type { ValetRowProps } from './ClientRows';

interface OptionalRowProps extends ValetRowProps {
  sources: ReturnType<typeof useOrderSources>;
}

function SellerRow({ draft, enter, navigation }: ValetRowProps) {
  const choose = () =>
    pageTool.navigate(navigation, 'StaffSelect', {
      showGroupName: false,
      selectStaffId: [],
      leftChildren: <ChoiceMark style={styles.mark} />,
      callback: ([seller]) =>
        seller && enter({ seller: { id: seller.id, name: seller.name ?? '' } }),
    });
  return <ChooseRow label="销售归属" value={draft.seller?.name} onPress={choose} />;
}

/** Rows that the form shows only when they are wanted. */
export const optionalRows: { label: string; Row: ComponentType<OptionalRowProps> }[] = [
  {
    label: '支付备注',
    Row: ({ draft, enter }) => (
      <NotesRow
        label="支付备注"
        placeholder="例：老客户优惠(客户和商家可见，服务人员不可见)"
        maxLength={30}
        value={draft.payRemark}
        onChange={(payRemark) => enter({ payRemark })}
      />
    ),
  },
  { label: '销售归属', Row: SellerRow },
  {
    label: '销售提成',
    Row: ({ draft, enter }) => (
      <SumRow
        label="销售提成（元）"
        placeholder="请输入销售提成"
        value={draft.saleCommission}
        onChange={(saleCommission) => enter({ saleCommission })}
      />
    ),
  },
  {
    label: '渠道编号',
    Row: ({ draft, enter }) => (
      <TextRow
        label="渠道编号"
        placeholder="请输入渠道编号"
        maxLength={30}
        value={draft.channelNo}
        onChange={(channelNo) => enter({ channelNo })}
      />
    ),
  },
  {
    label: '订单来源',
    Row: ({ draft, sources }) => (
      <>
        <ChooseRow label="订单来源" value={draft.orderSource} onPress={sources.open} />
        {sources.sheet}
      </>
    ),
  },
];

const styles = StyleSheet.create({
  mark: { marginRight: viewStyle.space.edge },
});
