import { fireEvent, render, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';
import { InviteEvaluateShareModal } from './InviteEvaluateShareModal';

test('the chosen template and the open list outlive hiding', async () => {
  startPhone('ios');
  const onShare = jest.fn();
  const sheet = (visible: boolean) => (
    <InviteEvaluateShareModal visible={visible} onShare={onShare} />
  );
  const tap = (text: string) => fireEvent.press(screen.getByText(text));
  render(sheet(true));
  tap('评价模版简单版');
  tap('育儿嫂评价完整版');
  tap('育儿嫂评价完整版');
  screen.rerender(sheet(false));
  screen.rerender(sheet(true));
  await after(1000);
  expect(screen.queryByText('短信')).toBeNull();
  tap('育儿嫂评价完整版');
  tap('短信');
  expect(onShare.mock.calls).toEqual([['SMS', 2]]);
});
