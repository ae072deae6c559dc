import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { isSame } from '../../services/values/isSame';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/sending/useSend';
import { queryServiceItems, updateProductState } from './api';
import type { ServiceItem } from './records';
import { ServiceRow } from './ServiceRow';

type Filters = Omit<Parameters<typeof queryServiceItems>[0], 'pageNum'>;

const filtersOf: Record<1 | 2, Filters> = {
  1: { showCateIdList: [1, 2], isPackage: 0, isSingleAttr: 1 },
  2: { showCateIdList: [2], isPackage: 1, isSingleAttr: 1 },
};

interface ViewServiceItProps {
  /** 1 single items, 2 packages. */
  type: 1 | 2;
  navigation: Navigation;
}

/** The items of one tab, each of which is sold while its switch is on. */
export function ViewServiceIt({ type, navigation }: ViewServiceItProps) {
  const filters = filtersOf[type];
  const pages = usePages({ pageSize: 20, ...filters }, queryServiceItems);
  const { send: toggle } = useSend({
    send: (item: ServiceItem) => updateProductState(item.id, Number(item.state) ? 0 : 1),
    loading: '修改中...',
    stays: true,
    next: (_, { id, state }) => {
      pages.change(id, { state: Number(state) ? 0 : 1 });
      queryServiceItems({ ...filters, pageNum: 0, pageSize: 1, id }).then(
        (page) => {
          const item = page?.dataList?.[0];
          if (item && isSame(item.id, id)) pages.change(id, item);
        },
        () => {},
      );
    },
  });
  return (
    <>
      <Notice />
      <PagedRows
        line
        pages={pages}
        header={<View style={styles.gap} />}
        renderItem={(item) => <ServiceRow item={item} onSwitch={toggle} />}
        onPressItem={({ id }) => pageTool.navigate(navigation, 'AddServiceItem', { id })}
      />
    </>
  );
}

/** Where the items show, until it is closed. */
function Notice() {
  const [isClosed, setClosed] = useState(false);
  if (isClosed) return null;
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>
        开通服务项目后即会显示在微网站、微官网、阿姨类型、合同类型等界面，微网站中仅展示家政长单类的项目。
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭提示"
        hitSlop={12}
        onPress={() => setClosed(true)}
      >
        <Icon iconCode={glyphs.close} style={styles.close} />
      </TouchableOpacity>
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  gap: { height: space.block },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  text: { ...text.note, flex: 1, color: font.color.hint },
  close: { fontSize: 16, color: font.color.hint },
});
