import type { FormField } from './formField';

/** The phone's HTTP client adds the boundary. */
export const formHeaders: Record<string, string> = { 'Content-Type': 'multipart/form-data' };

export async function createForm(fields: FormField[]): Promise<FormData> {
  const form = new FormData();
  // The types of the browser know no file parts.
  for (const [name, value] of fields) form.append(name, value as string);
  return form;
}
