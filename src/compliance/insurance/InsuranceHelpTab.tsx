import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Grid } from '../../kit/Grid';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { AutoSizeImage } from '../../kit/viewers/AutoSizeImage';
import { isSame } from '../../services/values/isSame';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import {
  queryHelp,
  queryHelpCategories,
  type HelpCategory,
  type HelpDetail,
  type HelpDocument,
} from './api';

const CLAUSES = '保险条款';

/** What the insurance covers and how it works, by categories. */
export function InsuranceHelpTab({ navigation }: { navigation: Navigation }) {
  const categories = useLoad(queryHelpCategories, [], { quiet: true });
  const [chosen, setChosen] = useState<HelpCategory>();
  const [known, setKnown] = useState<Record<string, HelpDetail>>({});
  const { width } = useWindowDimensions();
  const category = chosen ?? categories.value?.[0];
  const id = category?.id;
  const held = known[String(id)];
  const loaded = useLoad(
    async () => {
      const answer = await queryHelp(id!);
      if (answer) setKnown((last) => ({ ...last, [String(id)]: answer }));
      return answer;
    },
    id !== undefined && !held && [id],
    { quiet: true },
  );
  const detail = held ?? loaded.value;

  function open(group: string, document: HelpDocument) {
    pageTool.pdfPreview(navigation, document.imgList?.[0]?.url ?? '', group);
    umeng.onEventWithMap('insuranceHelp', { type: group });
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={viewStyle.style.page}>
      {categories.value?.length ? (
        <View style={styles.categories}>
          <Grid columns={2} gap={GAP}>
            {categories.value.map((each) => (
              <ChoiceChip
                key={each.id}
                fontSize={14}
                text={each.type}
                isChosen={isSame(each.id, id)}
                onPress={() => setChosen(each)}
              />
            ))}
          </Grid>
        </View>
      ) : (
        <WhyEmpty from={categories} emptyText="暂无保险帮助" />
      )}
      {!!category && !detail && <WhyEmpty from={loaded} />}
      {category?.type === CLAUSES
        ? detail?.helpList?.map((group, index) => (
            <View key={group.id ?? index} style={styles.group}>
              <Text style={styles.title}>{group.type}</Text>
              {group.helpList?.map((document, place) => (
                <TouchableOpacity
                  key={place}
                  accessibilityRole="button"
                  style={styles.document}
                  onPress={() => open(group.type ?? '', document)}
                >
                  <Text style={styles.name}>{document.type}</Text>
                  <RowArrow />
                </TouchableOpacity>
              ))}
            </View>
          ))
        : detail?.imgList?.map(({ url }, index) => (
            <AutoSizeImage key={index} source={{ uri: url ?? '' }} style={{ width }} />
          ))}
    </ScrollView>
  );
}

const { text, space, radius, background, font } = viewStyle;
const GAP = 12;

const styles = StyleSheet.create({
  categories: { padding: space.edge, backgroundColor: background.white },
  group: { padding: space.edge, paddingBottom: 0, rowGap: space.gap },
  title: { ...text.title, color: font.color.c666 },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    padding: space.gap,
    borderRadius: radius.chip,
    backgroundColor: background.EEEEEE,
  },
  name: { ...text.body, flex: 1 },
});
