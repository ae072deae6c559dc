import { viewStyle } from '../../look/viewStyle';
import type { AuntRecord } from './records';

/** The worker's head photo, or the picture that stands for a man or a woman without one. */
export const avatarOf = (aunt?: Pick<AuntRecord, 'auntHeadPhoto' | 'identity'>): string =>
  aunt?.auntHeadPhoto || viewStyle.getAuntAvatar(aunt?.identity?.sex);
