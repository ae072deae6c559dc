import { phone } from '../phone';

export const PERMISSIONS = {
  IOS: { CALENDARS: 'calendars' },
  ANDROID: { ACCESS_FINE_LOCATION: 'location' },
};

const answers: Record<string, string> = { denied: 'blocked', restricted: 'unavailable' };

/** The user grants what is asked for, unless a test says otherwise. */
export const request = async (permission: string) =>
  answers[phone.answers[`${permission.replace(/s$/, '')}.access`] as string] ?? 'granted';
