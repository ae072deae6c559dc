import { Failure } from '../failure';
import { request } from '../request/request';
import type { Sent } from '../request/sent';

type ImageInfo = Sent<{
  ImageWidth: { value: string | number };
  ImageHeight: { value: string | number };
}>;

/** Pixels of a stored picture, as its store knows them. */
export async function queryPictureSize(url: string): Promise<{ width: number; height: number }> {
  const mark = url.includes('?') ? '&' : '?';
  const info = await request.http<ImageInfo | null>(`${url}${mark}x-oss-process=image/info`);
  const size = {
    width: Number(info?.ImageWidth?.value),
    height: Number(info?.ImageHeight?.value),
  };
  if (!size.width || !size.height) throw new Failure('图片加载失败');
  return size;
}
