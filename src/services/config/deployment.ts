import deployment from '../../../deployment/settings.json';

/**
 * Everything that differs from one deployment to the next: hosts, ids, keys
 * and company codes. `npm run bundle` takes another file through `SETTINGS`.
 * An empty setting means "none" and matches nothing.
 */
export type Settings = Omit<typeof deployment, 'workerContractCompanies'> & {
  workerContractCompanies: string[];
};

export const deploymentSettings: Settings = deployment;
