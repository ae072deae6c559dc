import { Layer } from '../../look/layer/Layer';
import { glyphs } from '../../look/glyphs';
import { HUDAlertTips } from '../../kit/dialogs/HUDAlertTips';

interface InterviewTimeLimitModalProps {
  visible: boolean;
  onClick: () => void;
  onDismiss: () => void;
}

/** The day's time for remote interviews is used up. */
export const InterviewTimeLimitModal = ({
  visible,
  onClick,
  onDismiss,
}: InterviewTimeLimitModalProps) => (
  <Layer visible={visible} onClose={onDismiss}>
    <HUDAlertTips
      close={() => {}}
      config={{
        iconCode: glyphs.timer,
        title: '时长提醒',
        desc: '您今日的视频面试时间已达上限\n请明日再来，谢谢使用',
        buttons: [{ text: '确定' }],
        btnClickCallback: onClick,
        onDismiss,
      }}
    />
  </Layer>
);
