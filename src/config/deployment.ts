import deployment from '../../deployment/settings.json';

/**
 * Everything that differs from one deployment to the next: hosts, ids, keys
 * and company codes. `npm run bundle` takes another file through `SETTINGS`.
 * An empty setting means "none" and matches nothing.
 */
export type Settings = Omit<
  typeof deployment,
  'workerContractCompanies' | 'appointedInsuranceCompanies'
> & {
  workerContractCompanies: string[];
  /** Companies that buy the plans chosen for them. */
  appointedInsuranceCompanies: string[];
};

export const deploymentSettings: Settings = deployment;
