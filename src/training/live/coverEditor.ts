import { viewStyle } from '../../look/viewStyle';
import { hostHasPage, type PosterConfig } from '../../services/nativeAPI/hostPages';
import { hostVersions } from '../../services/nativeAPI/hostVersions';
import { appTool } from '../../services/publicTool/appTool';
import { tellFailure } from '../../services/feedback/tellFailure';

/** Whether the host can put covers together and upload them. */
export const hostEditsCovers = (): boolean => hostHasPage(hostVersions.PosterEdit.cover);

/** What the host's editor is told about every cover. */
export const hostCoverEditor: PosterConfig = {
  pageTitle: '编辑封面',
  needUserInfo: false,
  clipBgPercent: 0,
  headEditBg: viewStyle.background.white,
  needOneselfHandlerShare: true,
  needShare: false,
  needUploadImage: true,
  clipWidth: 480,
  clipHeight: 270,
  rightBtnName: '确定',
};

/** Has the host edit a cover; whoever leaves its editor keeps the old one. */
export function editCoverInHost(
  fields: Pick<PosterConfig, 'imageUrl' | 'startIndex' | 'needGallerySelectImage'>,
  onEdited: (address: string) => void,
): void {
  appTool
    .posterEdit({ ...hostCoverEditor, ...fields })
    .then((address) => address && onEdited(address), tellFailure);
}

/** The same in the module's own editor, a screen. */
export const ownCoverEditor = {
  title: '编辑封面',
  rightBtnName: '确定',
  needOneselfHandlerShare: true,
  needUserInfo: false,
  useImageWH: true,
};
