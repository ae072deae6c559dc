import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChooseRow } from '../../kit/form/rows';
import { Line } from '../../kit/Line';
import { viewStyle } from '../../look/viewStyle';
import type { ChosenService } from './records';
import { pricesOf, removePrice, setCount } from './chosenServices';
import { TCServerItemInput } from './TCServerItemInput';

interface PackageRightsProps {
  rights: ChosenService[];
  onChange: (rights: ChosenService[]) => void;
  /** Opens the choice of services. */
  onAdd: () => void;
}

/** What a package includes, with the number of units of each price. */
export function PackageRights({ rights, onChange, onAdd }: PackageRightsProps) {
  const rows = pricesOf(rights);
  return (
    <>
      <ChooseRow label="套餐权益" required placeholder="添加服务" onPress={onAdd} />
      {rows.length > 0 && (
        <View style={styles.box}>
          {rows.map(({ service, price }, index) => (
            <Fragment key={price.id ?? index}>
              {index > 0 && <Line />}
              <TCServerItemInput
                leftText={[service.name, price.attrContent].filter(Boolean).join(' | ')}
                rightText={service.unitName ?? undefined}
                keyboardType="number-pad"
                value={String(price.num ?? '')}
                onTextChange={(count) => onChange(setCount(rights, price, count))}
                reduce={() => onChange(removePrice(rights, price))}
              />
            </Fragment>
          ))}
        </View>
      )}
    </>
  );
}

const { space, radius, grey } = viewStyle;

const styles = StyleSheet.create({
  box: {
    marginHorizontal: space.edge,
    marginBottom: space.edge,
    paddingHorizontal: space.edge,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
});
