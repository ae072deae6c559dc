import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { getUrl } from '../../app/urlRegistry';
import type { TabViewHandle } from '../../kit/bars/TabView';
import { useLatest } from '../../kit/form/useLatest';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import { goBack, goBackIfShown, type Navigation } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { pageTool } from '../../services/publicTool/pageTool';
import { request } from '../../services/request/request';
import type { ParamsOf } from '../../services/routeGroup';
import type { AuntRecord } from '../records';
import { HTTP_AuntManage } from '../routes';
import { saveStep } from './saveStep';
import { DocumentKind } from './steps/stepProps';
import { useSnapshot } from './useSnapshot';
import { LAST_STEP } from './wizardSteps';
import { useWorkingAunt } from './workingAunt';

export type WizardParams = NonNullable<ParamsOf<'AuntEdit'>>;

/** Time to read why the résumé could not be loaded. */
const LEAVING = 1000;

function prefilled({ type = 'add', name, phone }: WizardParams): AuntRecord {
  const identity: AuntRecord['identity'] = type === 'add' ? { nation: '汉族' } : {};
  // The host's record of a page to open carries the route under this key.
  if (name && name !== 'AuntEdit') identity.name = name;
  return phone ? { phone, identity } : { identity };
}

/** Enters, edits or copies a résumé: loads it, moves between the steps, saves, and knows the ways out. */
export function useWizard(navigation: Navigation, params: WizardParams, onFinished: () => void) {
  const { type = 'add', id } = params;
  const { aunt, working } = useWorkingAunt(() => prefilled(params));
  const [state, setState] = useState<'loading' | 'ready' | 'empty' | 'failed'>(
    id ? 'loading' : 'ready',
  );
  const [documentKind, setDocumentKind] = useState<DocumentKind>(DocumentKind.ID_CARD);
  const [openedAt] = useState(Date.now);
  const pages = useRef<TabViewHandle>(null);
  const [step, setStep] = useState(0);
  const snapshot = useSnapshot();
  const newest = useNewest();
  const once = useOnce({ reusable: true });
  const lastSave = useRef<Promise<unknown>>(Promise.resolve());
  const isTold = useRef(false);

  const duration = () => Math.floor((Date.now() - openedAt) / 1000);
  const showStep = (next: number) => pages.current?.goToPage(next);

  /** The opener hears once how the wizard ended, whichever way that was. */
  function tellOpener(...saved: [] | [AuntRecord]) {
    if (isTold.current) return;
    isTold.current = true;
    params.callBack?.(...saved);
  }

  const leave = useLatest(() => {
    tellOpener();
    goBackIfShown(navigation);
  });

  const load = useLatest(async () => {
    setState('loading');
    let found: AuntRecord | null;
    try {
      found = await newest(request.post(getUrl(HTTP_AuntManage.queryAuntDetail), { id }, true));
    } catch {
      setState('failed');
      return;
    }
    if (!found) {
      setState('empty');
      return;
    }
    working.settle(found);
    if (found.identity?.passportNo) setDocumentKind(DocumentKind.PASSPORT);
    setState('ready');
  });
  useEffect(() => {
    if (id) load();
  }, [id, load]);

  const isMissing = state === 'failed' || state === 'empty';
  useEffect(() => {
    if (!isMissing) return;
    const leaving = setTimeout(leave, LEAVING);
    return () => clearTimeout(leaving);
  }, [isMissing, leave]);

  const end = useLatest(() => {
    const { source = '' } = params;
    umeng.onEventWithMap('AddHousekeeperBaseInfoView', { duration: duration(), type: source });
    tellOpener();
  });
  useEffect(() => end, [end]);

  /** One save at a time: each builds on the answer to the last. */
  function save(): Promise<AuntRecord | undefined> {
    const saving = lastSave.current.then(() =>
      saveStep(step, { type, documentKind, working, duration }),
    );
    lastSave.current = saving;
    return saving;
  }

  /** Goes on with `next` once the user has decided about unsaved changes. */
  function askToSave(next: () => void) {
    if (type === 'snapshot' || !aunt.id || !working.isChanged()) return next();
    const giveUp = () => {
      working.restore();
      next();
    };
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: '当前家政员信息已经修改, 是否保存?',
      buttons: [
        { text: '取消', clickCallback: giveUp },
        {
          text: '保存',
          // What was typed while the save was on its way is not left behind.
          clickCallback: async () => (await save()) && !working.isChanged() && next(),
        },
      ],
    });
  }

  function chooseStep(next: number) {
    if (next === step) return;
    if (next > 0 && !aunt.id) {
      MessageTips.showTips('请先填写并保存身份信息');
      showStep(0);
      return;
    }
    Keyboard.dismiss();
    // Asked about the step that is left, over the next one.
    askToSave(() => {});
    showStep(next);
  }

  /** Not when the user has gone elsewhere while the step was being saved. */
  const leaveStep = useLatest((saved: number) => step === saved && showStep(saved + 1));

  function finish(saved: AuntRecord) {
    onFinished();
    tellOpener(saved);
    // Who left while the save was on its way is not brought back.
    if (!navigation.isFocused()) return;
    if (params.goPrePage) goBack(navigation);
    else pageTool.navigate(navigation, 'AuntDetail', { id: saved.id! });
  }

  /** What the button below the steps does. */
  async function confirm() {
    if (type === 'snapshot') {
      if (step < LAST_STEP) showStep(step + 1);
      else snapshot.share(aunt);
      return;
    }
    const saved = await once(save);
    if (!saved) return;
    if (step < LAST_STEP) leaveStep(step);
    else if (!working.isChanged()) finish(saved);
  }

  return {
    aunt,
    dispatch: working.dispatch,
    state,
    load,
    documentKind,
    setDocumentKind,
    pages,
    step,
    setStep,
    chooseStep,
    confirm,
    leave: () => askToSave(leave),
    ...snapshot,
  };
}
