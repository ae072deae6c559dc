import { createContext } from 'react';

/** A picture in a view that is itself taken as one. */
export interface PictureWithin {
  uri: string;
  state: 'loading' | 'there' | 'missing';
  /** Loads it once more. */
  reload: () => void;
}

/** The pictures that stand in a view, which waits for them before it is taken. */
export interface PicturesWithin {
  all: Set<PictureWithin>;
  /** Told of each that comes, goes, loads or fails. */
  onChange: () => void;
}

export const PicturesWithinContext = createContext<PicturesWithin | null>(null);
