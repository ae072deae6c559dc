import type { GatedRow } from './routeGroup';
import { ofLogin } from '../login/session';

/** Rows of the settings where the back end wants something mended by the user: they open for him, whatever his menu has. */
export const sentTo = ofLogin(() => new Set<GatedRow>());
