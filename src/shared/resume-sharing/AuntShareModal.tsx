import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Text, TouchableOpacity } from '../../look/primitives';
import { useLater } from '../../kit/time/useLater';
import { useLatest } from '../../kit/useLatest';
import { usePoster } from '../../kit/usePoster';
import { ShareTarget, type ShareTargetProps } from '../../kit/sheets/ShareTarget';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { Id } from '../../services/request/sent';
import type { AuntRecord } from '../worker/records';
import { resumeAddress } from './resumeAddress';
import { ResumeCardPreview } from './ResumeCardPreview';
import {
  copyResumeText,
  shareResumeCard,
  shareResumePage,
  type CardTarget,
  type OnSharePage,
  type PageTarget,
} from './shareResume';
import { pageTexts, resumeText, shownName } from './shareTexts';
import { useCardTemplate } from './useCardTemplate';
import { useShareDetails } from './useShareDetails';

export interface AuntShareModalProps {
  visible: boolean;
  aunt: AuntRecord;
  /** Shares this saved state of the résumé in place of the present one. */
  snapshotId?: Id;
  /** Whether the card's preview is shown at first. */
  showPreview?: boolean;
  showCircle?: boolean;
  showCard?: boolean;
  showLink?: boolean;
  showSms?: boolean;
  /** Asks the caller to hide the sheet, which never hides itself. */
  onCancel?: () => void;
  /** In place of the sheet's own sharing. */
  onShare?: OnSharePage;
  onCard?: (target: CardTarget, file: string) => void;
}

/** Time for the toast about the copied text, before WeChat covers it. */
const COPY_DELAY = 1000;

/** The bottom sheet through which a worker's résumé is shared. */
export function AuntShareModal({
  visible,
  aunt,
  snapshotId,
  showPreview = true,
  showCircle = true,
  showCard = true,
  showLink = true,
  showSms = true,
  onCancel,
  onShare,
  onCard,
}: AuntShareModalProps) {
  const [isPreviewShown, setPreviewShown] = useState(showPreview);
  const [showShopInfo, setShowShopInfo] = useState(true);
  const [template, chooseTemplate] = useCardTemplate(visible);
  const address = resumeAddress({ auntId: aunt.id, snapshotId, showShopInfo });
  const details = useShareDetails(visible, aunt, address);
  const isWaiting = details.shop.state === 'loading';
  const nameOf = (worker: AuntRecord) => shownName(worker, details.isSurnameOnly, showShopInfo);
  const later = useLater();

  /** For the worker whose sheet was tapped, with the switch as it stands now. */
  const sharePage = useLatest((worker: AuntRecord, target: PageTarget) => {
    const { title, description, text } = pageTexts(worker, nameOf(worker));
    const page = resumeAddress({ auntId: worker.id, snapshotId, showShopInfo });
    if (onShare) {
      onShare(target, page, title, description, text);
      return;
    }
    onCancel?.();
    shareResumePage(worker, target, page, title, description, text);
  });

  const poster = usePoster({
    from: [details.code, !showShopInfo && details.unmarkedPhotos],
    code: details.code.value,
    failed: '卡片生成失败，请重试',
  });
  const shareCard = useLatest((worker: AuntRecord, target: CardTarget) => {
    // Hidden meanwhile, or opened for another worker: her card is not the one asked for.
    if (!visible || worker.id !== aunt.id) return;
    void poster.send((file) => {
      if (onCard) {
        onCard(target, file);
        // The file is the caller's from now on.
        return new Promise(() => {});
      }
      onCancel?.();
      return shareResumeCard(target, file);
    });
  });

  const copyText = useLatest(() => copyResumeText(resumeText(aunt, nameOf(aunt))));
  const afterCopy = (step: () => void) => () => {
    copyText();
    later(step, COPY_DELAY);
  };
  const page = (target: PageTarget) => () => sharePage(aunt, target);
  const cardTo = (target: CardTarget) => afterCopy(() => shareCard(aunt, target));

  const targets = [
    { title: '微信', picture: 'WEIXIN', press: page('WEIXIN') },
    showCircle && {
      title: '朋友圈',
      picture: 'WEIXIN_CIRCLE',
      press: afterCopy(page('WEIXIN_CIRCLE')),
    },
    showCard && {
      title: '分享名片到微信',
      picture: 'WEIXIN',
      press: cardTo('WEIXIN'),
      strip: '名片',
      isNew: true,
    },
    showCard && {
      title: '分享名片到朋友圈',
      picture: 'WEIXIN_CIRCLE',
      press: cardTo('WEIXIN_CIRCLE'),
      strip: '名片',
      isNew: true,
    },
    showLink && { title: '复制简历\n链接', picture: 'LINK', press: page('LINK') },
    showSms && { title: '短信', picture: 'SMS', press: page('SMS') },
  ].filter((target) => !!target) as ShareTargetProps[];

  return (
    <SheetFrame
      visible={visible}
      onCancel={onCancel}
      above={
        (isPreviewShown || showCard) && (
          <ResumeCardPreview
            poster={poster}
            isShown={isPreviewShown}
            template={template}
            onChoose={chooseTemplate}
            card={{
              aunt,
              shownName: nameOf(aunt),
              showShopInfo,
              photos: (showShopInfo ? aunt.photoVideo?.photos : details.unmarkedPhotos.value) ?? [],
              qrPicture: details.code.value ?? '',
            }}
          />
        )
      }
    >
      <View style={styles.options}>
        <TouchableOpacity
          accessibilityRole="switch"
          accessibilityState={{ checked: showShopInfo }}
          style={styles.shop}
          onPress={() => setShowShopInfo(!showShopInfo)}
        >
          <ChoiceMark isOn={showShopInfo} size={18} style={styles.tick} />
          <Text style={styles.shopText}>展示门店信息</Text>
        </TouchableOpacity>
        {!snapshotId && (
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.preview}
            onPress={() => setPreviewShown(!isPreviewShown)}
          >
            <Text numberOfLines={1} style={styles.previewText}>
              点击预览{getAuntCallName()}名片
            </Text>
          </TouchableOpacity>
        )}
      </View>
      {/* Names are not known before the shop has answered. */}
      <View pointerEvents={isWaiting ? 'none' : 'auto'} style={isWaiting && styles.waiting}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.targets}
        >
          {targets.map((target) => (
            <ShareTarget
              key={target.title}
              {...target}
              press={() => details.withShop(target.press)}
            />
          ))}
        </ScrollView>
      </View>
    </SheetFrame>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  options: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shop: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    padding: space.edge,
  },
  tick: { lineHeight: 20 },
  shopText: { ...text.body, color: font.color.c666 },
  preview: { flexShrink: 1, padding: space.edge },
  previewText: { ...text.body, fontWeight: 'bold' },
  waiting: { opacity: 0.4 },
  targets: {
    flexGrow: 1,
    paddingHorizontal: space.line,
    paddingTop: space.gap,
    paddingBottom: space.edge,
  },
});
