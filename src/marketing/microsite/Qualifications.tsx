import { StyleSheet, View } from 'react-native';
import { FormLabel, formLook } from '../../kit/form/formLook';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Grid } from '../../kit/Grid';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { firstGraphemes } from '../../services/values/graphemes';
import { GlyphLink } from './GlyphLink';

const MOST = 40;
const LONGEST = 6;

interface QualificationsProps {
  entries: string[];
  /** In the order of the choice. */
  chosen: string[];
  onChange: (entries: string[], chosen: string[]) => void;
}

/** What a shop prides itself on, and which of it the site shows. */
export function Qualifications({ entries, chosen, onChange }: QualificationsProps) {
  const press = (entry: string) =>
    onChange(
      entries,
      chosen.includes(entry) ? chosen.filter((each) => each !== entry) : [...chosen, entry],
    );
  const add = () =>
    MessageTips.showHUDInputTips({
      title: '请输入自定义资质',
      desc: '最多6个字哦~',
      maxLength: LONGEST,
      onSubmitText(entry) {
        if (entries.includes(entry)) MessageTips.showTips(`${entry}已经存在`);
        else onChange([...entries, entry], chosen);
      },
    });
  const askToRemove = (index: number) =>
    confirm('确定要删除此资质吗？点击确定即可删除', '确定', () => {
      const left = entries.filter((_, position) => position !== index);
      onChange(
        left,
        chosen.filter((entry) => left.includes(entry)),
      );
    });

  return (
    <View style={formLook.item}>
      <View style={styles.head}>
        <FormLabel text="资质" mark="*" style={styles.label}>
          <Text style={styles.note}>(长按可删除)</Text>
        </FormLabel>
        {entries.length < MOST && <GlyphLink glyph={glyphs.write} text="添加" onPress={add} />}
      </View>
      <Grid columns={4}>
        {entries.map((entry, index) => (
          <ChoiceChip
            key={index}
            text={firstGraphemes(entry, LONGEST)}
            isChosen={chosen.includes(entry)}
            textStyle={chosen.includes(entry) && styles.chosen}
            onPress={() => press(entry)}
            onLongPress={() => askToRemove(index)}
          />
        ))}
      </Grid>
    </View>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: space.gap },
  label: { flex: 1 },
  note: { ...text.hint, marginLeft: space.line },
  chosen: { fontWeight: 'bold' },
});
