/*
 * Lets the user add a booking for a worker, or change or delete an existing one. The props become
 * a draft, the rows write single fields of it back through `enter`, and on submit the draft is
 * checked, turned into a booking and sent. The presence of `id` decides between adding and
 * changing, and also whether the delete button is there. The services and the worker's name load
 * on their own beside the draft, so the form can be filled in before they arrive.
 */
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChooseRow, DateRow, PhoneRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm, type StoredRecord } from '../../kit/form/useForm';
import { Text } from '../../look/primitives';
import { useListSheet } from '../../kit/sheets/useListSheet';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { getAuntCallName } from '../../services/login/auntCallName';
import { dayjs } from '../../services/values/dates';
import { confirm } from '../../services/feedback/confirm';
import { leaveWhenShown, type Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { queryProducts } from '../statistics/api';
import { addBooking, deleteBooking, queryAunt, updateBooking } from './api';
import { AuntChooseRow } from './AuntChooseRow';
import { bookingOf, draftOf, problemIn } from './bookingDraft';
import type { ScheduleEntry } from './records';
import { returnToScreen } from './returnToScreen';
import { ServiceTypeChipModal } from './ServiceTypeChipModal';
import type { ChooseAuntItem } from '../../shared/worker/records';

interface BookingFormProps {
  navigation: Navigation;
  /** Of the booking to change. */
  id?: Id;
  /**
   * The stored booking, which fills the first draft. It is needed again on sending, to tell
   * whether the service was changed.
   */
  entry?: ScheduleEntry;
  /** Where that is stored. */
  record: StoredRecord;
  /** The worker to begin with. */
  auntId?: Id;
  /** The screen to go to after adding; the board without it. */
  returnTo?: string;
}

const BOARD = 'schedulingList';
const DAY = 'YYYY-MM-DD';
/** Milliseconds in which a toast is read. */
const READING = 1500;

export function BookingForm({ navigation, id, entry, record, auntId, returnTo }: BookingFormProps) {
  const callName = getAuntCallName();
  const loadedProducts = useLoad(queryProducts);
  const products = loadedProducts.value ?? [];
  const services = useListSheet(loadedProducts);
  // A worker named in the stored booking goes before the `auntId` prop.
  const given = draftOf(entry, auntId);
  // The draft knows the first worker by id only, so her name is looked up here. The random number
  // runs from 1 to 10000 and is drawn anew for each request. A worker chosen later brings her name
  // along and needs no lookup.
  const worker = useLoad(
    (aunt: Id) => queryAunt(aunt, 1 + Math.floor(Math.random() * 10000)),
    given.auntId && [given.auntId],
    { quiet: true },
  );
  // `start` is built at each render, so the name enters it once the worker has loaded. Until then
  // her row shows "--", which tells a worker without a known name from no worker at all.
  const {
    values: draft,
    enter,
    submit,
  } = useForm(navigation, {
    start: { ...given, auntName: worker.value?.identity?.name ?? undefined },
    record,
    labels: {
      customerName: '客户姓名',
      customerPhone: '客户电话',
      service: '服务类型',
      auntId: () => `${callName}换了`,
      start: '开始时间',
      end: '结束时间',
    },
    // Gives the first problem only, in the order of the checks in `problemIn`, or undefined when
    // the draft may be sent. Equal start and end days pass, so a booking may cover a single day.
    refusal: (held) => problemIn(held, callName),
    // The draft holds the service by name, and `bookingOf` finds its id among the loaded products.
    // A new name can come only from the sheet, which stays hidden until those products are there.
    send(held) {
      const booking = bookingOf(held, products, entry);
      return id ? updateBooking({ ...booking, id }) : addBooking(booking);
    },
    done: id ? '更新成功' : '新增成功',
    // After a change the way leads to the board even if `returnTo` is given: with an id, `!id &&
    // returnTo` is false and `BOARD` takes its place.
    next: () =>
      leaveWhenShown(navigation, READING, () =>
        returnToScreen(navigation, (!id && returnTo) || BOARD),
      ),
  });
  const { send: remove } = useSend({
    // The id is certain here, because the delete button that leads to this call is rendered only
    // with one.
    send: () => deleteBooking(id!),
    loading: '删除中...',
    done: '删除档期成功',
    next: () => leaveWhenShown(navigation),
  });

  const askToRemove = () => confirm('确认删除此档期吗？', '确定', () => void remove());
  const chooseAunt = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      // Does nothing, as the choice arrives through `onChoose` of the rows rendered below. That
      // sets id and name in one step, so the form does not show one worker's name with another's
      // id.
      callBack: () => {},
      initSelecteValue: draft.auntId,
      renderItem: ({ item }) => (
        <AuntChooseRow
          item={item as unknown as ChooseAuntItem}
          onChoose={({ auntId: chosen, insuredName }) =>
            enter({ auntId: chosen, auntName: insuredName })
          }
        />
      ),
    });

  // Both days may lie between today and the same day next year. The limits use the same
  // zero-padded format as the draft, whose days `problemIn` compares as plain strings.
  const day = (labelText: string, value: string, onSelect: (date: string) => void) => (
    <DateRow
      label={labelText}
      required
      placeholder=" "
      min={dayjs().format(DAY)}
      max={dayjs().add(1, 'year').format(DAY)}
      value={value}
      onChange={onSelect}
    />
  );
  return (
    <FormPage
      footer={
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            ...(id
              ? [{ text: '删除档期', color: viewStyle.font.color.red, click: askToRemove }]
              : []),
            { text: '确认档期', click: submit },
          ]}
        />
      }
    >
      <FormRows>
        <TextRow
          label="客户姓名"
          placeholder="请输入客户姓名"
          maxLength={10}
          value={draft.customerName}
          onChange={(customerName) => enter({ customerName })}
        />
        <PhoneRow
          label="客户电话"
          placeholder="请输入客户电话"
          value={draft.customerPhone}
          onChange={(customerPhone) => enter({ customerPhone })}
        />
        <ChooseRow label="服务类型" value={draft.service} onPress={services.open} />
        {day('档期开始时间', draft.start, (start) => enter({ start }))}
        {day('档期结束时间', draft.end, (end) => enter({ end }))}
        <ChooseRow
          label={callName}
          required
          value={draft.auntName || (draft.auntId ? '--' : '')}
          onPress={chooseAunt}
        />
      </FormRows>
      <View style={styles.help}>
        <Text style={text.hint}>什么是外部档期:</Text>
        <Text style={text.hint}>
          {`如${callName}在外部的公司签单,您可以根据${callName}的时间创建一个档期,以标记该时间段不是空闲的。`}
        </Text>
      </View>
      <ServiceTypeChipModal
        visible={services.isOpen && !!loadedProducts.value}
        dataList={products.map(({ name }) => name ?? '')}
        cancel={services.close}
        onSelected={(service) => {
          services.close();
          enter({ service });
        }}
      />
    </FormPage>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({ help: { gap: space.line, padding: space.edge } });
