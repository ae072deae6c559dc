import { pick, types } from '@react-native-documents/picker';

/** Lets the user pick a Word document; gives its local address. */
export async function pickWordDocument(): Promise<string> {
  const [file] = await pick({ type: [types.doc, types.docx] });
  return file.uri;
}
