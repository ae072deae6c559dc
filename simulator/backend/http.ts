/*
 * Puts the simulated back end behind an HTTP server as middleware. A request below /hosts/ is read
 * to its end, its body parsed by content type, and passed on with the role taken from the path;
 * the answer is cut down if a range was asked for. Other paths go to the next middleware, except
 * the page of sent codes. An error on the way ends in a connection that breaks off rather than an
 * error status.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { UploadedFile } from './handlers';
import { sentCodes } from './login';
import type { Backend, BackendAnswer } from './server';

/** Parts of a multipart body: its files, and its text fields by name. */
export function readMultipart(body: Buffer, contentType: string) {
  const files: UploadedFile[] = [];
  const fields: Record<string, string> = {};
  // The boundary may stand in quotes or without; only one of the two groups is filled.
  const [, quoted, plain] = /boundary=(?:"([^"]+)"|([^;\s]+))/i.exec(contentType) ?? [];
  const mark = Buffer.from(`\r\n--${quoted ?? plain}`);
  // With a line break before it, the first boundary looks like all others.
  const text = Buffer.concat([Buffer.from('\r\n'), body]);

  let start = text.indexOf(mark);
  // A part lies between two marks, and each mark that ends one part begins the next. The closing
  // boundary has no successor, which ends the loop.
  while (start >= 0) {
    const next = text.indexOf(mark, start + mark.length);
    if (next < 0) break;
    // The 2 skips the line break after the boundary. The line break before the next boundary
    // belongs to the mark, so it does not get into the data.
    const part = text.subarray(start + mark.length + 2, next);
    const headEnd = part.indexOf('\r\n\r\n');
    const head = part.subarray(0, headEnd).toString();
    // The 4 skips the empty line after the head. The data stays a slice of bytes, as decoding it
    // would spoil pictures.
    const data = part.subarray(headEnd + 4);
    const field = /\bname="([^"]*)"/i.exec(head)?.[1] ?? '';
    const name = /\bfilename="([^"]*)"/i.exec(head)?.[1];
    // An empty filename still makes the part a file; only a missing one makes it text.
    if (name === undefined) fields[field] = data.toString();
    else {
      const type = /^content-type:\s*(.+)$/im.exec(head)?.[1]?.trim() ?? '';
      files.push({ field, name, type, data });
    }
    start = next;
  }
  return { files, fields };
}

/**
 * Joins the chunks before decoding, since a chunk may end in the middle of a character.
 */
async function readBody(req: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of req) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

function parseBody(body: Buffer, contentType = '') {
  if (contentType.startsWith('multipart/')) {
    const { files, fields } = readMultipart(body, contentType);
    return { body: fields, files };
  }
  // An empty body counts as {}, while broken JSON throws and ends in the middleware's catch.
  if (contentType.startsWith('application/json')) {
    return { body: JSON.parse(body.toString() || '{}') as unknown };
  }
  return { body: Object.fromEntries(new URLSearchParams(body.toString())) };
}

/** The part of a file that a video player asks for. */
function takeRange(answer: BackendAnswer, range = ''): BackendAnswer {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  // '0' is a non-empty string, so a range from the start passes. Without a range, or with one that
  // names no first byte, the whole answer goes out.
  if (!first || typeof answer.body === 'string') return answer;
  const size = answer.body.length;
  // The end is inclusive: for 1000 bytes, "bytes=900-" gives 900-999/1000, and the slice needs end
  // + 1 to hold 100 bytes.
  const end = Math.min(last ? Number(last) : size - 1, size - 1);
  return {
    status: 206,
    headers: {
      ...answer.headers,
      'Accept-Ranges': 'bytes',
      'Content-Range': `bytes ${first}-${end}/${size}`,
    },
    body: answer.body.subarray(Number(first), end + 1),
  };
}

/** Serves every host of the deployment below /hosts/<role>/, and the sent SMS codes at /sim/codes. */
export function backendMiddleware(backend: Backend) {
  return async (req: IncomingMessage, res: ServerResponse, next: () => void) => {
    const url = new URL(req.url ?? '/', 'http://phone');
    if (url.pathname === '/sim/codes') {
      res.setHeader('Content-Type', 'application/json; charset=utf-8');
      return res.end(JSON.stringify(sentCodes(backend.db), null, 2));
    }
    // /hosts/resource/uploadPic gives the role "resource" and the path "/uploadPic".
    const [, host, path] = /^\/hosts\/(\w+)(\/.*)?$/.exec(url.pathname) ?? [];
    if (!host) return next();

    try {
      const whole = await backend.handle({
        method: req.method ?? 'GET',
        host,
        path: decodeURIComponent(path ?? '/'),
        query: Object.fromEntries(url.searchParams),
        headers: req.headers as Record<string, string>,
        ...parseBody(await readBody(req), req.headers['content-type']),
      });
      const answer = takeRange(whole, req.headers.range);
      res.writeHead(answer.status, answer.headers);
      res.end(answer.body);
    } catch {
      // An answer that breaks off. Without its beginning a browser would send the
      // request again by itself.
      res.writeHead(200, { 'Content-Length': 2 });
      // One byte of the two announced is written, and the socket is closed only in the callback,
      // after that byte has been dealt with.
      res.write('{', () => req.socket.destroy());
    }
  };
}
