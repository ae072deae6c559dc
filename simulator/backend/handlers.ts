import type { Database } from './database';
import type { Employee } from './company';

export interface UploadedFile {
  field: string;
  name: string;
  type: string;
  data: Uint8Array;
}

export interface OpenCall {
  /** The JSON body, or the fields of the query or the form. */
  body: any;
  files: UploadedFile[];
  headers: Record<string, string>;
  db: Database;
}

export interface ApiCall extends OpenCall {
  /** Whose login the request carries. */
  user: Employee;
}

export interface Handler {
  (call: ApiCall): unknown;
  /** Works without a login. */
  isOpen?: boolean;
  /** Answers with its data itself, outside the envelope. */
  isBare?: boolean;
}

/**
 * What a resource answers, by path. A path of another host than the back end's
 * own begins with the host's role, as in "resource:/uploadPic". The answer is
 * put into the envelope; an `ApiFailure` becomes the envelope's failure.
 */
export type Handlers = Record<string, Handler>;

export class ApiFailure extends Error {
  constructor(
    message: string,
    readonly rescode = 500,
  ) {
    super(message);
  }
}

export const withoutLogin = (handler: (call: OpenCall) => unknown): Handler =>
  Object.assign((call: ApiCall) => handler(call), { isOpen: true });

export const withoutEnvelope = (handler: Handler): Handler =>
  Object.assign((call: ApiCall) => handler(call), { isOpen: handler.isOpen, isBare: true });
