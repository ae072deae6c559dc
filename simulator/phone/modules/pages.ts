import type { NativePages } from '../../../src/services/nativeAPI/hostPages';
import { editOwnPicture, signByHand } from './choosing';

type Page<Name extends keyof NativePages> = (
  given: Parameters<NativePages[Name]>[0],
) => ReturnType<NativePages[Name]> | Promise<ReturnType<NativePages[Name]>>;

/** An article of the sample user's own, in place of one that is written anew. */
const WRITTEN = 880005;

/** What the host's own pages hand back: whoever edits there hands on the first picture, or a text with a new line. */
export const pages: { [Name in keyof NativePages]: Page<Name> } = {
  PosterEdit: ({ imageUrl = [], startIndex = 0, needGallerySelectImage, clipWidth, clipHeight }) =>
    needGallerySelectImage && !imageUrl.length
      ? editOwnPicture(clipWidth && clipHeight && clipWidth / clipHeight)
      : { value: imageUrl[startIndex] },
  PdfPreview: () => ({}),
  RichTextEdit: ({ richText }) => ({ data: `${richText}<p>补充内容</p>` }),
  AddArticle: ({ id = WRITTEN }) => ({ data: { id } }),
  SelectPhone: () => ({ value: '13900000021', name: '李小红' }),
  SelectNation: () => ({ value: '汉族' }),
  Signature: signByHand,
  ServerDialog: () => ({}),
};
