import type { ReactNode } from 'react';

/** One component of the gallery in one state. */
export interface Sample {
  title: string;
  render: () => ReactNode;
}
