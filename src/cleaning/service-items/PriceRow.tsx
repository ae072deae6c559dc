import { StyleSheet } from 'react-native';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { SumRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { useListSheet } from '../../kit/sheets/useListSheet';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Load } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import type { queryUnitList } from './api';

interface PriceRowProps {
  price: string;
  onType: (price: string) => void;
  units: Load<Awaited<ReturnType<typeof queryUnitList>>>;
  unitId?: Id | null;
  onChooseUnit: (unitId: Id) => void;
}

/** The price of a service, and the unit that it is for. */
export function PriceRow({ price, onType, units, unitId, onChooseUnit }: PriceRowProps) {
  const sheet = useListSheet(units);
  const chosen = units.value?.filter(({ value }) => isSame(value, unitId)) ?? [];
  return (
    <>
      <SumRow
        label="上门价格"
        required
        maxLength={8}
        value={price}
        onChange={onType}
        unit="元"
        right={
          <>
            <Text style={styles.line}> |</Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="单位"
              hitSlop={{ top: 16, bottom: 16, right: 12 }}
              style={styles.unit}
              onPress={sheet.open}
            >
              <Text style={text.body}>
                {sheet.isAwaited ? '加载中...' : (chosen[0]?.text ?? '单位')}
              </Text>
              <Icon iconCode={glyphs.triangleDown} style={styles.arrow} />
            </TouchableOpacity>
          </>
        }
      />
      <SelectBoxGrid
        title="单位"
        visible={sheet.isOpen}
        emptyText={units.state === 'failed' ? '单位加载失败，请稍后重试' : undefined}
        dataSource={units.value}
        value={chosen}
        onSelect={([unit]) => {
          sheet.close();
          if (unit) onChooseUnit(unit.value);
        }}
        onCancel={sheet.close}
      />
    </>
  );
}

const { text, grey, font } = viewStyle;

const styles = StyleSheet.create({
  line: { ...text.body, color: grey.hint },
  unit: { flexDirection: 'row', alignItems: 'center', marginLeft: 8 },
  arrow: { marginLeft: 2, fontSize: 12, color: font.color.c666 },
});
