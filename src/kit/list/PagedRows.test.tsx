import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from '../../look/primitives';
import { PagedRows } from './PagedRows';
import { PagedSectionList } from './PagedSectionList';
import { allOf } from './usePages';

function Row({ name }: { name: string }) {
  const [isOpen, setOpen] = useState(false);
  return <Text onPress={() => setOpen(true)}>{`${name}${isOpen ? '，删除' : ''}`}</Text>;
}

const draw = ({ name }: { name: string }) => <Row name={name} />;

test.each([PagedRows, PagedSectionList])(
  'what is open in a row stays with its record when rows come above it',
  (List) => {
    const [wang, li, zhao] = [
      { id: 1, name: '王' },
      { id: 2, name: '李' },
      { id: 2, name: '赵' },
    ] as const;
    const view = render(<List pages={allOf([wang])} renderItem={draw} />);
    fireEvent.press(screen.getByText('王'));
    view.rerender(<List pages={allOf([li, zhao, wang])} renderItem={draw} />);
    ['李', '赵', '王，删除'].forEach((text) => screen.getByText(text));
  },
);
