import { DeviceEventEmitter, NativeEventEmitter } from 'react-native';
import { guarded, hostModule } from './hostCall';
import type { HostModules } from './hostModules';

/** What hosts tell unasked, by the names of their events. */
export interface HostEvents {
  /** Android: a page that the user asked for at the host. Further fields are parameters of the page. */
  openPage: { name: string; needResetRoot?: boolean | null; [field: string]: unknown };

  /** iOS: a pushed message that the user has tapped, as JSON of {linkPage, param}. */
  iOSPushNotification: string;

  /** What is heard by `AIApi.startSpeechRecognition`: all of it since the start, and `end` once the host has stopped listening by itself. */
  speechRecognition: {
    errMsg?: string;
    resultText?: string | null;
    /** False while the user still speaks. Some hosts only tell the end. */
    end?: boolean;
  };

  /** Android: a choice in `CustomPopTabView`. The event names no bar. */
  onPopTabSet: { groupIndex?: number; text?: string; value?: unknown };
  /** Android: it cannot start. */
  onPopTabSetInitError: void;

  /** Android: the place that `CustomMapView` has found, in GCJ-02. */
  location: { longitude: number; latitude: number };
  /** Android: it cannot start. */
  initError: void;
}

/** Modules that tell something only while somebody listens to them. */
const tellers: Partial<Record<keyof HostEvents, keyof HostModules>> = {
  iOSPushNotification: 'VeltoNotification',
  speechRecognition: 'AIApi',
};

/** Hears of an event until the function that it gives is called. A host without the event's module tells nothing. */
export function onHostEvent<Name extends keyof HostEvents>(
  name: Name,
  listener: (told: HostEvents[Name]) => void,
): () => void {
  const teller = tellers[name];
  const module = teller && hostModule(teller);
  if (teller && !module) return () => {};
  const emitter = module ? new NativeEventEmitter(module as never) : DeviceEventEmitter;
  const subscription = guarded(`${teller}.addListener`, () => emitter.addListener(name, listener));
  return () => guarded(`${teller}.removeListeners`, () => subscription?.remove());
}
