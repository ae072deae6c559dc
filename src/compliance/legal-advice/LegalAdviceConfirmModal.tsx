/*
 * Shows a question with two buttons in a layer and hands each press to one of two callbacks. It
 * keeps no state: a press hides nothing by itself, so the owner has to turn modalVisible off.
 */
import { Layer } from '../../look/layer/Layer';
import { viewStyle } from '../../look/viewStyle';
import { HUDAlertTips } from '../../kit/dialogs/HUDAlertTips';

interface LegalAdviceConfirmModalProps {
  modalVisible: boolean;
  title: string;
  content: string;
  leftBnText?: string;
  rightBnText?: string;
  /** Closes it, as the back key does. */
  onLeftPress: () => void;
  onRightPress: () => void;
}

/** A question in the main colour. Its owner shows and hides it. */
export const LegalAdviceConfirmModal = ({
  modalVisible,
  title,
  content,
  leftBnText = '取消',
  rightBnText = '确定',
  onLeftPress,
  onRightPress,
}: LegalAdviceConfirmModalProps) => (
  <Layer visible={modalVisible} onClose={onLeftPress}>
    <HUDAlertTips
      close={() => {}}
      config={{
        title,
        titleStyle,
        desc: content,
        descStyle: white,
        buttons: [{ text: leftBnText }, { text: rightBnText, textStyle: { fontWeight: 'bold' } }],
        // The index follows the order of the buttons array: 0 is the left button, and anything
        // else counts as the right one.
        btnClickCallback: (index) => (index === 0 ? onLeftPress() : onRightPress()),
      }}
    />
  </Layer>
);

/**
 * Can stand below the component that uses it, because the component's body first runs when the
 * module has been evaluated.
 */
const white = { color: viewStyle.font.color.white };
const titleStyle = { ...viewStyle.text.page, ...white };
