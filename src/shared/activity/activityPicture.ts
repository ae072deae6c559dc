/*
 * Builds the address of a PNG picture on the image host from its bare name.
 */
import { settings } from '../../config/settings';

export const activityPicture = (name: string) =>
  `${settings.hosts.image}/queloresource/appimage/${name}.png`;
