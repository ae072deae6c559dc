import fs from 'node:fs';
import path from 'node:path';

const kinds: [RegExp, string, string][] = [
  [/\.(mp4|mov|m4v|avi|wmv|mkv|3gp|flv|mpg|rmvb?)$/i, 'sample.mp4', 'video/mp4'],
  [/\.(mp3|m4a|aac|wav|amr)$/i, 'sample.mp3', 'audio/mpeg'],
  [/\.pdf$/i, 'sample.pdf', 'application/pdf'],
];

/** One short film, one sound and one contract stand for all others. */
export function media(address: string) {
  const [, name, type] = kinds.find(([pattern]) => pattern.test(address)) ?? [];
  return name && type
    ? { type, body: fs.readFileSync(path.join(__dirname, 'data', name)) as Uint8Array }
    : undefined;
}
