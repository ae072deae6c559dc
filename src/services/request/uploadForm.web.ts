import type { FormField } from './formField';

/** None: the browser names the boundary only when it writes the header itself. */
export const formHeaders: Record<string, string> = {};

/** The picked "files" of a browser are addresses of its own, with the phone's scheme before them. */
const load = async (uri: string) => (await fetch(uri.replace('file://', ''))).blob();

export async function createForm(fields: FormField[]): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of fields) {
    if (typeof value === 'object') {
      const file = new File([await load(value.uri)], value.name, { type: value.type });
      form.append(name, file);
    } else {
      form.append(name, String(value));
    }
  }
  return form;
}
