import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../kit/form/useLatest';
import { viewStyle } from '../kit/theme/viewStyle';
import { headerOptions } from '../services/headerOptions';
import { goBack, type Navigation } from '../services/navigation';
import { useOnce } from '../services/once';
import type { ParamsOf } from '../services/routeGroup';
import { PayAccountList } from './PayAccountList';
import type { PayAccount } from './routes';

interface SelectPayTypeProps {
  navigation: Navigation;
  route: { params?: Partial<ParamsOf<'SelectPayType'>> };
}

/** Chooses the account through which money goes. */
export function SelectPayType({ navigation, route }: SelectPayTypeProps) {
  const { selectedValue, onSelectPayType, onBack } = route.params ?? {};
  const once = useOnce();
  const leave = useLatest(() => {
    onBack?.();
    goBack(navigation);
  });
  useLayoutEffect(
    () => navigation.setOptions(headerOptions('#FFFFFF', '#333333', leave)),
    [navigation, leave],
  );
  const choose = (account: PayAccount) =>
    once(async () => {
      onSelectPayType?.(account);
      goBack(navigation);
    });
  return (
    <View style={styles.page}>
      <PayAccountList params={selectedValue} select={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 12, backgroundColor: viewStyle.background.default },
});
