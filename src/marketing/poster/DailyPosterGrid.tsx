import { usePages } from '../../kit/list/usePages';
import { queryPosters } from './api';
import { PosterGrid } from '../../shared/posters/PosterGrid';
import type { DailyPoster } from './records';

interface DailyPosterGridProps {
  /** Category; an empty one stands for all. */
  lab: string;
  itemClick: (poster: DailyPoster) => void;
}

export const DailyPosterGrid = ({ lab, itemClick }: DailyPosterGridProps) => (
  <PosterGrid
    pages={usePages({ pageSize: 12, lab }, queryPosters)}
    captionOf={({ name }) => name}
    itemClick={itemClick}
  />
);
