/*
 * Lists links to whole example pages. It navigates through the shared navigationRef, so the
 * gallery can show it inside a tab without handing down a navigation property.
 */
import { View } from 'react-native';
import { SingleChooseText } from '../../../published/form/SingleChooseText';
import { viewStyle } from '../../../look/viewStyle';
import { navigationRef } from '../../../services/navigation/navigationRef';
import { pageTool } from '../../../services/publicTool/pageTool';

/**
 * The second entry is both the route to open and the React key, so a route can appear only once.
 */
const pages = [
  ['多Tab页签示例页面', 'MulitTabPageDemo'],
  ['列表页面-普通', 'ListPageNormal'],
  ['列表页面-DefaultList', 'ListPageDefaultList'],
  ['简单列表页面-DefaultList', 'SimpleListPageDefaultList'],
  ['列表页面-固定头部', 'ListPageFiexdHeader'],
] as const;

/** The ways to whole pages that show a pattern. */
export const SamplePages = () => (
  <View>
    {pages.map(([title, route]) => (
      <SingleChooseText
        key={route}
        labelText={title}
        style={viewStyle.style.borderBottom}
        rightCallBack={() => pageTool.navigate(navigationRef, route)}
      />
    ))}
  </View>
);
