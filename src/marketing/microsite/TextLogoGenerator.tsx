import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text, TextInput } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { storeCapture, uploadView } from '../../services/pictures/captureView';
import { MessageTips } from '../../services/feedback/MessageTips';
import { firstGraphemes, graphemesOf } from '../../services/values/graphemes';
import { useSend } from '../../kit/sending/useSend';

const LONGEST = 6;

interface TextLogoGeneratorProps {
  /** The user cancels. */
  onClose: () => void;
  /** Gets the address of the new logo. */
  onMade: (address: string) => void;
}

/** Makes a logo of a short name, for shops that have none. */
export function TextLogoGenerator({ onClose, onMade }: TextLogoGeneratorProps) {
  const tile = useRef<View>(null);
  const [name, setName] = useState('');
  const { send } = useSend({
    send: () => uploadView(tile, storeCapture),
    loading: '正在生成...',
    done: '生成成功',
    failed: '上传失败',
    next: onMade,
  });
  function generate() {
    if (!name) MessageTips.showTips('不可为空,请输入字符,1-6个字符以内');
    else if (graphemesOf(name).length > LONGEST)
      MessageTips.showTips('字符长度过长，1-6个字符以内');
    else void send();
  }
  return (
    <EntrySheet visible onClose={onClose}>
      <View style={styles.panel}>
        <Text style={text.title}>请输入企业简称，不得多于6个字</Text>
        <TextInput
          value={name}
          onChangeText={setName}
          placeholder="请输入店铺简称"
          autoCapitalize="none"
          style={styles.input}
        />
        <View ref={tile} collapsable={false} style={styles.tile}>
          <Text numberOfLines={2} style={styles.name}>
            {firstGraphemes(name, LONGEST) || '店铺简介'}
          </Text>
        </View>
        <View style={styles.buttons}>
          <Button outlined size="foot" title="取消" style={styles.button} onPress={onClose} />
          <Button size="foot" title="确定" style={styles.button} onPress={generate} />
        </View>
      </View>
    </EntrySheet>
  );
}

const { text, space, radius, grey, font, background, height, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 284 + bottomSafeHeight,
    paddingTop: space.wide,
    paddingHorizontal: space.edge,
    paddingBottom: space.edge + bottomSafeHeight,
    backgroundColor: background.white,
  },
  input: {
    alignSelf: 'stretch',
    height: height.bar,
    paddingHorizontal: space.edge,
    borderRadius: radius.chip,
    fontSize: 16,
    color: font.color.c333,
    backgroundColor: grey.page,
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    padding: 8,
    backgroundColor: font.color.main,
  },
  name: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: font.color.white },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', columnGap: space.edge },
  button: { flex: 1 },
});
