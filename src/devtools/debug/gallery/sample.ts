import type { ReactNode } from 'react';

/** One component of the gallery in one state. */
export interface Sample {
  title: string;
  /** Its state, or how it is used. */
  desc?: string;
  render: () => ReactNode;
}
