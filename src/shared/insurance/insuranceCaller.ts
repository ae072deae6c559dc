import { Platform } from 'react-native';

/** How the insurer's requests name who asks. */
export const insuranceCaller = () => ({ platform: 'lq', systemSource: Platform.OS });
