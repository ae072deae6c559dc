/*
 * Loads the reminder tags when the using component mounts and keeps them in its state. A loading
 * notice goes up before the request; success takes it down and stores the tags, failure shows a
 * message and stores nothing.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRootState } from '../../app/config';
import { SegmentTabBar } from '../../kit/bars/SegmentTabBar';
import { TabView } from '../../kit/bars/TabView';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { Icon } from '../../kit/Icon';
import { TouchableOpacity } from '../../kit/primitives';
import { navBarToStatusBar } from '../../kit/theme/device';
import { viewStyle } from '../../kit/theme/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { AddRemindModal } from './AddRemindModal';
import { askReminderTags } from './askReminderTags';
import type { ReminderTag } from './records';
import { EXPIRED, PENDING, RemindList, type RemindListHandle } from './RemindList';

const ALL = '全部';
const CHIPS_IN_ROW = 4;
const PLUS = 59685;

function useTags(): ReminderTag[] {
  const [tags, setTags] = useState<ReminderTag[]>([]);
  // The empty dependency list ties the load to mounting. Without it, storing a new array would
  // render again and start another load.
  useEffect(() => {
    MessageTips.showLoading('加载中...');
    askReminderTags().then(
      (loaded) => {
        MessageTips.hideLoading();
        setTags(loaded);
      },
      () => MessageTips.showTips('请求失败'),
    );
  }, []);
  // Empty both before the answer and after a failure.
  return tags;
}
