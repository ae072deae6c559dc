/*
 * Shows the list of pay accounts and reports the outcome through callbacks carried in the route
 * parameters. There are two ways out: picking an account goes through leaveWith, while the
 * header's back arrow runs leave.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../kit/useLatest';
import { viewStyle } from '../look/viewStyle';
import { backArrow } from '../kit/bars/headerOptions';
import { goBack, leaveWith, type ScreenProps } from '../services/navigation/navigation';
import type { PayAccount } from '../shared/books/books';
import { PayAccountList } from '../shared/books/PayAccountList';

/** Chooses the account through which money goes. */
export function SelectPayType({ navigation, route }: ScreenProps<'SelectPayType'>) {
  // All three are read from the route, and both callbacks are optional, so the screen also works
  // for a caller that wants no notice.
  const { selectedValue, onSelectPayType, onBack } = route.params;
  // onBack runs before the screen is left. A choice does not pass through here, so onBack tells
  // the caller that nothing was picked.
  const leave = useLatest(() => {
    onBack?.();
    goBack(navigation);
  });
  // A layout effect puts the arrow in place before the screen is painted, so no other header
  // flashes up first.
  useLayoutEffect(() => navigation.setOptions(backArrow(leave)), [navigation, leave]);
  const choose = (account: PayAccount) => leaveWith(navigation, () => onSelectPayType?.(account));
  return (
    <View style={styles.page}>
      <PayAccountList params={selectedValue} select={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 12, backgroundColor: viewStyle.background.default },
});
