/*
 * Shows the bar for writing follow-ups and runs the modals opened from it. Two pieces of state
 * steer it: mode decides which face the bar has, text or voice, and entry decides which of the two
 * modals is up. A press goes through pressMode or pressPrompt, whose result open() applies to
 * both. A draft from either modal passes through saveAs, which on success closes the modal and
 * remembers the kind of entry on the device. The panel's open state belongs to the parent, which
 * hears of changes through onMore.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { deviceStorage } from '../../services/login/deviceStorage';
import { umeng } from '../../services/nativeAPI/umeng';
import { clueStateOptions, getClueStateColorAndText } from '../../shared/lead/clueState';
import { TextFollowModal } from '../follow/TextFollowModal';
import type { AddFollow } from '../follow/useFollowDraft';
import { VoiceFollowModal } from '../follow/VoiceFollowModal';
import { ChooseItemModal } from './ChooseItemModal';
import { hasTextFace, pressMode, pressPrompt, type FooterMode } from './followFooter';
import { MorePanel, type MoreAction } from './MorePanel';

interface FollowFooterProps {
  /** Hidden it still keeps what was typed. */
  isShown: boolean;
  /**
   * Null or undefined while the lead is not there yet; 0 is kept apart from these as a real state.
   */
  state?: number | null;
  addFollow: AddFollow;
  /** Whether a text was begun that leaving the screen would lose. */
  onBegun: (isBegun: boolean) => void;
  /**
   * Gets a number: the value of the chosen option is converted before the call.
   */
  changeState: (state: number) => void;
  isMoreOpen: boolean;
  onMore: (isOpen: boolean) => void;
  onAction: (action: MoreAction) => void;
}

/** Where the device keeps how the last follow-up was entered: "input" or "audio". */
const LAST_KIND = 'lastAddFollowType';

