/*
 * Runs the dialogs through presses and typing on a simulated phone, and pins down the order of
 * closing and calling back. The two groups render only an `OverlayHost`, into which `MessageTips`,
 * `KitMessageTips` and `isWanted` put their dialogs; the last two tests render a component
 * directly and play its owner. In the groups, a null from `screen.toJSON()` means that no dialog
 * is left.
 */
import { useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { tap } from '../../../simulator/phone/openScreen';
import { startPhone } from '../../../simulator/phone/testPhone';
import { phone } from '../../../simulator/phone/phone';
import { Text } from '../../look/primitives';
import { isWanted } from '../../services/feedback/confirm';
import { KitMessageTips } from '../../services/feedback/KitMessageTips';
import { MessageTips } from '../../services/feedback/MessageTips';
import { OverlayHost, type OverlayHandle } from '../../look/layer/overlay';
import { AlertTipsBottomModal } from './AlertTipsBottomModal';
import { AlertTipsCenterInput } from './AlertTipsCenterInput';

const isShown = (text: string) => !!screen.queryByText(text);

beforeEach(() => {
  startPhone('android');
});

describe('white alert card', () => {
  beforeEach(() => render(<OverlayHost />));

  test('a button closes first, then calls back: the callback may open the next card', async () => {
    const askAgain = () => MessageTips.showNormalAlertTips({ title: '再次确认' });
    act(() =>
      MessageTips.showNormalAlertTips({
        title: '提示',
        buttons: [{ text: '取消' }, { text: '确定', clickCallback: askAgain }],
      }),
    );
    await tap('确定');
    // Closing after the callback would have taken away the card that had just been opened.
    expect([isShown('提示'), isShown('再次确认')]).toEqual([false, true]);
    // The second card was given no buttons, so the default 返回 is there to press.
    await tap('返回');
    expect(screen.toJSON()).toBeNull();
  });

  test('the next card takes its place, and its handle closes it', () => {
    const clickCallback = jest.fn();
    let handle!: OverlayHandle;
    act(() => {
      MessageTips.showNormalAlertTips({
        title: '第一张',
        buttons: [{ text: '好', clickCallback }],
      });
      MessageTips.showNormalAlertTips({
        title: '第二张',
        // Keeps the second card's handle, so that the test can close it without a press.
        outCloseCallback: (given) => (handle = given),
      });
    });
    expect([isShown('第一张'), isShown('第二张'), isShown('返回')]).toEqual([false, true, true]);
    act(() => handle.remove());
    expect(isShown('第二张')).toBe(false);
    // Neither being replaced nor being removed counts as a press.
    expect(clickCallback).not.toHaveBeenCalled();
  });

  test('a question is answered, or another one takes its place, which means no', async () => {
    // `void` drops the number that `push` returns, so that `act` gets nothing back.
    const ask = () => act(() => void answers.push(isWanted('重新保存吗？', '好')));
    const answers: Promise<boolean>[] = [];
    ask();
    ask();
    await tap('好');
    // The answers stand in the order of asking: the second question settled the first as false.
    // Were that one left open, `Promise.all` would never resolve.
    expect(await Promise.all(answers)).toEqual([false, true]);
  });
});

describe('icon card and input dialog', () => {
  beforeEach(() => render(<OverlayHost />));

  test('the icon card tells the position of the pressed button', async () => {
    const btnClickCallback = jest.fn();
    const buttons = [{ text: '稍后' }, { text: '现在' }];
    act(() => KitMessageTips.showAlertTips({ title: '更新', buttons, btnClickCallback }));
    // Hides what `MessageTips` shows; the card of `KitMessageTips` has an owner of its own and
    // must still be there to press.
    act(MessageTips.hideAlertTips);
    await tap('现在');
    expect(btnClickCallback).toHaveBeenCalledWith(1);
    expect(screen.toJSON()).toBeNull();
  });

  // A limit of 0 means none, so seven characters pass. With 2, the emoji counts as one and `好👍`
  // just fits. With 6, an empty text goes through, as no check was asked for.
  test.each([
    [0, '一二三四五六七'],
    [2, '好👍'],
    [6, ''],
  ])('at most %d characters, as "%s" has them, are handed over', async (maxLength, typed) => {
    const onSubmitText = jest.fn();
    act(() => MessageTips.showHUDInputTips({ title: '标签', maxLength, onSubmitText }));
    const field = screen.getByPlaceholderText('请输入内容');
    // Under a limit, seven characters are tried first: they bring the tip and leave the dialog
    // open, so the second text can replace them.
    if (maxLength) {
      fireEvent.changeText(field, '一二三四五六七');
      await tap('确定');
      expect(phone.callsOf('extra.showLoading')).toContainEqual([
        expect.objectContaining({ type: 'Toast', msg: `最多${maxLength}个字` }),
      ]);
      expect(onSubmitText).not.toHaveBeenCalled();
    }
    fireEvent.changeText(field, typed);
    await tap('确定');
    expect(onSubmitText).toHaveBeenCalledWith(typed);
    expect(screen.toJSON()).toBeNull();
  });

  test('with a check, an empty text keeps the dialog open', async () => {
    const onSubmitText = jest.fn();
    act(() => MessageTips.showHUDInputTips({ checkValue: true, onSubmitText }));
    // Two spaces are trimmed to nothing, but the field itself is not empty, which picks 输入不能为空
    // over 请输入内容.
    fireEvent.changeText(screen.getByPlaceholderText('请输入内容'), '  ');
    await tap('确定');
    expect(phone.callsOf('extra.showLoading')).toContainEqual([
      expect.objectContaining({ type: 'Toast', msg: '输入不能为空' }),
    ]);
    expect(isShown('确定')).toBe(true);
    await tap('取消');
    expect(screen.toJSON()).toBeNull();
    expect(onSubmitText).not.toHaveBeenCalled();
  });

  test('the taker of a text may ask the next question', async () => {
    const askAgain = () => MessageTips.showHUDInputTips({ title: '第二问' });
    act(() => MessageTips.showHUDInputTips({ title: '第一问', onSubmitText: askAgain }));
    // The empty text is accepted without a check. `askAgain` opens the second dialog before the
    // first removes itself, and that removal must leave the second alone.
    await tap('确定');
    expect([isShown('第一问'), isShown('第二问')]).toEqual([false, true]);
    act(MessageTips.hideAlertTips);
  });

  test("the kit's dialog closes, then hands over all that was typed", async () => {
    const onSubmitText = jest.fn();
    act(() => KitMessageTips.showHUDInputTips({ title: '自定义标签', onSubmitText }));
    fireEvent.changeText(screen.getByPlaceholderText('请输入'), '会做饭');
    await tap('确定');
    expect(onSubmitText).toHaveBeenCalledWith('会做饭');
    expect(screen.toJSON()).toBeNull();
  });
});

test('the bottom panel confirms in any case, but closes only after its check', async () => {
  const calls: string[] = [];
  // Without `passes` the panel has no check at all, which counts as passing.
  const panel = (passes?: boolean) => (
    <AlertTipsBottomModal
      contentView={<Text>内容</Text>}
      onCancel={() => calls.push('close')}
      onOk={() => calls.push('ok')}
      onOkBeforeCheck={passes === undefined ? undefined : () => passes}
    />
  );
  const { rerender } = render(panel());
  for (const [passes, expected] of [
    [undefined, ['close', 'ok']],
    [true, ['close', 'ok']],
    [false, ['ok']],
  ] as const) {
    rerender(panel(passes));
    await tap('确定');
    // `splice(0)` also empties the list for the next round.
    expect(calls.splice(0)).toEqual(expected);
  }
});

test('the centred form keeps its values over a cancel and hands them over once', async () => {
  const onOk = jest.fn();
  // The form leaves hiding to its owner, so one with state is needed. It keeps the form mounted
  // throughout, and with it the typed values.
  function Screen() {
    const [visible, setVisible] = useState(true);
    return (
      <>
        <Text onPress={() => setVisible(true)}>打开</Text>
        <AlertTipsCenterInput
          visible={visible}
          inputConfig={[
            { filed: 'name', text: '姓名' },
            { filed: 'phone', text: '电话', maxLength: 11 },
          ]}
          onOk={onOk}
          onCancel={() => setVisible(false)}
        />
      </>
    );
  }
  render(<Screen />);
  fireEvent.changeText(screen.getByPlaceholderText('请输入姓名'), '王芳');
  await tap('取消');
  expect(screen.queryByPlaceholderText('请输入姓名')).toBeNull();

  await tap('打开');
  // Eleven digits meet the limit of 11 exactly and pass.
  fireEvent.changeText(screen.getByPlaceholderText('请输入电话'), '13800000000');
  await tap('确定');
  // The name was typed before the cancel, the number after it.
  expect(onOk).toHaveBeenCalledWith({ name: '王芳', phone: '13800000000' });

  await tap('打开');
  // `onOk` returned undefined, which is not false, so the values were emptied.
  expect(screen.getByPlaceholderText('请输入姓名').props.value).toBe('');
});
