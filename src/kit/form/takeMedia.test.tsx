import { render, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { OverlayHost } from '../../look/layer/overlay';
import { takeMedia } from './takeMedia';

test('the album of an iPhone opens above the indicator, which is drawn by then', async () => {
  startPhone('ios');
  render(<OverlayHost />);
  let isCovered = false;
  phone.answers['extra.photoAndUpload'] = () => {
    isCovered = !!screen.queryByLabelText('继续操作');
    return { imageList: ['https://a/1.jpg'] };
  };
  await after(500, () => void takeMedia(false));
  expect(phone.callsOf('extra.photoAndUpload')).toHaveLength(1);
  expect(isCovered).toBe(true);
});
