import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { BottomPanel } from './BottomPanel';
import { PanelBar } from './PanelBar';
import { WheelBand } from './WheelBand';
import { fadedRow } from './Wheel';

interface PickerPanelProps {
  title: string;
  cancelText?: string;
  confirmText: string;
  onCancel?: () => void;
  onConfirm: () => void;
  shadeColor: string;
  onShadePress: () => void;
  children: ReactNode;
}

export const ITEM_HEIGHT = 36;

export const plainRow = (distance: number): TextStyle => ({
  ...fadedRow(4 - distance),
  opacity: 1 - 0.25 * distance,
  fontWeight: distance < 0.5 ? '500' : '400',
});

/** The phone's own picker: title bar and wheels over a shade that closes it. */
export function PickerPanel(props: PickerPanelProps) {
  const { title, cancelText, confirmText, onCancel, onConfirm } = props;
  const { shadeColor, onShadePress, children } = props;
  return (
    <BottomPanel shadeColor={shadeColor} onShadePress={onShadePress}>
      <PanelBar
        cancelText={cancelText}
        cancelStyle={styles.cancel}
        onCancel={onCancel}
        confirmText={confirmText}
        confirmStyle={styles.confirm}
        onConfirm={onConfirm}
        style={styles.bar}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </PanelBar>
      <WheelBand itemHeight={ITEM_HEIGHT} bandStyle={styles.band} style={styles.wheels}>
        {children}
      </WheelBand>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: viewStyle.grey.line },
  cancel: { fontSize: 16, color: viewStyle.font.color.c999 },
  confirm: { fontSize: 16, color: viewStyle.colours.pickerConfirm },
  title: { fontSize: 16, fontWeight: '500', color: viewStyle.font.color.c333 },
  wheels: { marginVertical: 4, paddingHorizontal: 12 },
  band: {
    left: 12,
    right: 12,
    borderRadius: 8,
    borderWidth: 0,
    backgroundColor: viewStyle.grey.page,
  },
});
