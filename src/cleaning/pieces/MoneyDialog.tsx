import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Button } from '../../kit/buttons/Button';
import { viewStyle } from '../../look/viewStyle';
import { DialogLayer } from '../../kit/dialogs/DialogLayer';

interface MoneyDialogProps {
  isShown: boolean;
  buttons: [string, string];
  onClose?: () => void;
  onConfirm?: () => void;
  children: ReactNode;
}

/**
 * A white card that is answered by one of its two buttons, and by nothing else.
 * Under another screen it waits until its own shows again.
 */
export function MoneyDialog({
  isShown,
  buttons: [quiet, main],
  onClose,
  onConfirm,
  children,
}: MoneyDialogProps) {
  const isFocused = useIsFocused();
  return (
    <Layer visible={isShown && isFocused}>
      <DialogLayer shade={viewStyle.background.black_0_6}>
        <View style={styles.card}>
          {children}
          <View style={styles.buttons}>
            <Button size="foot" outlined title={quiet} style={styles.button} onPress={onClose} />
            <Button size="foot" title={main} style={styles.button} onPress={onConfirm} />
          </View>
        </View>
      </DialogLayer>
    </Layer>
  );
}

const { space, radius, background } = viewStyle;

const styles = StyleSheet.create({
  card: {
    width: 300,
    paddingTop: space.wide,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  buttons: { flexDirection: 'row', columnGap: space.edge, marginTop: space.wide },
  button: { flex: 1 },
});
