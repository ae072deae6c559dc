/*
 * Shows three tabs, holding a plain text, a function component with a ref and a class component.
 * The button above the tabs reaches into the second one: its ref is filled by RefPage with a
 * handle whose callback shows a toast.
 */
import { Component, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicButton } from '../../kit/buttons/PublicButton';
import { TabView } from '../../kit/bars/TabView';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';

interface RefPageHandle {
  callback: () => void;
}

function RefPage({ ref }: { ref: Ref<RefPageHandle> }) {
  // Without a list of dependencies the handle is made anew at each render, so it cannot hold
  // outdated values.
  useImperativeHandle(ref, () => ({ callback: () => MessageTips.showTips('callback') }));
  return <Text>demo-ref组件页面</Text>;
}

class ClassPage extends Component {
  render() {
    return <Text>demo-class组件页面</Text>;
  }
}

/** Pages under tabs, of which one can be called from outside. */
export function MulitTabPageDemo() {
  // Null as long as RefPage is not mounted; the button's optional call then does nothing.
  const page = useRef<RefPageHandle>(null);
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.row}>
        <PublicButton value="测试Ref调用" onPress={() => page.current?.callback()} />
      </View>
      <TabView
        pages={[
          { title: '组件', view: <Text>demo组件页面</Text> },
          { title: 'ref组件', view: <RefPage ref={page} /> },
          { title: 'class组件', view: <ClassPage /> },
        ]}
        renderTabBar={(bar) => <WhiteTabBar {...bar} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', padding: 8 } });