/** Below the follow-ups of a lead: its state, a new one typed or spoken, and what else can be added. */
export function FollowFooter(props: FollowFooterProps) {
  const { isShown, state, addFollow, changeState, isMoreOpen, onMore, onAction } = props;
  const [mode, setMode] = useState<FooterMode>({ isVoice: true, isTyping: false, wasTyped: true });
  // A single value for both modals, so they can never be open together; undefined means neither
  // is.
  const [entry, setEntry] = useState<'text' | 'voice'>();
  const [isChoosing, setChoosing] = useState(false);
  // Keeps the last measured height after the panel closes, which is why the offset of the state
  // chooser adds it only while isMoreOpen. With a panel of 200 and a bottom inset of 34 the offset
  // is 50 + 1 + 200 + 34 = 285, and 85 once closed.
  const [panelHeight, setPanelHeight] = useState(0);
  // Typing ends as soon as another tab is shown. React allows setting state during render for such
  // a correction, but the test on mode.isTyping is needed: without it each render would ask for
  // another.
  if (!isShown && mode.isTyping) setMode({ ...mode, isTyping: false });
  // The mode button shows the way one would switch to, so it has the microphone while the box asks
  // for text. The publish button takes the place of the plus only when this holds and typing is
  // on.
  const isTexting = hasTextFace(mode);
  // A plain truth test would turn state 0 into an empty string; this way it becomes "0".
  const stateText = state === undefined || state === null ? '' : String(state);

  // Runs once on mounting. Only wasTyped is taken from the device, merged into the mode of that
  // moment, so a press made before the answer arrives is not undone. With nothing stored, or a
  // failed read, the starting value true stays.
  useEffect(() => {
    deviceStorage.get(LAST_KIND).then(
      (kind) => kind && setMode((held) => ({ ...held, wasTyped: kind === 'input' })),
      () => {},
    );
  }, []);

  // Takes the result of a press: the modal to show, the mode the bar keeps behind it, and whether
  // this press counts as the beginning of a follow-up to be reported to umeng.
  function open({ entry: next, mode: behind, begins }: ReturnType<typeof pressMode>) {
    setMode(behind);
    setEntry(next);
    if (begins) umeng.onEventWithMap('clueContent', {});
  }
  const stopTyping = () => setMode((held) => ({ ...held, isTyping: false }));

  // Wraps addFollow for one kind of entry, so both modals share the same steps after saving and
  // differ only in what is remembered.
  const saveAs =
    (kind: 'input' | 'audio'): AddFollow =>
    async (draft) => {
      const isSaved = await addFollow(draft);
      // When saving did not succeed entry is left alone, so the modal stays up with its draft. The
      // result is also passed back to the modal, and a rejection reaches it too, since nothing
      // here catches it.
      if (isSaved) {
        setEntry(undefined);
        setMode((held) => ({ ...held, isTyping: false, wasTyped: kind === 'input' }));
        // Not awaited, and a failure is ignored: the follow-up is already saved, and all that is
        // lost is the remembered kind for the next visit.
        deviceStorage.set(LAST_KIND, kind).catch(() => {});
      }
      return isSaved;
    };

  return (
    <View style={[styles.footer, !isShown && styles.hidden]}>
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.state}
          onPress={() => setChoosing(true)}
        >
          <Text style={viewStyle.text.body}>{getClueStateColorAndText(state).text}</Text>
          <Icon iconCode={glyphs.fold} style={styles.fold} />
        </TouchableOpacity>
        <View style={styles.box}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={isTexting ? '语音输入' : '文字输入'}
            style={styles.mode}
            onPress={() => open(pressMode(mode))}
          >
            <Icon
              iconCode={isTexting ? glyphs.microphone : glyphs.keyboard}
              style={styles.modeGlyph}
            />
          </TouchableOpacity>
          <View style={styles.divider} />
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.prompt, !isTexting && styles.centred]}
            onPress={() => open(pressPrompt(mode))}
          >
            <Text numberOfLines={1} style={styles.promptText}>
              {isTexting ? '请填写跟进信息(必填)' : '按住说话'}
            </Text>
          </TouchableOpacity>
        </View>
        {isTexting && mode.isTyping ? (
          <Button title="发布" onPress={() => setEntry('text')} />
        ) : (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="更多"
            accessibilityState={{ expanded: isMoreOpen }}
            onPress={() => onMore(!isMoreOpen)}
          >
            <Icon iconCode={glyphs.circledPlus} style={styles.plus} />
          </TouchableOpacity>
        )}
      </View>
      {isMoreOpen && <MorePanel onPress={onAction} onHeight={setPanelHeight} />}

      <ChooseItemModal
        visible={isChoosing}
        offsetHeight={BAR + 1 + (isMoreOpen ? panelHeight : 0) + viewStyle.bottomSafeHeight}
        dataList={clueStateOptions}
        close={() => setChoosing(false)}
        select={({ value }) => changeState(Number(value))}
      />
      <TextFollowModal
        visible={entry === 'text'}
        state={stateText}
        addFollow={saveAs('input')}
        onBegun={props.onBegun}
        onCancel={() => setEntry(undefined)}
        audioModeInput={() => {
          // Typing is ended first so that the bar does not go on offering to publish text behind
          // the voice modal. Changing entry then closes one modal and opens the other in a single
          // step.
          stopTyping();
          setEntry('voice');
        }}
      />
      <VoiceFollowModal
        show={entry === 'voice'}
        state={stateText}
        addFollow={saveAs('audio')}
        onCancel={() => setEntry(undefined)}
      />
    </View>
  );
}

const { space, grey, text, font, height, background } = viewStyle;
/**
 * Used both for the height of the bar and for the chooser's offset, so the two stay in step.
 */
const BAR = 50;

/**
 * display none takes the footer off the screen without unmounting it, which is what lets its state
 * outlive a change of tab. The radius of the box is half its height, giving fully round ends.
 */
const styles = StyleSheet.create({
  footer: {
    paddingBottom: viewStyle.bottomSafeHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
    backgroundColor: background.white,
  },
  hidden: { display: 'none' },
  bar: {
    height: BAR,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingHorizontal: space.edge,
  },
  state: { flexDirection: 'row', alignItems: 'center', height: BAR, gap: 2 },
  fold: { fontSize: 12, color: font.color.c999 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: height.chip,
    borderRadius: height.chip / 2,
    backgroundColor: grey.page,
  },
  mode: { height: height.chip, justifyContent: 'center', paddingHorizontal: space.edge },
  modeGlyph: { fontSize: 20, color: font.color.c666 },
  divider: { width: 1, height: 24, backgroundColor: grey.line },
  prompt: { flex: 1, height: height.chip, justifyContent: 'center', paddingHorizontal: space.gap },
  centred: { alignItems: 'center' },
  promptText: { ...text.body, color: font.color.c999 },
  plus: { fontSize: 28, color: font.color.c666 },
});
