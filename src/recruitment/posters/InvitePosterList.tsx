import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { TopBar } from '../../kit/bars/TopBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryAunts } from '../../shared/worker/api';

const COLUMNS = 5;
/** From this width on the whole hint has room in the field. */
const WHOLE_HINT = 370;
const SIZE_100 = '?x-oss-process=image/resize,m_lfit,h_100,w_100/quality,Q_100';

/** Digits are looked for among the phone numbers, any other text among the names. */
function searchOf(text?: string) {
  if (text === undefined) return {};
  return parseInt(text, 10) ? { phone: text } : { nameLike: text };
}

/** Whose referral posters are to be seen. */
export function InvitePosterList({ navigation }: ScreenProps<'InvitePosterList'>) {
  const { width } = useWindowDimensions();
  const [text, setText] = useState<string>();
  const pages = usePages({ pageSize: 20, ...searchOf(text) }, queryAunts);
  return (
    <View style={styles.page}>
      <TopBar isWhite onBack={() => goBack(navigation)}>
        <SearchBar
          {...whiteSearchBar}
          placeholder={`请输入家政员姓名或手机号${width < WHOLE_HINT ? '' : '进行搜索'}`}
          value={text}
          searchCallback={setText}
          style={styles.field}
        />
      </TopBar>
      <PagedRows
        pages={pages}
        numColumns={COLUMNS}
        renderItem={({ id, auntHeadPhoto, identity }) => (
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.worker, { width: width / COLUMNS - 1 }]}
            onPress={() =>
              id &&
              pageTool.navigate(navigation, 'InvitePosterDetail', {
                auntId: id,
                auntName: identity?.name ?? '',
              })
            }
          >
            <Image
              source={{
                uri: auntHeadPhoto
                  ? resized(auntHeadPhoto, SIZE_100)
                  : viewStyle.defaultHeader.defaultAunt,
              }}
              style={styles.photo}
            />
            <Text numberOfLines={1} style={viewStyle.text.note}>
              {identity?.name}
            </Text>
          </TouchableOpacity>
        )}
      />
    </View>
  );
}

const { space, radius, grey, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  field: { flex: 1, paddingLeft: 0 },
  worker: {
    alignItems: 'center',
    rowGap: space.line,
    paddingVertical: space.gap,
    paddingHorizontal: 2,
  },
  photo: { width: 48, height: 48, borderRadius: radius.tag, backgroundColor: grey.page },
});
