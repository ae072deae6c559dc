import { newNumber, stored, type Database } from './database';
import {
  ApiFailure,
  withoutLogin,
  type Handlers,
  type OpenCall,
  type UploadedFile,
} from './handlers';

/** Files that the module uploaded, by the name under which they are served back. */
export const uploads = stored(() => new Map<string, UploadedFile>());

const extension = ({ name, type }: UploadedFile) =>
  /\.(\w+)$/.exec(name)?.[1]?.toLowerCase() ?? /^\w+\/(\w+)/.exec(type)?.[1] ?? 'bin';

/** Keeps a file and gives its address. */
export function storeFile(db: Database, file: UploadedFile): string {
  const name = `${newNumber(db)}.${extension(file)}`;
  uploads(db).set(name, file);
  return `sim://resource/uploads/${name}`;
}

export function storeSingle({ db, files }: OpenCall): string {
  if (!files[0]) throw new ApiFailure('请选择要上传的文件');
  return storeFile(db, files[0]);
}

const storeAll = ({ db, files }: OpenCall) => {
  if (!files.length) throw new ApiFailure('请选择要上传的文件');
  return { dataList: files.map((file) => storeFile(db, file)) };
};

export const upload: Handlers = {
  'resource:/batchUploadGuard': storeAll,
  'resource:/uploadPic': storeSingle,
  '/core/upload/batchUploadGuard': storeAll,
  // A company that signs up sends its papers before it has a login.
  '/core/upload/uploadPic': withoutLogin(storeSingle),
  '/core/upload/getUploadInfo4uploadPic': (call) => ({ url: storeSingle(call) }),
};
