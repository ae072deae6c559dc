import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShareBottomModal } from '../../../kit/sheets/ShareBottomModal';
import { viewStyle } from '../../../look/viewStyle';
import { useNewest } from '../../../kit/loading/useNewest';
import { usePoster } from '../../../kit/usePoster';
import { SharePlatform } from '../../../services/enums';
import { share } from '../../../services/nativeAPI/share';
import { util } from '../../../services/nativeAPI/util';
import { tellFailure } from '../../../services/feedback/tellFailure';
import type { ExamOrderRecord, ExamStudent } from '../records';
import { examPage } from './examPage';
import { CARD, ExamQrCard } from './ExamQrCard';

export interface ExamQrCardHandle {
  /** For all students of the order. */
  showPublicCard: () => void;
  showPrivateCard: (student: ExamStudent) => void;
}

interface ExamQrCardModalProps {
  ref?: Ref<ExamQrCardHandle>;
  orderDetail: ExamOrderRecord;
}

const CODE = 180;
const { black, white } = viewStyle.font.color;
const { weixin, weixin_circle: moments } = viewStyle.shareIcon;
const targets = [
  { title: '分享微信', uri: weixin, shareType: SharePlatform.WEIXIN },
  { title: '分享朋友圈', uri: moments, shareType: SharePlatform.WEIXIN_CIRCLE },
];

const makeCode = (student?: ExamStudent): Promise<string> =>
  util.createQRCode(examPage(student), CODE, CODE, undefined, black, white, 0);

/** Makes the code of an exam, and shares it on a card. */
export function ExamQrCardModal({ ref, orderDetail }: ExamQrCardModalProps) {
  const [shown, setShown] = useState<{ code: string; student?: ExamStudent }>();
  const newest = useNewest();

  // A code that comes late must not stand on the card that was asked for after it.
  const show = (student?: ExamStudent) =>
    newest(makeCode(student)).then(
      (address) =>
        setShown({ student, code: /^\w+:/.test(address) ? address : `file://${address}` }),
      tellFailure,
    );
  useImperativeHandle(ref, () => ({
    showPublicCard: () => void show(),
    showPrivateCard: (student) => void show(student),
  }));

  const poster = usePoster({
    from: [],
    code: shown?.code,
    size: CARD,
    failed: '卡片生成失败，请重试',
  });

  return (
    <ShareBottomModal
      visible={!!shown}
      btnDataList={targets}
      onShare={(platform) =>
        poster.send((picture) => {
          setShown(undefined);
          return share.shareImage(picture, platform as SharePlatform);
        })
      }
      onCancel={() => setShown(undefined)}
      contentView={
        shown && (
          <View style={styles.place}>
            <View style={styles.scaled}>
              <ExamQrCard poster={poster} orderDetail={orderDetail} {...shown} />
            </View>
          </View>
        )
      }
    />
  );
}

const SCALE = 0.50625;

const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: CARD.width * SCALE,
    height: CARD.height * SCALE,
    marginBottom: viewStyle.space.wide,
  },
  scaled: { ...CARD, transform: [{ scale: SCALE }] },
});
