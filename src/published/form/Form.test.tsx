import { createRef, useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Id } from '../../services/request/sent';
import { Form, type FormHandle } from './Form';
import { useFormItem, type FormItemProps } from './formItem';
import { LatticePickerItem } from './LatticePickerItem';
import { SwitchItem } from './SwitchItem';
import { TagPickerItem } from './TagPickerItem';
import { TextInputItem } from './TextInputItem';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewImage } from '../../kit/form/PreviewImage';
import { PreviewText } from '../../kit/form/PreviewText';
import { StretchTextView } from '../../kit/form/StretchTextView';
import { usePreviewMode } from '../../kit/form/usePreviewMode';
import { Image } from '../../look/primitives';

const none = () => {};

function gather(form: React.RefObject<FormHandle | null>) {
  let record!: Record<string, unknown>;
  act(() => {
    record = form.current!.getFormData();
  });
  return record;
}

test('a form gathers what its items show, also after it was drawn again', () => {
  const form = createRef<FormHandle>();
  function Screen() {
    const [name, setName] = useState('');
    return (
      <Form ref={form} separator>
        <TextInputItem property="name" labelText="姓名" value={name} onTextChange={setName} />
        <TextInputItem value="  " require />
        <SwitchItem property="live" require onSelect={none} />
        <TagPickerItem property="tags" dataSource={[]} onTagsChange={none} />
        <TextInputItem property="own" value="x" getFormRef={none} />
      </Form>
    );
  }
  render(<Screen />);
  expect(gather(form)).toEqual({ name: '', '1没有property属性 ': '  ', live: false, tags: [] });
  fireEvent.changeText(screen.getByLabelText('姓名'), '王秀英');
  expect(gather(form)).toMatchObject({ name: '王秀英', live: false });
});

test('a text item keeps what is typed without its owner, until that one gives another value', () => {
  const form = createRef<FormHandle>();
  const draw = (value?: string) => (
    <Form ref={form}>
      <TextInputItem property="name" labelText="姓名" value={value} />
    </Form>
  );
  const { rerender } = render(draw());
  fireEvent.changeText(screen.getByLabelText('姓名'), '王芳');
  rerender(draw());
  expect(gather(form)).toEqual({ name: '王芳' });
  rerender(draw('李'));
  expect(gather(form)).toEqual({ name: '李' });
});

test('every required item that is empty is told so, and its key is left out', () => {
  const form = createRef<FormHandle>();
  const told: string[] = [];
  function Item({ property, getFormRef }: FormItemProps) {
    const [isMissing] = useFormItem(getFormRef, null);
    if (isMissing) told.push(property!);
    return null;
  }
  const options = [{ text: '做饭' }, { text: '保洁' }];
  render(
    <Form ref={form}>
      <Item property="first" require />
      <TextInputItem property="kept" value="1" />
      <LatticePickerItem
        property="kept"
        title="技能"
        require
        dataSource={options}
        onSelect={none}
      />
      <TagPickerItem property="tags" title="标签" require onTagsChange={none} />
      <Item property="last" require />
    </Form>,
  );
  expect(gather(form)).toEqual({ kept: '1' });
  expect(told).toEqual(['first', 'last']);

  for (const title of ['技能', '标签']) {
    expect(screen.getByText(title)).toHaveStyle({ color: '#D5544F' });
  }
  fireEvent.press(screen.getByText('做饭'));
  expect(screen.getByText('技能')).not.toHaveStyle({ color: '#D5544F' });
  expect(gather(form)).toEqual({ kept: [options[0]] });
});

test('texts and pictures are placeholders until the record is there', async () => {
  function Detail({ id }: { id?: Id }) {
    return (
      <PreveiwControlContext value={usePreviewMode(id)}>
        <PreviewText value="王秀英" nextInnerView=" 42岁" />
        <PreviewImage uri="https://image.example.com/woman-1.png" />
      </PreveiwControlContext>
    );
  }
  render(<Detail />);
  for (const id of [undefined, 0, '  ']) {
    screen.rerender(<Detail id={id} />);
    expect(screen.queryByText(/王秀英/)).toBeNull();
    expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(0);
  }
  const cover = String.fromCharCode(59647);
  expect(screen.getByText(cover)).toBeTruthy();
  await act(async () => screen.rerender(<Detail id="12" />));
  expect(screen.getByText('王秀英 42岁')).toBeTruthy();
  expect(screen.queryByText(cover)).toBeNull();
});

test.each([false, true])('a long text unfolds and folds, toggle on its line: %s', (isOnline) => {
  render(<StretchTextView value="四川人，八年经验" expandBtnOnline={isOnline} />);
  const lines = () => screen.getByText(/四川人/).props.numberOfLines;
  expect(lines()).toBe(1);
  fireEvent.press(screen.getByText('展开更多'));
  expect(lines()).toBeUndefined();
  fireEvent.press(screen.getByText('收起'));
  expect(lines()).toBe(1);
});
