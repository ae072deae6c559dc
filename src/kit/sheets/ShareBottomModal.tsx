import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { SheetButtonView } from './SheetButtonView';

export interface SheetButton {
  /** At most two lines; may hold a line break. */
  title: string;
  /** Address of the picture. */
  uri?: string;
  /** Stands in the box in place of a picture. */
  icon?: ReactNode;
  /** Side of the square picture. */
  iconWidth?: number;
  /** Label on the lower edge of the box, on a band of `color`. */
  desc?: string;
  color?: string;
  /** What `onShare` is told: a share platform, or any tag of the owner's own. */
  shareType?: unknown;
}

export interface ShareBottomModalHandle<T extends SheetButton = SheetButton> {
  footCancel(): void;
  shareApi(shareType: T['shareType']): void;
  handleShareClick(shareType: T['shareType'], button: T): void;
}

export interface ShareBottomModalProps<T extends SheetButton> {
  ref?: Ref<ShareBottomModalHandle<T>>;
  visible?: boolean;
  btnDataList: T[];
  onShare?: (shareType: T['shareType']) => void;
  /** Gets the whole entry, after `onShare`. */
  onClick?: (button: T) => void;
  onCancel?: () => void;
  /** Stands between the shade and the sheet. */
  contentView?: ReactNode;
  showCancelBtn?: boolean;
  cancelBtnText?: string;
  shareWap?: StyleProp<ViewStyle>;
  shareUlWap?: StyleProp<ViewStyle>;
  floorBtWap?: StyleProp<ViewStyle>;
  imageStyles?: StyleProp<ImageStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A bottom sheet of picture buttons. It only tells what was tapped: its owner acts, and hides it. */
export function ShareBottomModal<T extends SheetButton>({
  ref,
  visible = false,
  btnDataList,
  onShare,
  onClick,
  onCancel,
  contentView,
  showCancelBtn = true,
  cancelBtnText = '取消',
  ...looks
}: ShareBottomModalProps<T>) {
  const footCancel = () => onCancel?.();
  const shareApi = (shareType: T['shareType']) => onShare?.(shareType);
  const handleShareClick = (shareType: T['shareType'], button: T) => {
    shareApi(shareType);
    onClick?.(button);
  };
  useImperativeHandle(ref, () => ({ footCancel, shareApi, handleShareClick }));

  return (
    <Layer visible={visible} onClose={footCancel} shade={viewStyle.background.black_0_6} at="foot">
      {contentView}
      <View style={[styles.sheet, looks.shareWap]}>
        <View style={[styles.buttons, looks.shareUlWap]}>
          {btnDataList.map((button, index) => (
            <SheetButtonView
              key={index}
              button={button}
              imageStyle={looks.imageStyles}
              textStyle={looks.textStyles}
              onPress={() => handleShareClick(button.shareType, button)}
            />
          ))}
        </View>
        {showCancelBtn && (
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.cancel, looks.floorBtWap]}
            onPress={footCancel}
          >
            <Text style={styles.cancelText}>{cancelBtnText}</Text>
          </TouchableOpacity>
        )}
        <View style={[styles.safeArea, showCancelBtn && styles.white]} />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 180, backgroundColor: viewStyle.background.F7F7F7 },
  buttons: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-around',
    paddingVertical: 20,
  },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
    borderTopWidth: 5,
    borderTopColor: viewStyle.background.EEEEEE,
    backgroundColor: viewStyle.background.white,
  },
  cancelText: { fontSize: 16, color: viewStyle.font.color.c333 },
  safeArea: { height: viewStyle.bottomSafeHeight },
  white: { backgroundColor: viewStyle.background.white },
});
