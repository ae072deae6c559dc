/*
 * Holds back the upload's answers while another screen is opened, the connection is lost and the
 * app goes to the background and returns, to see where the indicator shows.
 */
import { screen } from '@testing-library/react-native';
import { after, openScreen, turnApp } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../navigation/navigationRef';
import { pageTool } from '../publicTool/pageTool';
import { media } from './media';

test('the indicator of photos that were cut comes back over their own screen only', async () => {
  const backend = await openScreen('ClueDetails', { clueId: 20002 }, { os: 'ios' });
  // Each request leaves its resolver here, and `answer` settles the newest, so the test decides
  // when an upload ends.
  const answers: ((stored: object) => void)[] = [];
  backend.answers['/core/upload/batchUploadGuard'] = () =>
    new Promise((resolve) => answers.push(resolve));
  const answer = () => answers.at(-1)!({ dataList: ['https://photo.example.com/1.jpg'] });
  const isShown = () => !!screen.queryByText('上传中...');
  phone.answers['extra.photoAndUpload'] = { imageList: ['/phone/1.jpg', '/phone/2.jpg'] };
  // Not awaited, since the upload stays pending until `answer` is called.
  await after(500, () => void media.multiImagePickerAndUpload(2, true));
  expect(isShown()).toBe(true);
  await after(500, () => pageTool.navigate(navigationRef, 'SearchClue'));
  backend.state = 'lost';
  await after(500, answer);
  await turnApp('background');
  await after(500, answer);
  backend.state = 'ok';
  await turnApp('active');
  await after(3000);
  // Uploading went on beyond the first request, yet the indicator stays off `SearchClue`.
  expect(answers).toHaveLength(3);
  expect(isShown()).toBe(false);
});
