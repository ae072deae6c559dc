import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ChooseRow } from '../../kit/form/ChooseRow';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import type { Load } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import { joined } from '../../services/joined';
import type { ServiceProduct } from '../records';

interface DemandRowProps {
  /** The services on offer. */
  offered: Load<ServiceProduct[]>;
  /** Those that the lead came with: they may be wanted though nobody offers them any more. */
  own: ServiceProduct[];
  chosen: ServiceProduct[];
  onChoose: (chosen: ServiceProduct[]) => void;
}

const optionOf = ({ id, name }: ServiceProduct) => ({ text: name ?? '', value: String(id) });

/** The services that the customer wants. */
export function DemandRow({ offered, own, chosen, onChoose }: DemandRowProps) {
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  // A late list must not open over another screen.
  useFocusEffect(useCallback(() => close, [close]));
  const list = offered.value ?? [];
  const further = own.filter(({ id }) => !list.some((product) => isSame(product.id, id)));
  const products = [...further, ...list];

  return (
    <>
      <ChooseRow
        label="需求"
        required
        value={joined(
          chosen.map(({ name }) => name),
          ',',
        ).slice(0, 15)}
        placeholder={isOpen && offered.state === 'loading' ? '加载中...' : '请选择需求'}
        onPress={() => {
          if (offered.state === 'failed') offered.load();
          setOpen(true);
        }}
      />
      <SelectBoxGrid
        type="multiple"
        title="请选择需求"
        // Opens as soon as there is something to choose.
        visible={isOpen && offered.state === 'ready'}
        selectLimitSize={3}
        dataSource={products.map(optionOf)}
        value={chosen.map(optionOf)}
        onSelect={(options) => {
          close();
          onChoose(
            options.map(
              ({ text, value }) =>
                own.find(({ id }) => isSame(id, value)) ?? { id: value, name: text },
            ),
          );
        }}
        onCancel={close}
      />
    </>
  );
}
