import { callHost } from '../services/host/hostCall';

interface RequestHeader {
  key: string;
  value: string;
}

export const link = {
  /** Opens an address in the host's own web container. */
  openLink: (
    remoteName: string,
    remoteUrl: string,
    openExitBtn?: boolean,
    headerParam: RequestHeader[] = [],
  ): Promise<any> =>
    callHost('util', 'openLink', { remoteUrl, remoteName, openExitBtn, headerParam }),
};
