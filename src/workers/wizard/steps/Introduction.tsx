import Clipboard from '@react-native-clipboard/clipboard';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { PublicButton } from '../../../kit/buttons/PublicButton';
import { fitted } from '../../../kit/form/items/TextBox';
import { NotesRow } from '../../../kit/form/rows';
import { useLatest } from '../../../kit/useLatest';
import { viewStyle } from '../../../look/viewStyle';
import { joined } from '../../../services/values/joined';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { OptionSheet } from './OptionSheet';
import type { OptionStepProps } from './stepProps';

const LONGEST = 1000;

/** An iPhone asks whether the app may paste, and gives an empty text where it may not. */
const nothingOf = (pasted: string) =>
  Platform.OS === 'ios' && !pasted ? '没有可粘贴的内容，或未允许粘贴' : '粘贴板无内容';

/** A few words about the worker: typed, pasted or put together from phrases. */
export function Introduction({ aunt, dispatch, auntCommonOption }: OptionStepProps<'description'>) {
  const [isOpen, setOpen] = useState(false);
  const text = aunt.description?.description ?? '';
  const change = (description: string) => dispatch({ type: 'description', value: { description } });
  /** Whether all of it has found room. */
  const append = (longer: string) => {
    const fitting = fitted(longer, text, LONGEST);
    change(fitting);
    return fitting === longer;
  };

  const take = useLatest((pasted: string) => {
    // What an Android phone gives for a copied picture or file.
    const isNone = Platform.OS === 'android' && pasted === 'null';
    if (isNone || !pasted.trim()) {
      MessageTips.showTips(nothingOf(pasted));
      return;
    }
    // What found no room can still be pasted elsewhere.
    if (!append(text + pasted)) return;
    Clipboard.setString('');
    MessageTips.showTips('粘贴板已清空');
  });
  const paste = () => Clipboard.getString().then(take, () => {});

  return (
    <>
      <NotesRow
        label="一句话简介"
        placeholder="请用简短文字介绍一下自己"
        maxLength={LONGEST}
        value={text}
        onChange={change}
      >
        <View style={styles.buttons}>
          <PublicButton value="粘贴" onPress={paste} />
          <PublicButton value="快速输入" onPress={() => setOpen(true)} />
        </View>
      </NotesRow>
      {isOpen && (
        <OptionSheet
          title="快速输入"
          from={auntCommonOption}
          list="evalList"
          onChoose={(phrases) => append(joined([text, ...phrases], ','))}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

const { edge } = viewStyle.space;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: edge, marginTop: edge },
});
