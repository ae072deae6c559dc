/*
 * Builds the settings for the browser from those of the deployment: hosts, map key, WeChat ids and
 * two values of the workbench are replaced by samples, the rest stays. Each host becomes a path
 * named after its role, so `api` turns into `/hosts/api` under the page's origin.
 */
import { deploymentSettings as deployment, type Settings } from './deployment';

// The browser runs over the simulated back end, which serves every host from
// the page's own origin.
const hosts = Object.fromEntries(
  Object.keys(deployment.hosts).map((role) => [role, `${window.location.origin}/hosts/${role}`]),
) as Settings['hosts'];

/**
 * Later keys win, so the spreads must come first. `workbench` is spread again because a nested
 * object replaces the former one whole.
 */
export const settings: Settings = {
  ...deployment,
  hosts,
  mapApiKey: 'sample-map-key',
  workbench: {
    ...deployment.workbench,
    footerCompany: 'C1001',
    registrationNumber: '浙ICP备00000000号-1',
  },
  wechat: {
    ...deployment.wechat,
    app: { id: 'wx-sample-app' },
    productApp: { id: 'wx-sample-product' },
    workers: { appId: 'wx-sample-workers', userName: 'gh_sample_workers' },
    newWorkers: { appId: 'wx-sample-new-workers', userName: 'gh_sample_new_workers' },
    customers: { appId: 'wx-sample-customers', userName: 'gh_sample_customers' },
    resume: { appId: 'wx-sample-resume', userName: 'gh_sample_resume' },
    training: { appId: 'wx-sample-training', userName: 'gh_sample_training' },
    mergedOrders: { appId: 'wx-sample-orders', userName: 'gh_sample_orders' },
    interviews: { userName: 'gh_sample_interviews' },
    microsite: { appId: 'wx-sample-microsite', userName: 'gh_sample_microsite' },
  },
};
