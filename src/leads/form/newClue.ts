import { StackActions } from '@react-navigation/native';
import { Platform } from 'react-native';
import { record } from '../../services/nativeAPI/record';
import { umeng } from '../../services/nativeAPI/umeng';
import { whenShown, type Navigation } from '../../services/navigation';
import type { ClueInfo } from '../../shared/lead/records';

/** Counts an entered lead, and how long the form was open for it. */
export function countNewClue(openedAt: number): void {
  if (Platform.OS === 'android') umeng.onEventWithMap('clueManageAdd', { action: 'save' });
  umeng.onEventWithMap('addClueTime', { duration: (Date.now() - openedAt) / 1000 });
  umeng.onEventWithMap('addClueSave', {});
}

/** Puts the workers who fit the lead in place of its form: the way back skips the form. */
export function showMatches(navigation: Navigation, clue: ClueInfo): void {
  whenShown(navigation, () => {
    record.log('打开页面-ClueManageAuntSelect');
    navigation.dispatch(StackActions.replace('ClueManageAuntSelect', { detail: { ...clue } }));
  });
}
