/*
 * Shows the recorded courses by category and leads on to their details, their promotion and the
 * company's shelf. The catalogue hook supplies both the chosen category and the list, whose
 * properties go straight into the section list below an advertisement. If the route carries a
 * course id, the detail screen is opened on top right after mounting. The footer leads to the
 * course settings and to promoting all courses at once.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { useLatest } from '../../kit/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { useTimeOnScreen, wholeSeconds } from '../../kit/time/useTimeOnScreen';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isEmpty } from '../../services/values/checks';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { ClassCell } from '../ClassCell';
import { ClassCellType, COURSE_TYPE_VIDEO } from '../enums';
import type { CourseRecord } from '../records';
import { useCatalogue } from '../useCatalogue';

/** The recorded courses that the company can sell, and the ways to win students for them. */
export function RecordClass({ navigation, route }: ScreenProps<'RecordClass'>) {
  const { category, list } = useCatalogue({
    type: COURSE_TYPE_VIDEO,
    onChoose: ({ id }) => umeng.onEventWithMap('courseTypeCilck', { type: id }),
    checkedStyle: orangeChip,
  });
  useTimeOnScreen('videoClassHome', wholeSeconds);

  // Serves callers that want a certain course: the list is still mounted below, so going back from
  // the detail ends here. Without parameters or with an empty id the screen just stays on the
  // list.
  const openGiven = useLatest(() => {
    const { id } = route.params ?? {};
    if (id !== undefined && !isEmpty(id)) {
      pageTool.navigate(navigation, 'RecordClassDetail', { id });
    }
  });
  // Runs after mounting, and again only if openGiven becomes another function.
  useEffect(openGiven, [openGiven]);

  // The detail screen is told the name of the category it was opened from. A null name turns into
  // undefined, which leaves the parameter unset.
  const source = category?.name ?? undefined;
  const open = useLatest(({ id }: CourseRecord) =>
    pageTool.navigate(navigation, 'RecordClassDetail', { id, source }),
  );
  // Hands over one course with fromSource "1". The footer opens the same screen with "2" and no
  // id, which stands for all courses. Null texts and pictures become undefined, as the parameters
  // are optional.
  const promote = useLatest(({ id, name, subTitle, coverUrl }: CourseRecord) =>
    pageTool.navigate(navigation, 'RecordClassAdvertising', {
      id,
      title: name ?? undefined,
      subTitle: subTitle ?? undefined,
      coverUrl: coverUrl ?? undefined,
      fromSource: '1',
    }),
  );
  const openShelf = useLatest(() => pageTool.navigate(navigation, 'RecordClassManager', {}));

  return (
    <View style={viewStyle.style.page}>
      <PagedSectionList
        {...list}
        header={<Advertising type={AdvertisingTypeEnum.record_calss} navigation={navigation} />}
        renderItem={(course) => (
          <ClassCell
            item={course}
            type={ClassCellType.class_list}
            onClick={open}
            onBtnClick={promote}
            onSale={openShelf}
          />
        )}
      />
      <View style={styles.foot}>
        <Button
          outlined
          size="foot"
          title="课程配置"
          color={font.color.c333}
          style={styles.settings}
          onPress={() => pageTool.navigate(navigation, 'ClassConfig')}
        />
        <Button
          size="foot"
          title="分享全部课程全面招生"
          glyph={glyphs.share}
          style={styles.share}
          onPress={() =>
            pageTool.navigate(navigation, 'RecordClassAdvertising', { fromSource: '2' })
          }
        />
      </View>
    </View>
  );
}

/**
 * These constants stand below the component, which reads them only when it renders, after the
 * whole module has run. The styles use them at once, so they have to come first.
 */
const { font, background, colours, space, bottomSafeHeight } = viewStyle;

/**
 * Created once for the module, so each render passes the same object to the catalogue.
 */
const orangeChip = {
  borderColor: font.color.orange,
  backgroundColor: colours.orangeTag,
  fontColor: font.color.orange,
};

/**
 * A safe height of 0 falls back to the usual gap, so the footer's buttons do not touch the edge on
 * screens without a reserved area at the bottom.
 */
const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    columnGap: space.edge,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight || space.gap,
    backgroundColor: background.white,
  },
  // A third and the rest, as far as both texts fit.
  settings: { flexGrow: 1 },
  share: { flexGrow: 2, backgroundColor: background.orange },
});
