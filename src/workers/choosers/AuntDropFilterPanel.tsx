/*
 * Shows a grid of either service types or job states, with 全部 in front, and turns a tap into a
 * change to the list's query. The tap is kept in local state for the mark and also goes to the
 * owner, who does the querying. The mark comes from that local state alone, so a query changed
 * elsewhere does not move it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DropDownPanel } from '../../kit/DropDownPanel';
import { Grid } from '../../kit/Grid';
import { Text, TouchableOpacity } from '../../look/primitives';
import { navBarToStatusBar } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { AuntOptionData } from '../AuntOptionData';
import type { Option } from '../../shared/worker/filterRecords';

/** What a tapped option changes in the list's query. */
export type AuntDropFilterChange = { jobIntensionsList: string[] } | { jobStatus: string };

export interface AuntDropFilterPanelProps {
  show: boolean;
  /** 0 service types, else job states. */
  showType: number;
  /** The service types. */
  cateList: readonly Option[];
  /**
   * Called on a tap, also on the option already marked. The change carries one field, so the owner
   * has to keep the other one itself.
   */
  onSelectChange: (change: AuntDropFilterChange) => void;
  onCancel: () => void;
}

const ALL: Option = { text: '全部', value: '全部' };

/** Below the bars of the workers tab: its header, the counts and the selectors. */
export const PANEL_TOP = 150;

/**
 * Leaving a field unrestricted is told by an empty value, not by the word 全部. For types, 月嫂 gives
 * ['月嫂'] and 全部 gives []; for states, 休假 gives '休假' and 全部 gives ''.
 */
function changeOf(isType: boolean, text: string): AuntDropFilterChange {
  const isAll = text === ALL.text;
  return isType ? { jobIntensionsList: isAll ? [] : [text] } : { jobStatus: isAll ? '' : text };
}

/** Drops down over a worker list to narrow it. Its owner keeps it while hidden: it remembers the taps. */
export function AuntDropFilterPanel({
  show,
  showType,
  cateList,
  onSelectChange,
  onCancel,
}: AuntDropFilterPanelProps) {
  // Both start undefined, so nothing is marked before the first tap, not even 全部. The tapped text
  // is held, not the option's value, and texts must therefore differ within a list.
  const [tapped, setTapped] = useState<{ type?: string; state?: string }>({});
  const isType = showType === 0;
  const marked = isType ? tapped.type : tapped.state;

  return (
    <DropDownPanel show={show} style={styles.panel} contentStyle={styles.grid} onCancel={onCancel}>
      <Grid columns={4} gap={GAP}>
        {[ALL, ...(isType ? cateList : AuntOptionData.jobStatusList)].map(({ text, value }) => (
          <TouchableOpacity
            key={value}
            accessibilityRole="button"
            accessibilityState={{ selected: text === marked }}
            style={[styles.cell, text === marked && viewStyle.style.selectState]}
            onPress={() => {
              // The spread keeps the tap of the other list, which is marked again when showType
              // switches back.
              setTapped((held) => ({ ...held, [isType ? 'type' : 'state']: text }));
              onSelectChange(changeOf(isType, text));
            }}
          >
            <Text numberOfLines={2} style={[styles.text, text === marked && styles.markedText]}>
              {text}
            </Text>
          </TouchableOpacity>
        ))}
      </Grid>
    </DropDownPanel>
  );
}

const { text, space, radius, grey, font } = viewStyle;
const GAP = 10;

/**
 * Created once as the module loads, so navBarToStatusBar() is read then and not at each render.
 */
const styles = StyleSheet.create({
  panel: { top: PANEL_TOP + navBarToStatusBar() },
  grid: { paddingVertical: GAP, paddingHorizontal: space.edge },
  cell: {
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  text: { ...text.note, lineHeight: 16, textAlign: 'center', color: font.color.c333 },
  markedText: { color: font.color.main },
});
