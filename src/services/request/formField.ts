/** A local file as the phone's HTTP client sends it. */
export interface FilePart {
  uri: string;
  /** Content type. */
  type: string;
  name: string;
}

export type FormField = [name: string, value: FilePart | string | number];
