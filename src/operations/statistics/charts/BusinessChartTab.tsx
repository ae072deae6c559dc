import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useBackKey } from '../../../kit/leaving/useBackKey';
import type { Load } from '../../../kit/loading/useLoad';
import { useRetryAtOpening } from '../../../kit/loading/useRetryAtOpening';
import type { Navigation } from '../../../services/navigation/navigation';
import type { EmployeeRecord } from '../../../services/staff';
import type { ChartFilter } from '../api';
import type { Product } from '../records';
import { AuntFigures } from './AuntFigures';
import { ChartFigures } from './ChartFigures';
import type { ChartKind } from './chartStates';
import { StatisticsFilterPanel } from './StatisticsFilterPanel';

interface BusinessChartTabProps {
  kind: ChartKind;
  /** To choose from. */
  staff: Load<EmployeeRecord[]>;
  products: Load<Product[]>;
  navigation: Navigation;
}

/** Each of them, and the fields that show that it was used. */
const buttons: [string, (keyof ChartFilter)[]][] = [
  ['日期', ['addTimeRange']],
  ['人员', ['addUserId']],
  ['类型', ['productId', 'jobIntensionsList']],
];

/** Figures of one kind under their filters. */
export function BusinessChartTab({ kind, staff, products, navigation }: BusinessChartTabProps) {
  const [filter, setFilter] = useState<ChartFilter>({});
  const [open, setOpen] = useState<number>();
  const close = () => setOpen(undefined);
  useBackKey(navigation, close, open !== undefined);
  useRetryAtOpening(open === 1, staff);
  useRetryAtOpening(open === 2, products);

  function narrow({ productId, jobIntensionsList, ...choice }: ChartFilter) {
    close();
    const isType = productId !== undefined;
    // Workers are told apart by the names of their services, the others by an id.
    const type = isType && (kind === 0 ? { jobIntensionsList } : { productId });
    setFilter({ ...filter, ...choice, ...type });
  }

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.bar}>
        {buttons.map(([title, fields], index) => {
          const isUsed = fields.some((field) => filter[field] !== undefined);
          const color = isUsed ? colours.chartBlue : font.color.c333;
          return (
            <TouchableOpacity
              key={title}
              accessibilityRole="button"
              accessibilityState={{ selected: isUsed }}
              style={styles.button}
              onPress={() => setOpen(index)}
            >
              <Text style={[text.body, { color }]}>{title}</Text>
              <Icon
                iconCode={open === index ? glyphs.triangleUp : glyphs.triangleDown}
                style={[styles.glyph, { color }]}
              />
            </TouchableOpacity>
          );
        })}
      </View>
      {kind === 0 ? (
        <AuntFigures filter={filter} navigation={navigation} />
      ) : (
        <ChartFigures kind={kind} filter={filter} />
      )}
      <StatisticsFilterPanel
        show={open !== undefined}
        showType={open ?? 0}
        staffList={staff.value ?? []}
        cateList={products.value ?? []}
        onSelectChange={narrow}
        onCancel={close}
      />
    </View>
  );
}

const { text, space, font, colours, background } = viewStyle;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 40, backgroundColor: background.white },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.line,
  },
  glyph: { fontSize: 10 },
});
