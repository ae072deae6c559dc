import { readPage } from './embedding';

test('EMBEDDING.md lists what the types say; `npx tsx tools/embedding.ts` writes it', () => {
  const { page, due } = readPage();
  expect(page).toBe(due);
});
