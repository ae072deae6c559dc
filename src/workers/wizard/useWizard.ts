import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TabViewHandle } from '../../kit/bars/TabView';
import { useTypedRefusal } from '../../kit/form/items/typedTexts';
import { useFilling } from '../../kit/form/useFilling';
import { useLatest } from '../../kit/useLatest';
import { useNewest } from '../../kit/loading/useNewest';
import { useInstance } from '../../look/layer/instances';
import { isAnother } from '../../services/navigation/isAnother';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import {
  goBack,
  leaveWith,
  replaceScreen,
  type Navigation,
} from '../../services/navigation/navigation';
import { ownRoutes } from '../../services/navigation/outside';
import { openAndReport, pageTool } from '../../services/publicTool/pageTool';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { noteUnsaved } from '../../services/navigation/unsaved';
import { useSend } from '../../kit/sending/useSend';
import { queryAunt, saveAunt } from '../api';
import type { AuntRecord } from '../../shared/worker/records';
import { DocumentKind } from './steps/stepProps';
import type { Report } from './useReport';
import { useSnapshot } from './useSnapshot';
import { LAST_STEP, missingText, savePathOf, shownOf, wizardSteps } from './wizardSteps';
import { useWorkingAunt } from './workingAunt';

const WOULD_BE_LOST = '内容尚未保存，确认要退出吗？';

export interface WizardProps {
  navigation: Navigation;
  params: NonNullable<ParamsOf<'AuntEdit'>>;
  report: Report;
  /** The record to begin with: what is stored, or what the opener knows of a new worker. */
  start: AuntRecord;
}

/** Moves between the steps over one working record, saves it, and knows the ways out. */
export function useWizard({ navigation, params, report, start }: WizardProps) {
  const { type = 'add', goPrePage } = params;
  const { aunt, working } = useWorkingAunt(start);
  const [documentKind, setDocumentKind] = useState<DocumentKind>(
    start.identity?.passportNo ? DocumentKind.PASSPORT : DocumentKind.ID_CARD,
  );
  const pages = useRef<TabViewHandle>(null);
  const [step, setStep] = useState(0);
  const showStep = (next: number) => pages.current?.goToPage(next);
  const [isFinished, setFinished] = useState(false);
  const { hold: holdSnapshot, share, ...snapshot } = useSnapshot(working);

  const finish = useLatest((stored: AuntRecord) => {
    if (working.isUnsaved()) return;
    setFinished(true);
    const id = stored.id!;
    const below = ownRoutes().findLast(({ name }) => name === 'AuntDetail');
    if (goPrePage) goBack(navigation);
    else if (below && !isAnother('AuntDetail', below.params, { id })) {
      pageTool.navigate(navigation, 'AuntDetail', { id });
    } else {
      const resume = { id, goPrePage: true };
      openAndReport('AuntDetail', () => replaceScreen(navigation, 'AuntDetail', resume));
    }
  });

  const typedRefusal = useTypedRefusal();
  const missing = (saved: number) =>
    missingText(saved, working.current(), documentKind) ?? typedRefusal();

  const { send, hold: holdSave } = useSend({
    send: async (saved: number, _next: (stored: AuntRecord) => unknown) => {
      umeng.onEventWithMap(wizardSteps[saved]!.saveClick, {});
      const now = working.mayBeOld() && (await queryAunt(working.current().id!));
      if (now) working.follow(now);
      return saveAunt(savePathOf(saved, documentKind), shownOf(working.take(), documentKind));
    },
    loading: '奋力加载中...',
    done: (saved) => `${saved === 0 && type === 'add' ? '保存' : '更新'}家政员信息成功`,
    missing,
    stays: true,
    next: (stored, _saved, next) => next(stored),
    tell: (stored, saved, next) => {
      const event = wizardSteps[saved]!.saved;
      if (event) umeng.onEventWithMap(event, { duration: report.duration() });
      working.settle(stored);
      if (next === finish && !working.isUnsaved()) report.tellOpener(stored);
    },
  });
  const { hold, isFilling } = useFilling(type === 'snapshot' ? holdSnapshot : holdSave);
  const saving = useRef<Promise<unknown>>(undefined);
  const newest = useNewest();

  /** Saves the step, unless something is missing, and goes on with `next`. */
  function save(saved: number, next: (stored: AuntRecord) => unknown) {
    // A card that is still being read may tell it.
    const refused = !isFilling && missing(saved);
    if (refused) MessageTips.showTips(refused);
    else saving.current ??= send(saved, next).finally(() => (saving.current = undefined));
  }

  /** Goes on with `next` once nothing is being saved and the user has decided about unsaved changes. */
  function askToSave(next: () => void) {
    const giveUp = () => {
      working.restore();
      next();
    };
    const ask = () => {
      if (type === 'snapshot' || !working.isUnsaved()) return next();
      confirm(
        '当前家政员信息已经修改, 是否保存?',
        '保存',
        // What was typed while the save was on its way is not left behind.
        () => save(step, () => !working.isUnsaved() && next()),
        { onNo: giveUp },
      );
    };
    newest(Promise.resolve(saving.current)).then(ask, () => {});
  }

  function chooseStep(next: number) {
    if (next === step) return;
    if (next > 0 && !aunt.id) {
      MessageTips.showTips('请先填写并保存身份信息');
      showStep(0);
      return;
    }
    const refused = typedRefusal();
    if (refused) return MessageTips.showTips(refused);
    Keyboard.dismiss();
    // Asked about the step that is left, over the next one.
    askToSave(() => {});
    showStep(next);
  }

  /**
   * What was typed of a new worker, changed in a copy that was not shared, or
   * still uploads is stored nowhere.
   */
  const isLost = useLatest(() => working.isChanged() || isFilling);
  const askToLose = useLatest((lose: () => void) => {
    askToSave(() => {
      if (isLost()) confirm(WOULD_BE_LOST, '确定', lose);
      else lose();
    });
  });
  const instance = useInstance();
  useEffect(() => noteUnsaved({ instance, ask: askToLose }), [instance, askToLose]);
  const leave = () => askToLose(() => leaveWith(navigation, report.tellOpener));

  /** Not when the user has gone elsewhere while the step was being saved. */
  const leaveStep = useLatest((saved: number) => step === saved && showStep(saved + 1));

  /** What the button below the steps does. */
  function saveStep() {
    const isLast = step === LAST_STEP;
    if (type !== 'snapshot') save(step, isLast ? finish : () => leaveStep(step));
    else if (isLast) void share();
    else chooseStep(step + 1);
  }

  return {
    aunt,
    dispatch: working.dispatch,
    hold,
    documentKind,
    setDocumentKind,
    pages,
    step,
    setStep,
    isFinished,
    chooseStep,
    confirm: saveStep,
    leave,
    snapshot,
  };
}
