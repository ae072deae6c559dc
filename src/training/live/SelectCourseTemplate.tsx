/*
 * Offers cover templates by category and passes the tapped one on to an editor. The categories
 * load first, and one of them decides which covers are asked for. The highlighted category and the
 * one whose covers are shown are tracked apart, since a category may lack a name. Once a template
 * is tapped, this screen gives way to the host's editor or the module's own, and the edited
 * address goes to the callback from the route.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PublicChooseBtn } from '../../kit/buttons/PublicChooseBtn';
import { Grid } from '../../kit/Grid';
import { Loaded, LoadFailed } from '../../kit/loading/Loaded';
import { PullIndicator } from '../../kit/loading/PullIndicator';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { Image, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import type { Failure } from '../../services/failure';
import { goBack, replaceScreen, type ScreenProps } from '../../services/navigation/navigation';
import { openAndReport } from '../../services/publicTool/pageTool';
import {
  queryCoverCategories,
  queryCovers,
  type CoverTemplate,
  type CoverTemplateCategory,
} from './api';
import { editCoverInHost, hostEditsCovers, ownCoverEditor } from './coverEditor';

/** Ready-made pictures to begin the cover of a live course with. */
export function SelectCourseTemplate({ navigation, route }: ScreenProps<'SelectCourseTemplate'>) {
  const { callback } = route.params ?? {};
  const categories = useLoad(queryCoverCategories, [], { quiet: true });
  // Undefined until the user taps a category; up to then the first loaded one is highlighted.
  const [chosen, setChosen] = useState<CoverTemplateCategory>();
  /** A category without a name has no templates: those of the last one stay. */
  const [named, setNamed] = useState<CoverTemplateCategory>();
  const category = chosen ?? categories.value?.[0];
  // The named category tapped last wins, and before such a tap the highlighted one counts if it
  // has a name. After tapping a named A and then a nameless B, B is highlighted while the covers
  // of A remain.
  const filled = named ?? (category?.name ? category : undefined);
  const cateId = filled?.id ?? '';

  // Passes false in place of the arguments as long as there is no category to ask about, such as
  // before the categories have arrived.
  const covers = useLoad(queryCovers, filled ? [cateId] : false, {
    failed: (failure: Failure) => `查询失败,${failure.message}`,
  });
  // Leaves only if there is nothing to show. When a refresh fails after covers were loaded, the
  // value is still there and the screen stays.
  useLeaveIf(navigation, covers.state === 'failed' && !covers.value);

  // Moves the highlight in any case, but the covers only for a category with a name.
  function choose(next: CoverTemplateCategory) {
    setChosen(next);
    if (next.name) setNamed(next);
  }
  /** The editor lies over the form that wanted the cover. */
  function edit(templates: CoverTemplate[], startIndex: number) {
    // A second quick tap finds the screen already leaving and does nothing; without this check it
    // could go back twice or open two editors.
    if (!navigation.isFocused()) return;
    // A template without a picture keeps its place as a blank text. Filtering it out would shift
    // the list, and startIndex would point at a different picture.
    const pictures = templates.map(({ imageUrl }) => imageUrl ?? '');
    const take = (address: string) => callback?.(address);
    if (hostEditsCovers()) {
      // Goes back before the host's editor opens, so that closing the editor shows the form
      // waiting for the cover and not this list.
      goBack(navigation);
      editCoverInHost({ imageUrl: pictures, startIndex, needGallerySelectImage: false }, take);
    } else {
      const editor = {
        ...ownCoverEditor,
        photoUrlList: pictures,
        startIndex,
        callback: take,
      };
      // Replaces this screen instead of stacking on it, which gives the same way back as with the
      // host: from the editor straight to the form.
      openAndReport('DayPhotoEditPoster', () =>
        replaceScreen(navigation, 'DayPhotoEditPoster', editor),
      );
    }
  }

  // Without categories there is nothing to choose from, so the failure and a retry take the whole
  // screen.
  if (categories.state === 'failed' && !categories.value)
    return <LoadFailed retry={categories.load} failure={categories.failure} />;
  // The pull indicator turns only when covers are already there and being reloaded; a first load
  // is left to Loaded. If the categories have arrived but none can be filled, no covers are asked
  // for, so the empty notice is shown directly.
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.categories}>
        <Grid columns={4} gap={10}>
          {(categories.value ?? []).map((each) => (
            <PublicChooseBtn
              key={each.id}
              title={each.name}
              checked={each.id === category?.id}
              click={() => choose(each)}
              style={styles.category}
            />
          ))}
        </Grid>
      </View>
      <ScrollView
        contentContainerStyle={styles.covers}
        refreshControl={
          <PullIndicator
            refreshing={covers.state === 'loading' && !!covers.value}
            onRefresh={covers.load}
          />
        }
      >
        {categories.value && !filled ? (
          <ListEmptyView noDataTipText="暂无数据" />
        ) : (
          <Loaded from={covers} isEmpty={(templates) => !templates.length} emptyText="暂无数据">
            {(templates) => (
              <Grid columns={2} gap={viewStyle.space.edge}>
                {templates.map(({ id, imageUrl }, index) => (
                  <TouchableOpacity
                    key={id ?? index}
                    accessibilityRole="imagebutton"
                    accessibilityLabel={`封面${index + 1}`}
                    onPress={() => edit(templates, index)}
                  >
                    <Image source={{ uri: imageUrl ?? '' }} style={styles.cover} />
                  </TouchableOpacity>
                ))}
              </Grid>
            )}
          </Loaded>
        )}
      </ScrollView>
    </View>
  );
}

const { space, radius, grey, background } = viewStyle;

const styles = StyleSheet.create({
  categories: { padding: space.edge, backgroundColor: background.white },
  category: { height: 34, paddingHorizontal: 4 },
  covers: { padding: space.edge },
  cover: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderRadius: radius.chip,
    backgroundColor: grey.frame,
  },
});
