/*
 * Shows the résumé templates in two columns and hands the chosen one to the caller. A tap on a
 * cover puts its template into shown, which opens TemplatePicturesModal with all its pictures;
 * closing clears it again. The button below a cover leaves the screen and gives the whole template
 * to the callback of the route.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { queryResumeTemplates } from '../api';
import type { ResumeTemplateRecord } from '../routes';
import { TemplatePicturesModal } from './TemplatePicturesModal';

/** Chooses how the résumés of a shop's workers look. */
export function ResumeTemplate({ navigation, route }: ScreenProps<'ResumeTemplate'>) {
  const { templateId, callback } = route.params;
  // 47 covers the three gaps of 15, left, between and right, and 2 to spare. A window 375 wide
  // gives columns of 164, and 2 × 164 + 45 = 373 fits.
  const width = (useWindowDimensions().width - 47) / 2;
  // The template whose pictures are open; undefined means that the modal is closed.
  const [shown, setShown] = useState<ResumeTemplateRecord>();
  const pages = usePages({ pageSize: 100 }, queryResumeTemplates);
  return (
    <View style={styles.page}>
      <PagedRows
        pages={pages}
        numColumns={2}
        columnWrapperStyle={styles.line}
        empty={<View />}
        footer={null}
        renderItem={(template) => {
          // A template without a first picture gets no cover, and with it no way to open the
          // modal, but it can still be chosen.
          const cover = template.templatePicVOList?.[0]?.url;
          // Changes only the title and the opacity of the button: a tap on the template in use
          // hands it over like any other.
          const isUsed = isSame(template.id, templateId);
          return (
            <View style={[styles.template, { width }]}>
              {!!cover && (
                <TouchableOpacity
                  accessibilityRole="button"
                  accessibilityLabel={`查看${template.name ?? '模板'}`}
                  onPress={() => setShown(template)}
                >
                  <Image source={{ uri: cover }} style={[styles.cover, { width }]} />
                </TouchableOpacity>
              )}
              <Text numberOfLines={1} style={viewStyle.text.body}>
                {template.name}
              </Text>
              <Button
                title={isUsed ? '使用中' : '确定使用'}
                style={isUsed && styles.used}
                onPress={() => leaveWith(navigation, () => callback?.(template))}
              />
            </View>
          );
        }}
      />
      <TemplatePicturesModal
        visible={!!shown}
        imageList={shown?.templatePicVOList ?? []}
        okClick={() => setShown(undefined)}
      />
    </View>
  );
}

const { space, radius, grey, background } = viewStyle;

/**
 * The 47 in the width of a column counts on this number, so a wider gap needs a larger one there,
 * or two columns no longer fit.
 */
const GAP = 15;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  line: { columnGap: GAP, paddingTop: GAP, paddingHorizontal: GAP },
  template: { alignItems: 'center', rowGap: space.gap },
  cover: {
    height: 320,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  used: { opacity: 0.4 },
});
