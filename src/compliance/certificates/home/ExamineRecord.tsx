/*
 * Lists exam orders page by page, narrowed by a state and by a text for name or phone. Both live
 * in `wanted`, which goes to `usePages` as part of the query and as the choice it belongs to. The
 * search bar and the chips in the drop-down panel each replace `wanted` as a whole, and the list
 * follows from that. Whether the panel is open is kept apart, so opening it leaves the query as it
 * was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '../../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../../kit/bars/whiteSearchBar';
import { PublicChooseBtn } from '../../../kit/buttons/PublicChooseBtn';
import { DropDownPanel } from '../../../kit/DropDownPanel';
import { Grid } from '../../../kit/Grid';
import { Icon } from '../../../look/Icon';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useBackKey } from '../../../kit/leaving/useBackKey';
import type { Navigation } from '../../../services/navigation/navigation';
import { queryExamOrders } from '../api';
import { STATE_COLOR_CONFIG, stateConfig } from '../orderStates';
import { ExamOrderCard } from './ExamOrderCard';

/**
 * Stands for no choice of state. It is handed to `usePages` like any other state, so it must
 * differ from those in `STATE_COLOR_CONFIG`.
 */
const ALL = -1;
/**
 * The chips of the panel, with 全部 first and the states in the order of their config.
 */
const choices = [{ state: ALL, text: '全部' }, ...STATE_COLOR_CONFIG];

/** The company's exam orders, by their state and students. */
export function ExamineRecord({ navigation }: { navigation: Navigation }) {
  // A change has to spread the old object, or the other condition is lost: choosing a state keeps
  // the search text, and the other way round.
  const [wanted, setWanted] = useState({ certOrderSate: ALL, certAuntNamePhoneLike: '' });
  const { certOrderSate, certAuntNamePhoneLike } = wanted;
  const [isOpen, setOpen] = useState(false);
  // While the panel is open, the back key closes it instead of leaving the screen.
  useBackKey(navigation, () => setOpen(false), isOpen);
  const pages = usePages({ pageSize: 20, ...wanted }, queryExamOrders, {
    quiet: true,
    choice: wanted,
  });

  // The filter shows the text of the chosen state, or 订单状态 when `stateConfig` has none. The panel
  // comes after the rows in the same view, and later siblings are drawn on top; the bar lies
  // outside that view, so its filter can close the panel again.
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
          style={styles.filter}
          onPress={() => setOpen(!isOpen)}
        >
          <Text style={text.body}>{stateConfig(certOrderSate).text || '订单状态'}</Text>
          <Icon iconCode={glyphs.triangleDown} style={styles.triangle} />
        </TouchableOpacity>
        <SearchBar
          {...whiteSearchBar}
          value={certAuntNamePhoneLike}
          placeholder="请输入阿姨姓名/手机号"
          // The hint stands whole on a narrow phone then.
          showSearchIcon={false}
          searchCallback={(text) => setWanted({ ...wanted, certAuntNamePhoneLike: text })}
          style={styles.search}
        />
      </View>
      <View style={styles.list}>
        <PagedRows
          pages={pages}
          renderItem={(order) => <ExamOrderCard order={order} navigation={navigation} />}
        />
        <DropDownPanel
          show={isOpen}
          maxHeight={PANEL}
          shade={background.black_0_6}
          contentStyle={styles.panel}
        >
          <Grid columns={4} gap={10}>
            {choices.map((choice) => (
              <PublicChooseBtn
                key={choice.state}
                title={choice.text}
                checked={choice.state === certOrderSate}
                click={() => {
                  // A choice also ends the choosing, even when it is the state already chosen.
                  setOpen(false);
                  setWanted({ ...wanted, certOrderSate: choice.state });
                }}
                style={styles.chip}
              />
            ))}
          </Grid>
        </DropDownPanel>
      </View>
    </View>
  );
}

const { text, space, height, font, background } = viewStyle;
/**
 * Used by the component above it, which works because rendering starts only after the module has
 * run to its end.
 */
const PANEL = 200;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: background.white },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    height: height.bar,
    paddingLeft: space.edge,
  },
  triangle: { fontSize: 12, color: font.color.c999 },
  search: { flex: 1 },
  list: { flex: 1 },
  panel: { padding: space.edge },
  chip: { height: height.chip },
});
