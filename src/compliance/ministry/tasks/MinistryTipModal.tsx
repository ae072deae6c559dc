import { Layer } from '../../../look/layer/Layer';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { HUDAlertTips } from '../../../kit/dialogs/HUDAlertTips';

interface MinistryTipModalProps {
  modalVisible: boolean;
  tipText?: string | null;
  buttonText?: string | null;
  /** Opens or closes it. */
  showOrHidden: () => void;
  /** Runs after the button has closed it. */
  actionCallback: () => void;
}

/** A notice around the ministry's platform, with one thing to do. */
export const MinistryTipModal = ({
  modalVisible,
  tipText,
  buttonText,
  showOrHidden,
  actionCallback,
}: MinistryTipModalProps) => (
  <Layer visible={modalVisible} onClose={showOrHidden}>
    <HUDAlertTips
      close={showOrHidden}
      config={{
        iconCode: glyphs.caution,
        title: tipText ?? '',
        titleStyle,
        buttons: [{ text: buttonText || '确定' }],
        btnClickCallback: actionCallback,
        hasMarkBelow: true,
      }}
    />
  </Layer>
);

const titleStyle = {
  ...viewStyle.text.row,
  fontWeight: 'normal',
  color: viewStyle.font.color.white,
} as const;
