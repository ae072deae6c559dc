import { memo } from 'react';
import { withoutEmpty } from '../../services/values/withoutEmpty';
import { MediaTiles } from './MediaTiles';
import { ResumeSection } from './ResumeSection';

interface MediaSectionProps {
  title: string;
  photos?: string[] | null;
  videos?: string[] | null;
  fits?: boolean;
  onShowImages: (urls: string[], index: number) => void;
}

/** The worker's photos and videos; without any there is no section. */
export const MediaSection = memo(function MediaSection({
  title,
  photos,
  videos,
  ...tiles
}: MediaSectionProps) {
  const shownPhotos = withoutEmpty(photos);
  const shownVideos = withoutEmpty(videos);
  const count = shownPhotos.length + shownVideos.length;
  if (count === 0) return null;
  return (
    <ResumeSection title={`${title}(${count})`}>
      <MediaTiles title={title} photos={shownPhotos} videos={shownVideos} {...tiles} />
    </ResumeSection>
  );
});
