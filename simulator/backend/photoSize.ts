/** Where the size stands in a PNG file. */
const PNG = { mark: 0x89504e47, width: 16 };
const JPEG = 0xffd8;
/** The parts of a JPEG file that begin with the size, whatever it is packed with. */
const FRAMES = [0xffc0, 0xffc1, 0xffc2];

/** Pixels of an uploaded picture; nothing when it is of another kind. */
export function sizeOfPhoto(data: Uint8Array): { width: number; height: number } | undefined {
  const bytes = new DataView(data.buffer, data.byteOffset, data.byteLength);
  if (bytes.byteLength < 24) return undefined;
  if (bytes.getUint32(0) === PNG.mark) {
    return { width: bytes.getUint32(PNG.width), height: bytes.getUint32(PNG.width + 4) };
  }
  if (bytes.getUint16(0) !== JPEG) return undefined;
  // Each part tells its length behind its mark.
  for (let at = 2; at + 9 <= bytes.byteLength; at += 2 + bytes.getUint16(at + 2)) {
    if (FRAMES.includes(bytes.getUint16(at))) {
      return { width: bytes.getUint16(at + 7), height: bytes.getUint16(at + 5) };
    }
  }
  return undefined;
}
