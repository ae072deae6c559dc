/*
 * Offers the phone's `bundleId` under the package's name, both by default and by name.
 */
import { bundleId } from '../phone';

export default { getBundleId: bundleId };
export { bundleId as getBundleId };
