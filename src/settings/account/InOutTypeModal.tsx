import { useLoad } from '../../kit/loading/useLoad';
import { useRetryAtOpening } from '../../kit/loading/useRetryAtOpening';
import { queryEntryTypes } from './api';
import { ChipSheet } from './ChipSheet';
import { ALL } from './ledgerFilter';

interface InOutTypeModalProps {
  visible: boolean;
  close: () => void;
  inoutType: string;
  /** 0 both, 1 income, 2 expense. */
  inoutTypeNum: number;
  finishCallback: (text: string) => void;
}

/** Chooses among the types that entries of a direction have. */
export function InOutTypeModal({
  visible,
  close,
  inoutType,
  inoutTypeNum,
  finishCallback,
}: InOutTypeModalProps) {
  const types = useLoad(queryEntryTypes, [inoutTypeNum], { quiet: true, onlyAfterChange: true });
  useRetryAtOpening(visible, types);
  return (
    <ChipSheet
      visible={visible}
      chips={[ALL, ...(types.value ?? [])]}
      value={inoutType}
      onChoose={(type) => finishCallback(String(type))}
      close={close}
    />
  );
}
