import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { uploadView } from '../../services/pictures/captureView';
import { MessageTips } from '../../services/feedback/MessageTips';
import { goBack, leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { useSend } from '../../kit/sending/useSend';
import { SignaturePad } from './SignaturePad';

const { background, bottomSafeHeight, font, grey, colours, radius } = viewStyle;
const { main, white, c666, black } = font.color;

const pens = [
  { name: '红色', color: colours.alarm },
  { name: '蓝色', color: colours.penBlue },
  { name: '黑色', color: black },
];

/** A customer signs by hand. The phone is held sideways, so all texts are turned. */
export function ContractSignature({ navigation, route }: ScreenProps<'ContractSignature'>) {
  const { callback } = route.params;
  const { height } = useWindowDimensions();
  const paper = useRef<View>(null);
  const [color, setColor] = useState<string>(black);
  /** Another one is another, blank pad. */
  const [padKey, setPadKey] = useState<string>(black);

  useNavigatorBgColor(navigation, main, white);
  // A stroke from the edge must not lead back.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  const { send: confirm } = useSend({
    send: () => uploadView(paper, appTool.uploadFile),
    loading: '生成签名中...',
    failed: '生成签名失败，请重试',
    // Who has left meanwhile has not signed.
    next: (address) => {
      MessageTips.showTips('生成签名成功');
      callback?.(address);
      leaveWhenShown(navigation);
    },
  });

  function choose(pen: string) {
    setColor(pen);
    setPadKey(pen);
  }

  return (
    <View style={styles.page}>
      <View style={styles.pad}>
        <View ref={paper} collapsable={false} style={styles.paper}>
          <SignaturePad key={padKey} color={color} />
        </View>
        <View style={styles.hint} pointerEvents="none">
          <Text style={[styles.hintText, { fontSize: Math.min(64, (height - AROUND_PAD) / 7) }]}>
            在 此 处 签 名
          </Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <TurnedButton title="确定" color={white} onPress={confirm} />
        <TurnedButton title="重签" color={c666} onPress={() => setPadKey((key) => `${key}+`)}>
          <Icon iconCode={glyphs.close} style={styles.glyph} />
        </TurnedButton>
        <TurnedButton title="返回" color={c666} onPress={() => goBack(navigation)}>
          <Icon iconCode={glyphs.leave} style={styles.glyph} />
        </TurnedButton>
        {pens.map((pen) => (
          <TurnedButton
            key={pen.name}
            title={pen.name}
            color={pen.color}
            onPress={() => choose(pen.color)}
          >
            <View style={[styles.dot, { backgroundColor: pen.color }]} />
          </TurnedButton>
        ))}
      </View>
    </View>
  );
}

interface TurnedButtonProps {
  title: string;
  color: string;
  onPress: () => void;
  /** Before the title. The button that has nothing there is the main one. */
  children?: ReactNode;
}

function TurnedButton({ title, color, onPress, children }: TurnedButtonProps) {
  const { width } = useWindowDimensions();
  const height = Math.min(48, (width - 2 * EDGE - 5 * viewStyle.space.gap) / 6);
  return (
    <View style={[styles.place, { width: height }]}>
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.button, { height }, !children && styles.main]}
        onPress={onPress}
      >
        {children}
        <Text style={[styles.title, { color }]}>{title}</Text>
      </TouchableOpacity>
    </View>
  );
}

const EDGE = 16;
const BUTTON_WIDTH = 96;
const STRIP = 146;
/** Header, edge and buttons. */
const AROUND_PAD = 44 + EDGE + STRIP + 80;

const turned = { transform: [{ rotate: '90deg' }] };

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: EDGE,
    paddingHorizontal: EDGE,
    paddingBottom: bottomSafeHeight,
    backgroundColor: grey.page,
  },
  pad: { flex: 1, borderRadius: radius.card, overflow: 'hidden' },
  paper: { flex: 1, backgroundColor: background.white },
  hint: {
    ...StyleSheet.absoluteFill,
    bottom: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hintText: { ...turned, minWidth: 640, textAlign: 'center', color: colours.signHere },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: STRIP,
  },
  place: { height: BUTTON_WIDTH, alignItems: 'center', justifyContent: 'center' },
  button: {
    ...turned,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    width: BUTTON_WIDTH,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: grey.frame,
    backgroundColor: background.white,
  },
  main: { borderColor: main, backgroundColor: main },
  title: { fontSize: 18 },
  glyph: { fontSize: 18, color: c666 },
  dot: { width: 16, height: 16, borderRadius: 8 },
});
