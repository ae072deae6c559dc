import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface SheetFrameProps {
  visible: boolean;
  onCancel?: () => void;
  /** Stands over the shade, above the panel. */
  above?: ReactNode;
  /** Colour of the shade. */
  shade?: string;
  /** A tap on the shade leaves it as well. */
  isLight?: boolean;
  children: ReactNode;
}

/** A panel at the bottom of the shaded screen, left by "取消" and the back key. */
export function SheetFrame({
  visible,
  onCancel,
  above,
  shade = viewStyle.background.black_0_75,
  isLight = false,
  children,
}: SheetFrameProps) {
  return (
    <Layer visible={visible} onClose={onCancel} ignoresTaps={!isLight} shade={shade} at="foot">
      {above && (
        <View pointerEvents="box-none" style={styles.above}>
          {above}
        </View>
      )}
      <View style={styles.panel}>
        {children}
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.cancel}
          onPress={() => onCancel?.()}
        >
          <Text style={styles.cancelText}>取消</Text>
        </TouchableOpacity>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  above: { flex: 1 },
  panel: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    paddingBottom: viewStyle.bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
  cancel: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 6,
    borderTopColor: viewStyle.background.F5F5F5,
  },
  cancelText: { fontSize: 16, lineHeight: 22, color: viewStyle.font.color.c333 },
});
