import { matches, toggled, type Choice } from '../../kit/form/items/choice';
import { SelectBoxSheet } from '../../kit/form/items/SelectBoxSheet';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { useRetryAtOpening } from '../../kit/loading/useRetryAtOpening';
import { useLoad } from '../../kit/loading/useLoad';
import { queryServiceProducts } from '../service-items/api';
import type { ServiceProduct } from '../service-items/records';

interface ServiceProductFilterProps {
  visiable: boolean;
  /** Those that narrow the schedule now. */
  selectProList: readonly ServiceProduct[];
  onClose: () => void;
  onSelectPro: (products: ServiceProduct[]) => void;
}

const asChoice = ({ id, name }: ServiceProduct): Choice => ({ text: name, value: id });

/** Narrows the schedule by kinds of work. Chips that were not applied stay for the next time. */
export function ServiceProductFilter(props: ServiceProductFilterProps) {
  const { visiable, selectProList, onClose, onSelectPro } = props;
  const kinds = useLoad(queryServiceProducts);
  useRetryAtOpening(visiable, kinds);
  const [chosen, setChosen] = useFollowedState(selectProList, () => selectProList.map(asChoice));
  const products = kinds.value?.dataList ?? [];
  const isChosen = (choice: Choice) => chosen.some((entry) => matches(entry, choice));

  return (
    <SelectBoxSheet
      visible={visiable}
      title="服务商品"
      columns={3}
      dataSource={products.map(asChoice)}
      chosen={chosen}
      onPress={(choice) => setChosen((held) => toggled(held, choice, isChosen(choice)))}
      onConfirm={() => onSelectPro(products.filter((product) => isChosen(asChoice(product))))}
      onCancel={onClose}
    />
  );
}
