import { useEffect } from 'react';
import { Card, CardTitle } from '../../kit/Card';
import { photoEntry, SortablePhotoGrid } from '../../kit/form/SortablePhotoGrid';
import { useAtReturn } from '../../kit/loading/useAtReturn';
import { useLatest } from '../../kit/useLatest';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { SectionLink } from './SectionLink';
import { isUnstored } from './updateEnclosure';
import { useStoredPhotos } from './useStoredPhotos';
import type { ContractRecord } from '../../shared/contract/records';

interface PaperPhotosProps {
  detail: ContractRecord;
  navigation: Navigation;
  onDragging?: (isDragging: boolean) => void;
}

/** The first photos of the contract that was signed on paper. */
export function PaperPhotos({ detail, navigation, onDragging }: PaperPhotosProps) {
  const { grid, finishUp, deletePic } = useStoredPhotos(detail.id);
  const stored = detail.enclosureList?.map(photoEntry);
  // The grid takes another list by itself, but none that is empty or that the user has changed since.
  const reset = useLatest(() => stored && grid.current?.changePhotos(stored));
  useEffect(() => void reset(), [detail, reset]);
  // A contract that comes again as it was tells nothing of photos that could not be stored.
  useAtReturn(() => isUnstored(detail.id) && grid.current?.changePhotos(stored ?? []));
  const showAll = () =>
    pageTool.navigate(navigation, 'PaperContactView', {
      imageList: grid.current?.photos ?? [],
      id: detail.id,
      callBack: (photos) => grid.current?.changePhotos(photos),
    });
  return (
    <Card>
      <CardTitle text="上传纸质合同图片">
        <SectionLink text="查看全部" onPress={showAll} />
      </CardTitle>
      <SortablePhotoGrid
        ref={grid}
        title="纸质合同图片"
        onlyFour
        imageList={stored}
        finishUp={finishUp}
        deletePic={deletePic}
        onDragging={onDragging}
      />
    </Card>
  );
}
