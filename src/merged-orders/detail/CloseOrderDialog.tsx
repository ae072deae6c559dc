/*
 * Shows a confirming dialog with three fixed reasons as radio buttons and passes the chosen text
 * to `onSubmit`. The choice is local state, while the parent owns `visible`, so a sending that
 * fails can leave the dialog open with the reason still marked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { ConfirmDialog } from '../../kit/dialogs/ConfirmDialog';

/**
 * Each text is label, React key, chosen value and the reason handed over in one. They must differ
 * from each other, and a new wording also changes what the parent receives.
 */
const reasons = ['在这合单成功了', '在其他渠道合单成功了', '不需要合单了'];

interface CloseOrderDialogProps {
  visible: boolean;
  onCancel: () => void;
  onSubmit: (reason: string) => void;
}

/** Asks why an order is closed. The answer stays chosen for the next time. */
export function CloseOrderDialog({ visible, onCancel, onSubmit }: CloseOrderDialogProps) {
  // The empty text means that nothing is chosen yet; confirming then shows a tip and does not call
  // `onSubmit`.
  const [chosen, setChosen] = useState('');
  return (
    <ConfirmDialog
      visible={visible}
      msg=" 关闭合单后，将不再接收他人投递的简历，是否确认关闭？"
      submitText="确定关闭"
      onCancel={onCancel}
      onSubmit={() => (chosen ? onSubmit(chosen) : MessageTips.showTips('请选择关闭理由～'))}
      contentView={
        <View style={styles.reasons}>
          {reasons.map((reason) => {
            const isChosen = reason === chosen;
            return (
              <TouchableOpacity
                key={reason}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                style={[styles.reason, isChosen && viewStyle.style.selectState]}
                onPress={() => setChosen(reason)}
              >
                <Text style={[viewStyle.text.body, isChosen && styles.chosen]}>{reason}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
      }
    />
  );
}

const { space, radius, grey, font } = viewStyle;

const styles = StyleSheet.create({
  reasons: { rowGap: space.gap, marginBottom: space.edge },
  reason: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 34,
    borderWidth: 1,
    borderColor: grey.page,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  chosen: { color: font.color.main },
});
