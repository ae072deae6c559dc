import type { Navigation } from '../../services/navigation/navigation';
import type { ElecContract } from '../records';
import { ContractTerms } from './ContractTerms';
import { ElecContracts } from './ElecContracts';
import { PaperPhotos } from './PaperPhotos';
import type { ContractRecord } from '../../shared/contract/records';

interface ContractSignTabProps {
  detail: ContractRecord;
  /** An `AddContractTypeEnum`. */
  addType: number;
  navigation: Navigation;
  /** Begins a new electronic contract. */
  singleRemoteContract: () => void;
  viewEcContract: (entry: ElecContract) => void;
  modifyContract: () => void;
  /** The page must not scroll while the user puts photos in order. */
  onDragging?: (isDragging: boolean) => void;
}

/** How a contract was signed, on phones and on paper, and what it says. */
export function ContractSignTab({
  detail,
  addType,
  navigation,
  singleRemoteContract,
  viewEcContract,
  modifyContract,
  onDragging,
}: ContractSignTabProps) {
  return (
    <>
      <ElecContracts detail={detail} onAdd={singleRemoteContract} onOpen={viewEcContract} />
      <PaperPhotos detail={detail} navigation={navigation} onDragging={onDragging} />
      <ContractTerms detail={detail} addType={addType} onModify={modifyContract} />
    </>
  );
}
