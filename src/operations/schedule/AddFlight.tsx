/*
 * Opens one booking form for two purposes: with an id it loads the entry and fills the form,
 * without one the form starts empty.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { queryBooking } from './api';
import { BookingForm } from './BookingForm';

/** A booking that a worker has found herself: she is not free then. */
export function AddFlight({ navigation, route }: ScreenProps<'AddFlight'>) {
  const { id, auntId, name } = route.params;
  const title = id ? '编辑外部档期' : '新增外部档期';
  // A layout effect runs before the screen is painted, so the title does not change before the
  // user's eyes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // False in place of arguments: a new booking has nothing to load.
  const booking = useLoad(queryBooking, id ? [id] : false, { loading: '加载中...' });
  const form = { navigation, auntId, record: booking, returnTo: name };
  return (
    <View style={viewStyle.style.page}>
      {id ? (
        <Loaded from={booking}>{(entry) => <BookingForm {...form} id={id} entry={entry} />}</Loaded>
      ) : (
        <BookingForm {...form} />
      )}
    </View>
  );
}
