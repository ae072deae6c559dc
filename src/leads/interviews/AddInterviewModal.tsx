import { fullAddress } from '../../shared/lead/clueTexts';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldScroll } from '../../kit/FieldScroll';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { ChipsRow, ChooseRow, TextRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { ShopInfo } from '../../services/login/loginRecord';
import { dayjs } from '../../services/values/dates';
import { joined } from '../../services/values/joined';
import { failureOf } from '../../services/failure';
import { MessageTips } from '../../services/feedback/MessageTips';
import { tellWords } from '../../services/feedback/tellFailure';
import { calendar } from '../../services/nativeAPI/phoneCalendar';
import { openLinkedWheels } from '../../kit/pickers/openWheels';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { addInterview, joinInterview, type InterviewEntry } from '../api';
import { interviewPlaces } from './interviewPlaces';
import type { ClueInfo } from '../../shared/lead/records';
import { interviewTimeOf, interviewTimes, tomorrowAtTen } from './interviewTimes';
import { saveInterviewEvent } from './saveInterviewEvent';

/** Whom to interview: chosen workers, or the row of one who answered the shared demand. */
export interface Interviewed {
  /** Joined with ",". */
  auntName?: string | null;
  clueId?: Id;
  auntIdList?: Id[];
  id?: Id;
  clueNo?: string | null;
  interViewSource?: 'weChat';
}

interface AddInterviewModalProps {
  visible: boolean;
  data?: Interviewed;
  clueDetail?: ClueInfo | null;
  shopDetail?: ShopInfo | null;
  onClose: () => void;
}

/** Enters when and where workers meet the customer. Each opening begins anew. */
export function AddInterviewModal({ visible, data, ...props }: AddInterviewModalProps) {
  const [picked, setPicked] = useState<string[]>();
  useEffect(() => {
    calendar.askForAccess().catch(() => {});
  }, []);
  return visible && data && <Sheet {...props} data={data} picked={picked} onPick={setPicked} />;
}

const CUSTOMERS_HOME = 1;
const SHOP = 2;

function addressOf(place: number, clue?: ClueInfo | null, shop?: ShopInfo | null) {
  if (place === CUSTOMERS_HOME) return fullAddress(clue);
  if (place !== SHOP) return undefined;
  const { province, city, district, address } = shop ?? {};
  return joined([province !== city && province, city, district, address], '');
}

interface SheetProps extends Omit<AddInterviewModalProps, 'visible'> {
  data: Interviewed;
  /** The labels that the time picker was left with. */
  picked?: string[];
  onPick: (labels: string[]) => void;
}

const CHOOSE_TIME = '请选择提醒时间';

/** Holds what was entered: the window of `EntrySheet` closes while another screen is in front. */
function Sheet(props: SheetProps) {
  const { data, clueDetail, shopDetail, picked, onPick, onClose } = props;
  const [interviewTime, setTime] = useState<number>();
  const [interviewPlace, setPlace] = useState(CUSTOMERS_HOME);
  const [remark, setRemark] = useState('');
  const [isInCalendar, setInCalendar] = useState(true);

  function chooseTime() {
    const now = dayjs();
    openLinkedWheels(CHOOSE_TIME, interviewTimes(now), picked ?? tomorrowAtTen(now), (chosen) => {
      onPick(chosen);
      setTime(interviewTimeOf(chosen, now));
    });
  }

  /** For when the calendar has a reminder by now, as after a try without an answer. */
  const remindedOf = useRef<number>(undefined);
  async function remind(entry: InterviewEntry) {
    if (!isInCalendar || remindedOf.current === entry.interviewTime) return undefined;
    const fault = await saveInterviewEvent(entry, clueDetail);
    if (!fault) remindedOf.current = entry.interviewTime;
    return fault;
  }

  const { send } = useSend({
    send: async (entry: InterviewEntry) => {
      try {
        await (data.interViewSource
          ? joinInterview(entry)
          : addInterview({ ...entry, clueId: data.clueId }));
      } catch (thrown) {
        // It may stand, and nobody would send it again for the reminder.
        if (failureOf(thrown).lostChange) await remind(entry);
        throw thrown;
      }
    },
    loading: '添加中...',
    done: '添加成功',
    what: ({ matchId, auntIdList }) => ['interview', data.clueId, matchId || auntIdList],
    tell: onClose,
    async next(_, entry) {
      const fault = await remind(entry);
      // It takes the place of the toast that told the success.
      if (fault) tellWords(`面试已添加，但${fault}，请自行设置提醒`);
    },
  });
  function confirm() {
    if (!interviewTime) {
      MessageTips.showTips('请选择面试时间！');
      return;
    }
    void send({
      auntIdList: data.auntIdList ?? [],
      matchId: data.id ?? '',
      auntName: data.auntName ?? '',
      interViewSource: data.interViewSource ?? '',
      clueNo: data.clueNo ?? '',
      interviewPlace,
      address: addressOf(interviewPlace, clueDetail, shopDetail),
      interviewTime,
      remark: remark.trim(),
    });
  }

  return (
    // Chosen workers would have to be looked for again.
    <EntrySheet visible isBegun={!!interviewTime || !!data.auntIdList} onClose={onClose}>
      <View style={styles.panel}>
        <FieldScroll style={styles.form} bounces={false}>
          <FormRows>
            <ChooseRow
              label={`面试${getAuntCallName()}`}
              required
              value={data.auntName}
              numberOfLines={2}
            />
            <ChooseRow
              label="面试时间"
              required
              value={timeTool.format(interviewTime, 'YYYY-MM-DD HH:mm:00')}
              placeholder={CHOOSE_TIME}
              onPress={chooseTime}
            />
            <ChipsRow
              label="面试地址"
              options={interviewPlaces}
              columns={3}
              hasTick={false}
              toRight
              value={interviewPlace}
              onChange={setPlace}
            />
            <TextRow
              label="面试备注"
              grows
              blurOnSubmit={false}
              placeholder="请添加地址，注意事项等"
              value={remark}
              onChange={setRemark}
            />
          </FormRows>
          <SingleChooseBtn
            title="添加面试提醒闹钟"
            checked={isInCalendar}
            fontSize={14}
            click={() => setInCalendar(!isInCalendar)}
            style={styles.reminder}
          />
        </FieldScroll>
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            { text: '取消', click: onClose },
            { text: '确定', click: confirm },
          ]}
        />
      </View>
    </EntrySheet>
  );
}

const { space, radius, background, height } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  form: { flexGrow: 0, flexShrink: 1 },
  reminder: { height: height.bar, paddingHorizontal: space.edge },
});
