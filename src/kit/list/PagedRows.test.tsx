import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { RefreshControl } from 'react-native';
import { Text } from '../../look/primitives';
import { PagedRows } from './PagedRows';
import { PagedSectionList } from './PagedSectionList';
import { sectionsBy } from './sectionsBy';
import { allOf } from './usePages';

interface Named {
  id: number;
  name: string;
}

function Row({ name }: { name: string }) {
  const [isOpen, setOpen] = useState(false);
  return <Text onPress={() => setOpen(true)}>{`${name}${isOpen ? '，删除' : ''}`}</Text>;
}

const draw = ({ name }: { name: string }) => <Row name={name} />;

const Grouped = (props: Parameters<typeof PagedSectionList<Named>>[0]) => (
  <PagedSectionList {...props} groups={(rows) => sectionsBy(rows, ({ name }) => name)} />
);

test.each([PagedRows, PagedSectionList, Grouped])(
  'what is open in a row stays with its record when rows come above it',
  (List) => {
    const [wang, li, zhao] = [
      { id: 1, name: '王' },
      { id: 2, name: '李' },
      { id: 2, name: '赵' },
    ] as [Named, Named, Named];
    const view = render(<List pages={allOf([wang])} renderItem={draw} />);
    fireEvent.press(screen.getByText('王'));
    view.rerender(<List pages={allOf([li, zhao, wang])} renderItem={draw} />);
    ['李', '赵', '王，删除'].forEach((text) => screen.getByText(text));
  },
);

test.each([PagedRows, PagedSectionList])('the first load moves no header', (List) => {
  const pages = { ...allOf<Named>([]), state: 'first' as const };
  render(<List pages={pages} renderItem={draw} header={<Text>余额</Text>} />);
  expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false);
});
