/*
 * Shows the wanted services and opens a sheet to choose up to three. The sheet lists the lead's
 * own services that are no longer offered, followed by those on offer. A choice is turned from
 * options back into services before `onChoose` gets it.
 */
import { ChooseRow } from '../../kit/form/rows';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { useListSheet } from '../../kit/sheets/useListSheet';
import type { Load } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
import { joined } from '../../services/values/joined';
import { NO_SERVICES } from '../../shared/lead/clueTexts';
import type { ServiceProduct } from '../../shared/lead/records';

interface DemandRowProps {
  /** The services on offer. */
  offered: Load<ServiceProduct[]>;
  /** Those that the lead came with: they may be wanted though nobody offers them any more. */
  own: ServiceProduct[];
  chosen: ServiceProduct[];
  onChoose: (chosen: ServiceProduct[]) => void;
}

/**
 * The grid works with texts, so a numeric id such as 7 becomes "7" here.
 */
const optionOf = ({ id, name }: ServiceProduct) => ({ text: name ?? '', value: String(id) });

/** The services that the customer wants. */
export function DemandRow({ offered, own, chosen, onChoose }: DemandRowProps) {
  const sheet = useListSheet(offered);
  const list = offered.value ?? [];
  // Leaves out what is also on offer, as it would otherwise be listed twice.
  const further = own.filter(({ id }) => !list.some((product) => isSame(product.id, id)));
  const products = [...further, ...list];

  // The row shows at most 15 characters of the joined names; the choice itself isn't shortened.
  return (
    <>
      <ChooseRow
        label="需求"
        required
        value={joined(
          chosen.map(({ name }) => name),
          ',',
        ).slice(0, 15)}
        placeholder={sheet.isAwaited ? '加载中...' : '请选择需求'}
        onPress={sheet.open}
      />
      <SelectBoxGrid
        type="multiple"
        title="请选择需求"
        visible={sheet.isOpen}
        selectLimitSize={3}
        dataSource={products.map(optionOf)}
        value={chosen.map(optionOf)}
        emptyText={offered.value ? NO_SERVICES : offered.failure?.message}
        onSelect={(options) => {
          // A service the lead came with returns as its full record. Another one consists only of
          // the option's id, now a text, and its name, which is why ids are compared with
          // `isSame`.
          sheet.close();
          onChoose(
            options.map(
              ({ text, value }) =>
                own.find(({ id }) => isSame(id, value)) ?? { id: value, name: text },
            ),
          );
        }}
        onCancel={sheet.close}
      />
    </>
  );
}
