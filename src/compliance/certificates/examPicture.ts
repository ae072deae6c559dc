import { settings } from '../../config/settings';

/** A picture of the exams in the app's picture store. */
export const examPicture = (name: string) =>
  `${settings.hosts.objectStore}/queloresource/appimage/examine_${name}.png`;
