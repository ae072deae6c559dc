import { Platform } from 'react-native';
import type { FileType } from '../enums';
import { Failure, silentFailure } from '../failure';
import { callHost } from '../host/hostCall';
import { pickWordDocument } from './documentPicker';
import { downloadFile, fileNameOf } from './downloadFile';
import { loadOutcome, ofPage, refuse } from './outcome';
import { savePhotoToAlbum } from './photoAlbum';
import { storePicture } from './storePicture';
import { isEmpty } from '../values/checks';

export interface SelectedFile {
  fileName: string;
  /** The stored file's address after an upload, else the local one. */
  filePath: string;
}

/** The picker's address is escaped, which makes Chinese names unreadable. */
function lastSegment(address: string): string {
  const name = address.split('/').pop()!;
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

async function selectWordDocument(
  needUpload?: boolean,
  onChosen?: () => void,
): Promise<SelectedFile> {
  const address = await pickWordDocument().catch(({ code }) => {
    // Who has closed the picker knows why there is no file.
    throw new Failure('选择文件失败', { isTold: code === 'OPERATION_CANCELED' });
  });
  onChosen?.();
  const filePath = needUpload ? await storePicture(address) : address;
  return { fileName: lastSegment(address), filePath };
}

export const file = {
  /** Saves a picture to the album, or with the type "file" a document to the phone. */
  saveNetImageToAlbum(url: string, fileType: string, fileName = ''): Promise<any> {
    if (isEmpty(url)) return refuse('保存地址为空');
    const image = url.replace(/^file:\/\//, '');
    if (!/^(https?:|\/)/i.test(image)) return refuse('保存地址不合法');
    const save = () =>
      Platform.OS === 'ios' && fileType === 'file'
        ? downloadFile(url, fileName || lastSegment(url)).then(() => ({}))
        : callHost('util', 'saveImageToAlbum', {
            image,
            fileType,
            fileName: fileName && fileNameOf(fileName),
          });
    return loadOutcome('下载保存中...', save, '保存成功！', '保存失败！');
  },

  /** Takes local files only. */
  saveLocalImageToSystemPictures(localPath: string): Promise<any> {
    if (isEmpty(localPath) || /^https?:/i.test(localPath)) return Promise.reject(silentFailure());
    const image = localPath.replace(/^file:\/\//, '');
    const fileType = image.slice(image.lastIndexOf('.') + 1);
    return Platform.OS === 'ios'
      ? loadOutcome('保存中...', () => savePhotoToAlbum(image), '保存成功', '保存失败')
      : loadOutcome(
          '保存中...',
          () => callHost('util', 'saveImageToAlbum', { image, fileType }),
          '保存成功！',
          '保存失败！',
        );
  },

  /** `onChosen` is told when only the upload is left: at once where the host does both, unseen. */
  selectSystemFile(
    fileType: FileType,
    needUpload?: boolean,
    onChosen?: () => void,
  ): Promise<SelectedFile> {
    if (Platform.OS === 'ios') return selectWordDocument(needUpload, onChosen);
    onChosen?.();
    return ofPage(callHost('util', 'selectSystemFile', { fileType, needUpload })).then(
      (selected) => selected ?? Promise.reject(silentFailure()),
    );
  },
};
