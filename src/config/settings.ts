/*
 * Passes the deployment's settings on unchanged; `settings.web.ts` is the browser's counterpart.
 */
import { deploymentSettings } from './deployment';

export const settings = deploymentSettings;
