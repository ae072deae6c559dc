const PICTURE = /\.(gif|jpeg|jpg|bmp|png)$/i;
const VIDEO = /\.(avi|wmv|mkv|mp4|mov|rm|3gp|flv|mpg|rmvb)$/i;

/** Content type of an uploaded file. "image/jpg" and "file/pdf" are what the back end knows. */
export function getFileType(fileName?: string): string {
  if (!fileName) return '*/*';
  const extension = fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase();
  if (PICTURE.test(fileName)) return `image/${extension}`;
  if (VIDEO.test(fileName)) return `video/${extension}`;
  // Android refuses a type of other signs.
  return `file/${/^[a-z\d]+$/.test(extension) ? extension : '*'}`;
}
