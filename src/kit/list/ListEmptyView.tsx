import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { emptyPictures } from './emptyPictures';

export type EmptyType = 'noData' | 'errorData';

export interface ListEmptyButton {
  title: string;
  /** Gets the button's position. */
  action: (index: number) => void;
  /** Without a fill the button is outlined: the second choice beside a filled one. */
  bgColor?: string;
}

export interface ListEmptyViewProps {
  emptyType?: EmptyType;
  noDataTipText?: string;
  errDataTipText?: string;
  noDataButtons?: ListEmptyButton[] | null;
  errDataButtons?: ListEmptyButton[] | null;
  /** The picture of an empty list; that of a failed one is fixed. */
  hintImageUri?: string;
  bgColor?: string;
  contentStyle?: StyleProp<TextStyle>;
  /** Room above the picture. */
  top?: number;
}

/** What a list without rows shows: that there are none, or that they could not be loaded. */
export function ListEmptyView({
  emptyType = 'noData',
  noDataTipText = '暂无数据',
  errDataTipText = '网络连接异常\n别紧张，试试看刷新页面~',
  noDataButtons,
  errDataButtons,
  hintImageUri = emptyPictures.noData,
  bgColor = 'transparent',
  contentStyle,
  top = 100,
}: ListEmptyViewProps) {
  const [picture, text, buttons] =
    emptyType === 'noData'
      ? [hintImageUri, noDataTipText, noDataButtons]
      : [emptyPictures.error, errDataTipText, errDataButtons];
  return (
    <View style={[styles.box, { backgroundColor: bgColor, paddingTop: top }]}>
      <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
      <Text style={[styles.text, contentStyle]}>{text}</Text>
      {!!buttons?.length && (
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <TouchableOpacity
              key={index}
              accessibilityRole="button"
              style={[
                styles.button,
                button.bgColor ? { backgroundColor: button.bgColor } : styles.outlined,
              ]}
              onPress={() => button.action(index)}
            >
              <Text
                style={[styles.title, !button.bgColor && styles.outlinedTitle]}
                numberOfLines={1}
              >
                {button.title}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  );
}

const { size, color } = viewStyle.font;

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingBottom: viewStyle.space.edge },
  picture: { width: 160, height: 150 },
  text: {
    marginTop: 28,
    paddingHorizontal: 20,
    fontSize: size.size14,
    lineHeight: 22,
    color: color.c999,
    textAlign: 'center',
  },
  buttons: { marginTop: 36, gap: 15 },
  button: {
    width: 130,
    height: 40,
    borderRadius: 20,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: size.size16, color: color.white },
  outlined: { borderWidth: 1, borderColor: color.main },
  outlinedTitle: { color: color.main },
});
