import { contractsWithWorkers } from '../../services/publicTool/shop';
import { myCompany } from '../../services/login/session';

/** With whom a contract is made. */
export const AddContractTypeEnum = { clue: 0, aunt: 1, none: -1 } as const;

/** Some companies contract with their workers, the others with customers. */
export const getContractType = () =>
  contractsWithWorkers(myCompany()) ? AddContractTypeEnum.aunt : AddContractTypeEnum.clue;
