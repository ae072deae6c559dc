/*
 * Simulates the document picker with the simulator's file chooser. A pick is recorded before it
 * can fail, so refused picks show up in `phone.calls` too.
 */
import { chooseFile } from '../../chooseFile';
import { phone } from '../../phone';

export const types = { doc: '.doc', docx: '.docx' };

const cancelled = () => Promise.reject({ code: 'OPERATION_CANCELED' });

export async function pick({ type }: { type: string[] }) {
  phone.calls.push({ operation: 'documents.pick', args: [type] });
  if ('documents.pick' in phone.failures) throw phone.failures['documents.pick'];
  // Any rejection by the chooser reaches the caller as the package's cancellation code.
  return [await chooseFile(type.join(), '家政服务合同.docx').catch(cancelled)];
}
