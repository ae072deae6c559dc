/*
 * Opens the share of the screens that falls to this file's name.
 */
import { openShare } from './openShare';

openShare(__filename);
