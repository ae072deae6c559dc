/*
 * Turns sharing into something visible in the simulator. `shares` takes `platform` out of the
 * arguments and hands on the rest as what is shared, whereas `shareSP` names WEIXIN itself and
 * hands on its whole argument.
 */
import type { HostModule } from '../hostModule';
import { showHostShareSheet } from '../hostShareSheet';
import { showNotice } from '../notice';
import { showShared, type Shared } from '../shareNotice';

const shares = { run: ({ platform, ...shared }: Shared) => showShared(platform, shared) };

/** Operations of the host's `extra` that share. */
export const sharing = {
  share: shares,
  shareImage: shares,
  shareText: shares,
  shareSP: { run: (card: Shared) => showShared('WEIXIN', card) },
  openWXMiniProgram: { run: ({ path }: Shared) => showNotice(`打开微信小程序：${path}`) },
  showSharePopup: { on: 'android', run: showHostShareSheet },
} satisfies Partial<HostModule<'extra'>>;
