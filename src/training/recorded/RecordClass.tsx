import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { Button } from '../../kit/buttons/Button';
import { useLatest } from '../../kit/form/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useAtReturn } from '../../kit/useAtReturn';
import { useTimeOnScreen, wholeSeconds } from '../../kit/useTimeOnScreen';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/checks';
import { ClassCell } from '../ClassCell';
import { ClassCellType, COURSE_TYPE_VIDEO } from '../enums';
import type { CourseRecord } from '../records';
import { useCatalogue } from '../useCatalogue';

/** The recorded courses that the company can sell, and the ways to win students for them. */
export function RecordClass({ navigation, route }: ScreenProps<'RecordClass'>) {
  const { category, pages, bar, refresh } = useCatalogue({
    type: COURSE_TYPE_VIDEO,
    onChoose: ({ id }) => umeng.onEventWithMap('courseTypeCilck', { type: id }),
    checkedStyle: orangeChip,
  });
  useAtReturn(() => pages.renew());
  useTimeOnScreen('videoClassHome', wholeSeconds);

  const openGiven = useLatest(() => {
    const { id } = route.params ?? {};
    if (id !== undefined && !isEmpty(id)) {
      pageTool.navigate(navigation, 'RecordClassDetail', { id });
    }
  });
  useEffect(openGiven, [openGiven]);

  const source = category?.name ?? undefined;
  const drawCourse = useCallback(
    (course: CourseRecord) => (
      <ClassCell
        item={course}
        type={ClassCellType.class_list}
        onClick={({ id }) => pageTool.navigate(navigation, 'RecordClassDetail', { id, source })}
        onBtnClick={({ id, name, subTitle, coverUrl }) =>
          pageTool.navigate(navigation, 'RecordClassAdvertising', {
            id,
            title: name ?? undefined,
            subTitle: subTitle ?? undefined,
            coverUrl: coverUrl ?? undefined,
            fromSource: '1',
          })
        }
        onSale={() => pageTool.navigate(navigation, 'RecordClassManager', {})}
      />
    ),
    [navigation, source],
  );

  return (
    <View style={viewStyle.style.page}>
      <PagedSectionList
        pages={pages}
        header={
          <Advertising
            type={AdvertisingTypeEnum.record_calss}
            navigation={navigation}
            needMargin={false}
          />
        }
        bar={bar}
        onRefresh={refresh}
        renderItem={drawCourse}
        emptyText="暂无数据"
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

const { font, background, place, space, bottomSafeHeight } = viewStyle;

const orangeChip = {
  borderColor: font.color.orange,
  backgroundColor: place.orangeTag,
  fontColor: font.color.orange,
};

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
