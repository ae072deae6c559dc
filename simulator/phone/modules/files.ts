/*
 * Saves, picks and uploads files on behalf of the host. A picked file goes through `uploadByHost`
 * when the caller wants it stored, and other modules can use that function too. Failures are
 * thrown as plain texts, not as Error objects.
 */
import { settings } from '../../../src/config/settings';
import { chooseFile, type ChosenFile } from '../chooseFile';
import type { HostModule } from '../hostModule';
import { showNotice } from '../notice';
import { phone } from '../phone';

const EXTENSIONS: Record<string, string> = {
  doc: '.doc,.docx',
  xls: '.xls,.xlsx',
  txt: '.txt',
  audio: 'audio/*',
};

/** The host uploads under its own login. */
export async function uploadByHost({ uri, file }: ChosenFile): Promise<string> {
  // A choice without a real file is not sent; its address is made from the last part of its uri.
  if (!file) return `${settings.hosts.resource}/uploads/${uri.split('/').pop()}`;
  const form = new FormData();
  form.append('code', file);
  // An answer that is not JSON ends in the same message as a broken connection.
  const { rescode, data, msg } = await fetch(`${settings.hosts.api}/core/upload/uploadPic`, {
    method: 'POST',
    headers: { Authorization: phone.token },
    body: form,
  })
    .then((answer) => answer.json())
    .catch(() => {
      throw '上传失败，请检查网络';
    });
  if (rescode !== 200) throw msg;
  return data;
}

/** Operations of the host's `util` that keep and pick files. */
export const files = {
  saveImageToAlbum: {
    run: ({ image, fileType, fileName }) => {
      showNotice(
        fileType === 'file' ? `已保存到手机：${fileName || image}` : '已保存到相册',
        fileType === 'file' ? {} : { picture: image },
      );
      return {};
    },
  },
  selectSystemFile: {
    on: 'android',
    run: async ({ fileType, needUpload }) => {
      // An unknown type passes an empty filter.
      const chosen = await chooseFile(EXTENSIONS[fileType] ?? '', '家政服务合同.docx');
      // The name is encoded within the uri, so it is decoded to be readable.
      const fileName = decodeURIComponent(chosen.uri.split('/').pop()!);
      return { fileName, filePath: needUpload ? await uploadByHost(chosen) : chosen.uri };
    },
  },
} satisfies Partial<HostModule<'util'>>;
