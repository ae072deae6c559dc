import type { Sample } from './sample';

export const pickersSamples: Sample[] = [];
