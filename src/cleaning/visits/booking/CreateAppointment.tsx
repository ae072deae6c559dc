import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChooseRow, CounterRow, DateRow, NotesRow } from '../../../kit/form/rows';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { useForm } from '../../../kit/form/useForm';
import { Loaded } from '../../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { useListSheet } from '../../../kit/sheets/useListSheet';
import { viewStyle } from '../../../look/viewStyle';
import { useLeaveIf } from '../../../kit/leaving/useLeaveIf';
import { useLoad } from '../../../kit/loading/useLoad';
import { dayjs } from '../../../services/values/dates';
import { Failure } from '../../../services/failure';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import {
  leaveWhenShown,
  replaceScreen,
  type ScreenProps,
} from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { leaveIfChanged } from '../../../services/request/stillAs';
import { fenToSend } from '../../../services/values/typedNumber';
import { stillFree, whyTaken } from '../../orders/stillInState';
import { addWorkOrder, queryPackageProjects } from '../api';
import { BottomConfirmBar } from '../../pieces/BottomConfirmBar';
import type { PackageProject } from '../records';
import type { DispatchedAunt, AppointmentSummary } from '../routes';
import { busyAt, unfitFor } from '../unfitAunts';
import { PackageProjectSheet, usesLeftOf } from './PackageProjectSheet';
import { type OrderRecord, queryOrder } from '../../../shared/order/api';

const READING_TIME = 1500;
const MOST = 9999;

/** Makes an appointment for an order: a work order comes of it. */
export function CreateAppointment(props: ScreenProps<'CreateAppointment'>) {
  const { orderId } = props.route.params;
  const order = useLoad(queryOrder, [orderId], { loading: '' });
  return <Loaded from={order}>{(held) => <AppointmentForm {...props} order={held} />}</Loaded>;
}

const joinedStreet = (place?: OrderRecord['orderAddress']) =>
  `${place?.address ?? ''}${place?.houseNumber ?? ''}`;

/** Epoch milliseconds, as the back end wants them. */
const timeOf = (chosen: string) => (chosen ? String(dayjs(chosen).valueOf()) : '');

const keyOf = ({ productId, priceId }: PackageProject) => `${productId}-${priceId}`;

/** The service of an order that is no package. */
const onlyProject = ({ productIds, title, totalGoodsNum }: OrderRecord): PackageProject => ({
  productId: productIds,
  productName: title,
  serviceNum: totalGoodsNum,
});

/** Who was chosen for another time or service may have no time for this one, or not do it. */
async function refuseUnfit(unfit: Promise<string>, why: string) {
  const names = await unfit;
  if (names) throw new Failure(`${names}${why}，请重新确认服务人员`, { saysWhy: true });
}

