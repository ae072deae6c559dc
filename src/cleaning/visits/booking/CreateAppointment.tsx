import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddSubtractChooseBtn } from '../../../kit/buttons/AddSubtractChooseBtn';
import { ChooseRow, DateRow, NotesRow } from '../../../kit/form/rows';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { Loaded } from '../../../kit/Loaded';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { useListSheet } from '../../../kit/sheets/useListSheet';
import { viewStyle } from '../../../look/viewStyle';
import { useAskToLeave } from '../../../kit/useAskToLeave';
import { useLoad } from '../../../kit/useLoad';
import { dayjs } from '../../../services/dates';
import { isSame } from '../../../services/isSame';
import { MessageTips } from '../../../services/MessageTips';
import { leaveWhenShown, replaceScreen, type ScreenProps } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { useSend } from '../../../kit/useSend';
import { queryOrder } from '../../orders/api';
import { addWorkOrder, queryPackageProjects } from '../api';
import { BottomConfirmBar } from '../../pieces/BottomConfirmBar';
import type { CleaningOrder } from '../../orders/records';
import type { PackageProject } from '../records';
import { typedFen } from '../../pieces/typedFen';
import type { DispatchedAunt, AppointmentSummary } from '../routes';
import { PackageProjectSheet, usesLeftOf } from './PackageProjectSheet';

const READING_TIME = 1500;
const MOST = 9999;

/** Makes an appointment for an order: a work order comes of it. */
export function CreateAppointment(props: ScreenProps<'CreateAppointment'>) {
  const { orderId } = props.route.params;
  const order = useLoad(queryOrder, [orderId], { loading: '' });
  return <Loaded from={order}>{(held) => <AppointmentForm {...props} order={held} />}</Loaded>;
}

const joinedStreet = (place?: CleaningOrder['orderAddress']) =>
  `${place?.address ?? ''}${place?.houseNumber ?? ''}`;

/** The service of an order that is no package. */
const onlyProject = ({ productIds, title, totalGoodsNum }: CleaningOrder): PackageProject => ({
  productId: productIds,
  productName: title,
  serviceNum: totalGoodsNum,
});

