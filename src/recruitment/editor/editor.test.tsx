import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';
import { afterStep, START, type Touch } from '../../shared/posters/placement';

const at = (identifier: number, pageX: number, pageY: number): Touch => ({
  identifier,
  pageX,
  pageY,
});

test('one finger moves an element, two scale and turn it', () => {
  expect(afterStep(START, [at(1, 10, 10)], [at(1, 15, 30)])).toMatchObject({ left: 35, top: 50 });
  const pair = [at(1, 0, 0), at(2, 10, 0)];
  expect(afterStep(START, [at(1, 0, 0)], pair)).toBe(START);
  expect(afterStep(START, pair, [at(1, 0, 0), at(2, 20, 0)]).scale).toBe(2);
  const turned = afterStep(START, [at(1, 10, 0), at(2, 0, 0)], [at(1, 0, 10), at(2, 0, 0)]);
  expect(turned.rotation).toBeCloseTo(90, 0);
  // The finger that stays goes on from where it was.
  expect(afterStep(START, pair, [at(2, 12, 1)])).toMatchObject({ left: 32, top: 31 });
  expect(afterStep(START, [at(1, 5, 5), at(2, 5, 5)], pair).scale).toBe(1);
});

const params = { photoUrlList: ['a.jpg', 'b.jpg'], posterId: '7', contents: ['一', '二'] };

/** A touch on an element that is let go at this height. */
const touch = (element: ReturnType<typeof screen.getByText>, y: number, ms = 50) => {
  const event = (touches: Touch[]) => ({ nativeEvent: { pageX: 1, pageY: y, touches } });
  return after(0, () => {
    fireEvent(element, 'responderGrant', event([at(1, 1, 1)]));
    jest.advanceTimersByTime(ms);
    fireEvent(element, 'responderRelease', event([]));
  });
};

async function addText(text: string) {
  await tap('添加文字');
  await type('输入文字', text);
  await tap('确定');
}

test('texts are laid over the poster, changed by a tap and deleted in the zone', async () => {
  await openScreen('AuntDayPhotoEditPoster', params);
  const { height } = Dimensions.get('window');
  await addText('高薪');
  await addText('');
  await addText('急聘');
  await touch(screen.getByText('高薪'), 100);
  await type('输入文字', '双休');
  await tap('确定');
  expect(screen.queryByText('高薪')).toBeNull();
  // A quick flick into the zone is no tap: nothing is offered for the element that has gone.
  await touch(screen.getByText('双休'), height - 85);
  expect(screen.queryByPlaceholderText('输入文字')).toBeNull();
  await touch(screen.getByText('急聘'), height - 87, 300);
  expect(screen.getByText('急聘')).toBeTruthy();
  expect(screen.queryByText('双休')).toBeNull();
});

test('the picture is stored under the id that its code bears, without a new one under the former', async () => {
  const CREATE = '/core/upload/createId';
  const UPDATE = '/core/upload/updateUploadRecord';
  const backend = await openScreen('AuntDayPhotoEditPoster', params, { os: 'ios' });
  const share = async () => {
    await tap('分享');
    await tap('朋友圈');
  };
  await share();
  backend.answers[CREATE] = () => 88;
  await tap('下一张');
  await share();
  backend.answers['/core/qrcode/getQrCodeUrl'] = () => {
    throw new ApiFailure('系统繁忙');
  };
  backend.answers[CREATE] = () => 99;
  await tap('上一张');
  await share();
  delete backend.answers['/core/qrcode/getQrCodeUrl'];
  await after(500);
  expect(backend.bodiesTo(UPDATE).map((body: any) => body.id)).toEqual(['7', '88', '88']);
  expect(phone.callsOf('extra.shareImage')).toHaveLength(3);
  backend.answers['/core/upload/getUploadInfo4uploadPic'] = () => {
    throw new ApiFailure('上传失败');
  };
  await share();
  expect(toasts().at(-1)).toBe('上传失败');
  delete backend.answers['/core/upload/getUploadInfo4uploadPic'];
  backend.state = 'slow';
  await share();
  await after(9000, () => navigationRef.goBack());
  expect(phone.callsOf('extra.shareImage')).toHaveLength(3);
});
