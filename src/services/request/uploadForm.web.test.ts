import { createForm, formHeaders } from './uploadForm.web';

test('the browser sends the files themselves and names the boundary', async () => {
  const loaded: string[] = [];
  globalThis.fetch = async (address) => {
    loaded.push(String(address));
    return new Response('picture');
  };
  const appended: unknown[][] = [];
  globalThis.FormData = class {
    append = (...args: unknown[]) => appended.push(args);
  } as never;
  const uri = 'file://blob:http://127.0.0.1/1#/a.png';
  await createForm([
    ['code', { uri, type: 'image/png', name: 'a.png' }],
    ['watermark', 1],
  ]);
  expect(loaded).toEqual(['blob:http://127.0.0.1/1#/a.png']);
  expect(appended).toEqual([
    ['code', expect.any(File)],
    ['watermark', '1'],
  ]);
  expect(appended[0]![1]).toMatchObject({ name: 'a.png', type: 'image/png', size: 7 });
  expect(formHeaders).toEqual({});
});
