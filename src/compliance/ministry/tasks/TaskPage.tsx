import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs, type Glyph } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { goBack, type Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { tellFailure } from '../../../services/feedback/tellFailure';
import { useTaskOffer } from './useTaskOffer';
import { useTasks } from './useTasks';

interface TaskPageProps {
  navigation: Navigation;
  taskKey: string;
  /** What the task does, as in "创建". */
  action: string;
  /** Shows what the back end offers to do next; else only its message. */
  offers?: boolean;
  /** Tells of each question that got no answer. */
  tellsFailures?: boolean;
  /** The task has ended in vain. */
  onFailed?: () => void;
}

type Stage = 'running' | 'done' | 'failed';

const stages: Record<string, Stage> = {
  '0': 'running',
  '1': 'done',
  '-1': 'failed',
  '-2': 'failed',
};

const looks: Record<Stage, { glyph: Glyph; color: string; title: string; note?: string }> = {
  running: {
    glyph: glyphs.taskRunning,
    color: viewStyle.colours.verified,
    title: '进行中',
    note: '请耐心等待，可以先去喝杯咖啡…..',
  },
  done: { glyph: glyphs.taskDone, color: viewStyle.colours.verified, title: '成功' },
  failed: {
    glyph: glyphs.failed,
    color: viewStyle.font.color.orange,
    title: '失败，请重试',
    note: '或者尝试联系阿澜协助为您绑定',
  },
};

/** Waits for a task of the ministry's platform and shows how it ended. */
export function TaskPage(props: TaskPageProps) {
  const { navigation, taskKey, action, offers, tellsFailures, onFailed } = props;
  const [code, setCode] = useState(0);
  const { show, tipModal } = useTaskOffer(navigation);
  const stage = stages[code];
  const { follow, stop } = useTasks({
    onEnd(result) {
      const ended = Number(result.code);
      setCode(ended);
      if (stages[ended] === 'failed') onFailed?.();
      if (!offers || !result.buttonAction) MessageTips.showTips(result.msg);
      else if (ended in stages) show(result);
    },
    onFailed: (failure) => {
      if (tellsFailures) tellFailure(failure);
    },
  });
  useEffect(() => {
    follow(taskKey);
    return stop;
  }, [follow, stop, taskKey]);

  if (!stage) return <View style={viewStyle.style.page} />;
  const { glyph, color, title, note } = looks[stage];
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.content}>
        <Icon iconCode={glyph} style={[styles.glyph, { color }]} />
        <Text style={styles.title}>
          {action}
          {title}
        </Text>
        {!!note && <Text style={styles.note}>{note}</Text>}
        {stage === 'failed' && (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={8}
            style={styles.contact}
            onPress={() => void pageTool.openServerPage(navigation)}
          >
            <Icon iconCode={glyphs.service} style={styles.contactGlyph} />
            <Text style={viewStyle.text.note}>联系阿澜</Text>
          </TouchableOpacity>
        )}
      </View>
      {stage === 'failed' && (
        <PublicPageBtn btnConfig={[{ text: '返回重试', click: () => goBack(navigation) }]} />
      )}
      {tipModal}
    </View>
  );
}

const { text, space, grey, radius } = viewStyle;

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', paddingTop: 100, paddingHorizontal: space.wide },
  glyph: { fontSize: 88, lineHeight: 96 },
  title: { ...text.figure, marginTop: space.wide, textAlign: 'center' },
  note: { ...text.note, marginTop: space.gap, textAlign: 'center' },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    height: 32,
    marginTop: space.edge,
    paddingHorizontal: space.edge,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: grey.frame,
  },
  contactGlyph: { fontSize: 16, color: viewStyle.font.color.c666 },
});
