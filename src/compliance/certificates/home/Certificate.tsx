/*
 * Shows the exam tabs, unless `customCertificateConfig` names another page; then the screen is
 * replaced by that page and draws nothing itself. The choice is made in the outer component, so
 * the loading and the header button of `Exams` don't run for a company with its own page. `Exams`
 * holds the catalogue and hands the same `Load` to the tabs for applying and practising. A placed
 * order turns to the records through the ref on the tab view.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WhiteTabBar } from '../../../kit/bars/WhiteTabBar';
import { TabView, type TabViewHandle } from '../../../kit/bars/TabView';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useHeaderButton } from '../../../kit/bars/useHeaderButton';
import { useLoad } from '../../../kit/loading/useLoad';
import { customCertificateConfig } from '../../../services/certificateConfig';
import {
  replaceScreen,
  type Navigation,
  type ScreenProps,
} from '../../../services/navigation/navigation';
import { queryCatalogue } from '../api';
import { shareExplanation } from '../sharePages';
import { ExamineApply } from './ExamineApply';
import { ExamineHelp } from './ExamineHelp';
import { ExamineRecord } from './ExamineRecord';
import { Practice } from './Practice';

/**
 * Zero-based place of 报名记录 in `pages` below. When the tabs are reordered it has to move along, or
 * a placed order turns to the wrong one.
 */
const RECORDS = 1;
const shareButton = { glyph: glyphs.headerShare, label: '分享' };

/** Exams for workers, or the page that a company has for them elsewhere: a host may open this one before it knows the company. */
export function Certificate({ navigation }: ScreenProps<'Certificate'>) {
  // Read once, at the first render, and kept: the effect below depends on it, and a new object at
  // each render would replace the screen again.
  const [outside] = useState(() => customCertificateConfig());
  useEffect(() => {
    if (outside) replaceScreen(navigation, outside.route, outside.param);
  }, [navigation, outside]);
  return outside ? null : <Exams navigation={navigation} />;
}

/** Ordered, followed and practised. */
function Exams({ navigation }: { navigation: Navigation }) {
  const catalogue = useLoad(queryCatalogue, [], { onlyAfterChange: true });
  const tabs = useRef<TabViewHandle>(null);

  useHeaderButton(
    navigation,
    shareButton,
    font.color.c333,
    () => void shareExplanation(navigation),
  );

  const pages = [
    {
      title: '考试报名',
      view: (
        <ExamineApply
          navigation={navigation}
          catalogue={catalogue}
          gotoRecordList={() => tabs.current?.goToPage(RECORDS)}
        />
      ),
    },
    { title: '报名记录', view: <ExamineRecord navigation={navigation} /> },
    { title: '练习题库', view: <Practice navigation={navigation} catalogue={catalogue} /> },
    { title: '帮助&样证', view: <ExamineHelp />, lazy: true },
  ];
  return (
    <TabView
      ref={tabs}
      pages={pages}
      renderTabBar={(bar) => <WhiteTabBar {...bar} tabActiveTextWeight="bold" style={styles.bar} />}
      style={viewStyle.style.page}
    />
  );
}

const { font } = viewStyle;

const styles = StyleSheet.create({ bar: { height: 48 } });
