/*
 * Shows a popup menu opened from a row, and two search bars that feed one piece of text. The menu
 * is built anew each time openMenu runs, and a tapped entry shows its own words as a tip. The
 * search bars share their look and the take handler, so state flows from either bar into Searches
 * and back into the first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '../../../kit/bars/SearchBar';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { goBack } from '../../../services/navigation/navigation';
import { navigationRef } from '../../../services/navigation/navigationRef';
import { componentTool } from '../../../kit/menus/componentTool';
import { opener } from './openers';
import type { Sample } from './sample';

/** Two fields for one text; the second as it stands at the top of a page. */
function Searches() {
  // Only the first bar is given this value. What is typed in the second reaches the first through
  // textChangeCallback, while the second is never set from here.
  const [text, setText] = useState('');
  const take = (typed?: string) => setText(typed ?? '');
  // Built inside the component because styles is a const initialised further down; reading it at
  // module level here would fail on load.
  const look = {
    searchBarStyle: styles.field,
    valueStyle: styles.dark,
    rightTextStyle: styles.dark,
    searchPlaceholderColor: viewStyle.font.color.c999,
  };
  return (
    <View>
      <SearchBar {...look} value={text} placeholder="搜索" searchCallback={take} />
      <SearchBar
        {...look}
        placeholder="请输入关键字"
        autoFocus
        leftIcon={glyphs.back}
        leftIconStyle={styles.back}
        leftButtonCallBack={() => goBack(navigationRef)}
        searchCallback={take}
        textChangeCallback={take}
        style={viewStyle.style.borderBottom}
      />
    </View>
  );
}

/**
 * Index 0 is falsy, so 测试1 gets the undefined colour override and the other two get red.
 */
const openMenu = () =>
  componentTool.showSelectMenu({
    offsetX: 0,
    offsetY: 40,
    menuItems: ['测试1', '测试2', '测试3'].map((text, index) => ({
      text,
      icon: glyphs.test,
      iconColor: index ? undefined : viewStyle.font.color.red,
      textColor: viewStyle.font.color.white,
      onClick: () => MessageTips.showTips(text),
    })),
  });

export const menusSamples: Sample[] = [
  { title: '弹框菜单', render: () => opener('页面弹框菜单', openMenu) },
  {
    title: 'SearchBar [搜索栏]',
    desc: '普通、页面顶部：两个搜索栏，一段文字',
    render: () => <Searches />,
  },
];

const styles = StyleSheet.create({
  field: { height: 32, borderRadius: 16, backgroundColor: viewStyle.background.F5F5F5 },
  dark: { color: viewStyle.font.color.c333 },
  back: { fontSize: 20, color: viewStyle.font.color.c333 },
});
