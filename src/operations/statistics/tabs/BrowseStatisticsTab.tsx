/*
 * Shows a month's calls, messages and views as one text above a table of its days, with a button
 * that opens their explanation. The table does the loading and hands its total up, while this
 * component keeps just that text and whether the help is open. The card therefore follows the
 * month that the user picks in the table.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { MonthStatisticsTable } from '../traffic/MonthStatisticsTable';
import { BrowseHelp } from './BrowseHelp';

/** How often the pages that the shop shares were seen and acted on. */
export function BrowseStatisticsTab() {
  // Undefined until the table reports a total, and again when it reports undefined; the card then
  // shows '--/--/--'. The setter is passed down as it is because React keeps its identity: the
  // table's effect depends on the callback and would run after each render if it were an inline
  // function.
  const [total, setTotal] = useState<string>();
  const [isHelpOpen, setHelpOpen] = useState(false);
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.band}>
        <View style={styles.card}>
          <Text style={text.body}>电话/留言/浏览</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
            {total ?? '--/--/--'}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="说明"
            hitSlop={10}
            style={styles.help}
            onPress={() => setHelpOpen(true)}
          >
            <Icon iconCode={glyphs.help} style={styles.helpGlyph} />
          </TouchableOpacity>
        </View>
      </View>
      <MonthStatisticsTable type={0} onTotalCount={setTotal} />
      <BrowseHelp visible={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </View>
  );
}

const { text, space, radius, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 110,
    backgroundColor: background.white,
  },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.line,
    width: 160,
    height: 86,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderColor: grey.line,
    borderRadius: radius.card,
  },
  total: { ...text.page, color: font.color.main },
  help: { position: 'absolute', top: 4, right: 4 },
  helpGlyph: { fontSize: 16, color: font.color.c999 },
});
