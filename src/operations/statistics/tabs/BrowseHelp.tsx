/*
 * Shows a layer that explains the three numbers of the browse statistics, line by line, with a
 * round X button below the box. It holds no state: the parent decides through `visible`, and both
 * the layer and the button report through the same onClose.
 */
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';

/**
 * Each text also serves as its React key below, so no two of them may be equal.
 */
const lines = [
  '例如“3/1/40”，依次是电话、留言和浏览的次数：',
  '电话：访客当天在简历等页面点击拨号按钮的次数，不代表已经接通。',
  '留言：访客当天留下的留言条数。',
  '浏览：页面当天被打开的次数。',
  '多转发热文，让更多客户看到您的门店。',
];

interface BrowseHelpProps {
  visible: boolean;
  onClose: () => void;
}

/** What the three numbers count. */
export const BrowseHelp = ({ visible, onClose }: BrowseHelpProps) => (
  <Layer visible={visible} onClose={onClose} shade={colours.dialogShade}>
    <View style={styles.box}>
      {lines.map((line) => (
        <Text key={line} style={text.body}>
          {line}
        </Text>
      ))}
    </View>
    <TouchableOpacity accessibilityRole="button" style={styles.close} onPress={onClose}>
      <Text style={styles.x}>X</Text>
    </TouchableOpacity>
  </Layer>
);

/**
 * Read by the component only when it renders, by which time the whole module has been evaluated,
 * so it may stand below it.
 */
const { text, space, radius, font, colours, background } = viewStyle;

const styles = StyleSheet.create({
  box: {
    gap: space.gap,
    width: 256,
    padding: 16,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    marginTop: space.wide,
    borderWidth: 1,
    borderColor: font.color.white_0_8,
    borderRadius: 20,
  },
  x: { fontSize: 18, color: font.color.white },
});
