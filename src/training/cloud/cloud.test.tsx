/*
 * Runs the screens of the cloud classroom against a simulated backend and checks what is asked,
 * shown and navigated to.
 */
import { screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { after, openScreen, shown, tap } from '../../../simulator/phone/openScreen';

test('the lists of both first tabs load at once, and today shows before the rest', async () => {
  const backend = await openScreen('DoubleTeacherClass');
  // One body for each of the first two lists, before any tab is tapped: beginState 1 is the
  // running tab, 0 the one ahead.
  const asked = backend.bodiesTo('/b/cloud/classroom/queryPageList');
  expect(asked.map(({ beginState }) => beginState)).toEqual([1, 0]);
  await tap('开课中(7)');
  // Folded cards show today's practice, here the second day, and hide the first until 展开 is
  // tapped.
  expect(screen.getAllByText(/^第2天/)).not.toHaveLength(0);
  expect(screen.queryByText(/^第1天/)).toBeNull();
  await tap(screen.getAllByText('展开')[0]!);
  screen.getByText(/^第1天/);
  // The first control belongs to the running list. Refreshing it must fold the card again, so the
  // first day disappears.
  const [running] = screen.UNSAFE_getAllByType(RefreshControl);
  await after(500, () => running!.props.onRefresh());
  expect(screen.queryByText(/^第1天/)).toBeNull();
  // The label reads one buyer of five viewers.
  await tap('学员跟进(1/5)');
  expect(shown()).toMatchObject({ name: 'StudentFollowUp', params: { courseId: 844001 } });
  screen.getByText('已付费(1)');
});

test('a course begins with its practice; one that has ended is sold no more', async () => {
  await openScreen('DoubleTeacherClassDetail', { id: 844001 });
  expect(screen.getByRole('tab', { name: '实训(3天)' })).toBeSelected();
  await tap('推广招生');
  expect(shown().params).toMatchObject({ id: 844001, type: 'doubleTeacher' });

  // This course has ended, so neither promoting nor changing the price is offered.
  await openScreen('DoubleTeacherClassDetail', { id: 844003 });
  expect(screen.queryByText('推广招生')).toBeNull();
  expect(screen.queryByText('我要调价')).toBeNull();
});
