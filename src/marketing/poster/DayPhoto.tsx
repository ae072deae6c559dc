import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipsRow } from '../../kit/form/rows';
import { LoadFailed } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { useSend } from '../../kit/sending/useSend';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { viewStyle } from '../../look/viewStyle';
import { hostHasPage } from '../../services/nativeAPI/hostPages';
import { umeng } from '../../services/nativeAPI/umeng';
import type { UserInfo } from '../../services/login/loginRecord';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { querySharer } from '../../services/staff';
import { tellFailure } from '../../services/feedback/tellFailure';
import { queryCategories } from './api';
import { DailyPosterGrid } from './DailyPosterGrid';
import { COURSES, type DailyPoster } from './records';

const ALL = '全部';

async function offeredCategories() {
  const categories = await queryCategories();
  return [ALL, ...categories.filter((lab) => lab !== COURSES)];
}

const editorConfig = (user: UserInfo | null, { picUrl }: DailyPoster) => ({
  pageTitle: '海报编辑',
  needUserInfo: true,
  shopName: user?.companyName ?? '',
  userName: user?.name ?? '',
  userPhone: `${user?.name ?? ''}(${user?.phone ?? ''})`,
  imageUrl: [picUrl ?? ''],
  qrcode: user?.personQrcode ?? '',
  clipBgPercent: 0,
  headEditBg: viewStyle.background.white,
  needOneselfHandlerShare: false,
});

/** Ready-made posters, to be shared under the user's own name. */
export function DayPhoto({ navigation }: ScreenProps<'DayPhoto'>) {
  const categories = useLoad(offeredCategories);
  const [lab, setLab] = useState(ALL);
  useTimeOnScreen('posterPromotionHome', (seconds) => ({ duration: Math.floor(seconds) }));

  /** Opens a poster under the user's name: nobody could call from one without it. */
  const { send: openNamed } = useSend({
    send: (_poster: DailyPoster) => querySharer(),
    loading: '',
    stays: true,
    next(sharer, poster) {
      if (poster.lab === COURSES) {
        const { name, phone, photo } = sharer ?? {};
        pageTool.navigate(navigation, 'DayPhotoCreateImage', {
          selectPhoto: poster,
          user: { name, phone, photo },
        });
        // The host's page goes its own way.
      } else void appTool.posterEdit(editorConfig(sharer, poster)).catch(tellFailure);
    },
  });
  function open(poster: DailyPoster) {
    if (poster.lab === COURSES || hostHasPage()) void openNamed(poster);
    else {
      pageTool.navigate(navigation, 'DayPhotoEditPoster', { photoUrlList: [poster.picUrl ?? ''] });
    }
  }

  if (categories.state === 'failed' && !categories.value) {
    return <LoadFailed retry={categories.load} failure={categories.failure} />;
  }
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.labs}>
        <ChipsRow
          options={categories.value}
          value={lab}
          hasTick={false}
          onChange={(chosen) => {
            setLab(chosen);
            umeng.onEventWithMap('posterTypeCilck', { type: chosen });
          }}
        />
      </View>
      {!!categories.value && <DailyPosterGrid lab={lab === ALL ? '' : lab} itemClick={open} />}
    </View>
  );
}

const styles = StyleSheet.create({
  labs: { backgroundColor: viewStyle.background.white },
});
