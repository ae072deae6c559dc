import type { ComponentType } from 'react';
import type { Navigation } from '../../services/navigation';
import type { ElecContractConfig } from './records';

export interface ContractSealCardProps {
  shopConfigData?: ElecContractConfig | null;
  /** A `ContractSetupSignTypeEnum`. */
  signType: number;
  /** A `ContractSetupOrganizationTypeEnum`. */
  organizationType: number;
  companyName: string;
  navigation: Navigation;
  /** A screen opened from here has changed the settings. */
  callback: () => void;
}

/** The seal of the way of signing. */
export const ContractSealCard: ComponentType<ContractSealCardProps> = () => null;