function AppointmentForm({
  navigation,
  order,
}: ScreenProps<'CreateAppointment'> & { order: OrderRecord }) {
  // The list may have shown the order as it was before a colleague booked its visit or closed it.
  const [whyNot] = useState(() => whyTaken(order));
  useEffect(() => {
    if (whyNot) MessageTips.showTips(whyNot);
  }, [whyNot]);
  useLeaveIf(navigation, !!whyNot);
  const isPackage = isSame(order.orderType, 2);
  const projects = useLoad(
    async () => (isPackage ? queryPackageProjects(order.id) : null),
    [isPackage, order.id],
  );
  const sheet = useListSheet(projects);
  /** The chosen service with the visits that colleagues have left of it, and no more than those. */
  const bookingOf = (chosen: { project?: PackageProject; count: number }) => {
    const project =
      projects.value?.find((held) => chosen.project && keyOf(held) === keyOf(chosen.project)) ??
      chosen.project;
    const most = isPackage && project ? Math.max(1, usesLeftOf(project)) : MOST;
    return { project, count: Math.min(chosen.count, most) };
  };
  const { values, enter, submit } = useForm(navigation, {
    start: {
      project: isPackage ? undefined : onlyProject(order),
      count: isPackage ? 1 : Number(order.totalGoodsNum) || 1,
      address: order.orderAddress,
      serviceTime: '',
      aunts: [] as DispatchedAunt[],
      /** When they are to come, and what for, as the user has chosen them. */
      auntsTime: '',
      auntsService: '',
      notes: order.serviceRemark ?? '',
    },
    typed: ({ project, serviceTime }) => ({ service: project && keyOf(project), serviceTime }),
    refusal(visit) {
      if (!visit.project) return '请选择项目';
      return visit.serviceTime ? undefined : '请选择服务时间';
    },
    async send(visit) {
      await stillFree(order.id).catch(leaveIfChanged(navigation));
      const { project, count } = bookingOf(visit);
      const { aunts, serviceTime } = visit;
      const service = project?.productName ?? '';
      if (serviceTime !== visit.auntsTime) {
        await refuseUnfit(busyAt(aunts, timeOf(serviceTime)), '在新的服务时间没有空');
      }
      if (service !== visit.auntsService) {
        await refuseUnfit(unfitFor(aunts, service), `不做${service}`);
      }
      return addWorkOrder({
        bizNo: order.id,
        productId: project?.productId,
        productAttrId: project?.productAttrId,
        productAttrValueId: project?.productAttrValueId,
        priceId: project?.priceId,
        buyNum: count,
        customerId: order.buyerUserId,
        customerName: visit.address?.name,
        customerPhone: visit.address?.phone,
        province: visit.address?.province,
        city: visit.address?.city,
        district: visit.address?.district,
        address: joinedStreet(visit.address),
        notes: visit.notes,
        serviceTime: timeOf(visit.serviceTime),
        auntList: visit.aunts.map(({ id, leaderFlag = 0, auntCommission }) => ({
          auntId: id,
          leaderFlag,
          auntCommission: fenToSend(String(auntCommission ?? '')) ?? 0,
        })),
      });
    },
    done: '创建成功',
    next: (visit) =>
      leaveWhenShown(navigation, READING_TIME, () =>
        replaceScreen(navigation, 'AppointmentRecord', {
          orderId: order.id,
          state: visit.aunts.length ? 1 : 0,
        }),
      ),
  });
  const { address, serviceTime, aunts, notes } = values;
  const { project, count } = bookingOf(values);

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

  function chooseAddress() {
    if (!order.buyerUserId) return MessageTips.showTips('订单未关联客户信息');
    pageTool.navigate(navigation, 'CustomerAddressSelect', {
      customerId: order.buyerUserId,
      selectAddress: address ?? undefined,
      addressCallback: (chosen) => enter({ address: chosen }),
    });
  }
  function chooseAunts() {
    if (!project || !serviceTime) return MessageTips.showTips('请先选选择服务时间和服务项目');
    pageTool.navigate(navigation, 'AuntSelect', {
      type: 'CreateAppointment',
      auntList: aunts,
      aboutProductId: project.productId ?? undefined,
      aboutProductname: project.productName ?? undefined,
      serviceTime: timeOf(serviceTime),
      serviceOrderInfo: summary,
      updateOrder: (chosen = []) =>
        enter({
          aunts: chosen,
          auntsTime: serviceTime,
          auntsService: project.productName ?? '',
        }),
    });
  }
  const editCommissions = () =>
    pageTool.navigate(navigation, 'SetupCommission', {
      type: 'CreateAppointment',
      auntList: aunts,
      serviceOrderInfo: summary,
      updateOrder: (chosen = []) => enter({ aunts: chosen }),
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
          <CounterRow
            // Another service has other visits left.
            key={project && keyOf(project)}
            label="数量"
            value={count}
            max={project ? usesLeftOf(project) : MOST}
            onChange={(next) => enter({ count: next })}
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
          onChange={(chosen) => enter({ serviceTime: chosen })}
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
          onChange={(text) => enter({ notes: text })}
        />
      </FormRows>
      <PackageProjectSheet
        // A failure is told by its toast, and asked again by the next tap.
        visiable={sheet.isOpen && projects.state === 'ready'}
        consumerPackageList={projects.value ?? []}
        onSelect={(chosen) => {
          sheet.close();
          enter({ project: chosen, count: Math.min(count, usesLeftOf(chosen)) });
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