function AppointmentForm({
  navigation,
  order,
}: ScreenProps<'CreateAppointment'> & { order: CleaningOrder }) {
  const isPackage = isSame(order.orderType, 2);
  const projects = useLoad(
    async () => (isPackage ? queryPackageProjects(order.id) : null),
    [isPackage, order.id],
  );
  const [project, setProject] = useState(isPackage ? undefined : onlyProject(order));
  const [count, setCount] = useState(isPackage ? 1 : order.totalGoodsNum || 1);
  const [address, setAddress] = useState(order.orderAddress);
  const [serviceTime, setServiceTime] = useState('');
  const [aunts, setAunts] = useState<DispatchedAunt[]>([]);
  const [notes, setNotes] = useState(order.serviceRemark ?? '');
  const sheet = useListSheet(projects);
  useAskToLeave(navigation, { project, count, address, serviceTime, aunts, notes });

  const time = serviceTime ? String(dayjs(serviceTime).valueOf()) : '';
  const summary: AppointmentSummary = {
    serviceTime,
    productName: project?.productName ?? '--',
    customerName: address?.name ?? '--',
    province: address?.province ?? '',
    city: address?.city ?? '',
    district: address?.district ?? '',
    address: joinedStreet(address),
    serviceRemark: notes,
  };

  const { send } = useSend(
    () =>
      addWorkOrder({
        bizNo: order.id,
        productId: project?.productId,
        productAttrId: project?.productAttrId,
        productAttrValueId: project?.productAttrValueId,
        priceId: project?.priceId,
        buyNum: count,
        customerId: order.buyerUserId,
        customerName: address?.name,
        customerPhone: address?.phone,
        province: address?.province,
        city: address?.city,
        district: address?.district,
        address: joinedStreet(address),
        notes,
        serviceTime: time,
        auntList: aunts.map(({ id, leaderFlag = 0, auntCommission }) => ({
          auntId: id,
          leaderFlag,
          auntCommission: typedFen(String(auntCommission ?? '')) || 0,
        })),
      }),
    { done: '创建成功' },
    () =>
      leaveWhenShown(navigation, READING_TIME, () =>
        replaceScreen(navigation, 'AppointmentRecord', { orderId: order.id }),
      ),
  );
  function submit() {
    if (!project) MessageTips.showTips('请选择项目');
    else if (!serviceTime) MessageTips.showTips('请选择服务时间');
    else void send();
  }

  function chooseAddress() {
    if (!order.buyerUserId) return MessageTips.showTips('订单未关联客户信息');
    pageTool.navigate(navigation, 'CustomerAddressSelect', {
      customerId: order.buyerUserId,
      selectAddress: address ?? undefined,
      addressCallback: setAddress,
    });
  }
  const takeAunts = (chosen?: DispatchedAunt[]) => setAunts(chosen ?? []);
  function chooseAunts() {
    if (!project || !serviceTime) return MessageTips.showTips('请先选选择服务时间和服务项目');
    pageTool.navigate(navigation, 'AuntSelect', {
      type: 'CreateAppointment',
      auntList: aunts,
      aboutProductId: project.productId ?? undefined,
      aboutProductname: project.productName ?? undefined,
      serviceTime: time,
      serviceOrderInfo: summary,
      updateOrder: takeAunts,
    });
  }
  const editCommissions = () =>
    pageTool.navigate(navigation, 'SetupCommission', {
      type: 'CreateAppointment',
      auntList: aunts,
      serviceOrderInfo: summary,
      updateOrder: takeAunts,
    });

  return (
    <FormPage footer={<BottomConfirmBar onPress={submit} />}>
      <TouchableOpacity accessibilityRole="button" style={styles.address} onPress={chooseAddress}>
        <View style={styles.addressTexts}>
          {address ? (
            <>
              <Text style={viewStyle.text.title}>{joinedStreet(address)}</Text>
              <Text style={viewStyle.text.body}>
                {`${address.name ?? ''} ${address.phone ?? ''}`}
              </Text>
            </>
          ) : (
            <Text style={viewStyle.text.title}>选择地址</Text>
          )}
        </View>
        <RowArrow />
      </TouchableOpacity>
      <FormRows>
        <ChooseRow
          required
          label="项目"
          value={project?.productName}
          placeholder={sheet.isAwaited ? '加载中...' : '请选择项目'}
          onPress={isPackage ? sheet.open : undefined}
        />
        {isPackage ? (
          <AddSubtractChooseBtn
            // Another service has other visits left.
            key={`${project?.productId}-${project?.priceId}`}
            title="数量"
            value={count}
            max={project ? usesLeftOf(project) : MOST}
            chooseValue={setCount}
          />
        ) : (
          <ChooseRow required label="数量(次)" value={count} />
        )}
        <DateRow
          required
          mode="datetime"
          label="服务时间"
          placeholder="请选择服务时间"
          format="YYYY-MM-DD HH:mm:00"
          min={dayjs().format('YYYY-MM-DD HH:mm')}
          max={dayjs().add(10, 'year').format('YYYY-MM-DD HH:mm')}
          value={serviceTime}
          onChange={setServiceTime}
        />
      </FormRows>
      <FormRows>
        <ChooseRow
          label="服务人员"
          value={aunts.map(({ name }) => name).join(',')}
          placeholder="请选择服务人员"
          onPress={chooseAunts}
        />
        {aunts.length > 0 && (
          <ChooseRow
            label="服务人员提成"
            value={aunts.map(({ auntCommission }) => auntCommission || 0).join(',')}
            onPress={editCommissions}
          />
        )}
      </FormRows>
      <FormRows>
        <NotesRow
          label="服务提醒(服务人员可见)"
          placeholder="提醒服务人员服务注意事项，如需提前和客服联系"
          maxLength={200}
          value={notes}
          onChange={setNotes}
        />
      </FormRows>
      <PackageProjectSheet
        // A failure is told by its toast, and asked again by the next tap.
        visiable={sheet.isOpen && projects.state === 'ready'}
        consumerPackageList={projects.value ?? []}
        onSelect={(chosen) => {
          sheet.close();
          setProject(chosen);
          setCount(Math.min(count, usesLeftOf(chosen)));
        }}
        onClose={sheet.close}
      />
    </FormPage>
  );
}

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: space.block,
    padding: space.edge,
    backgroundColor: background.white,
  },
  addressTexts: { flex: 1 },
});
