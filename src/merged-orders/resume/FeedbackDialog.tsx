import { useState } from 'react';
import { ChipsRow } from '../../kit/form/rows';
import { View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { MessageTips } from '../../services/feedback/MessageTips';
import { ConfirmDialog } from '../../kit/dialogs/ConfirmDialog';
import type { OrderDictEntry } from '../../shared/merged-order/api';

interface FeedbackDialogProps {
  visible: boolean;
  choices: readonly OrderDictEntry[];
  onCancel: () => void;
  onSubmit: (choice: OrderDictEntry) => void;
}

/** Asks what the publisher tells the company that has recommended the worker. */
export function FeedbackDialog({ visible, choices, onCancel, onSubmit }: FeedbackDialogProps) {
  const [chosen, setChosen] = useState<OrderDictEntry>();
  return (
    <ConfirmDialog
      visible={visible}
      isHideFloorBts
      msg="这位阿姨是否合适？请选择下方选项给对方一个反馈吧！"
      onCancel={onCancel}
      contentView={
        <View>
          <ChipsRow
            isInset
            columns={3}
            hasTick={false}
            options={choices.map((choice) => ({ text: choice.value, value: choice }))}
            value={chosen}
            onChange={setChosen}
          />
          <Button
            title="确定"
            onPress={() => (chosen ? onSubmit(chosen) : MessageTips.showTips('请选择一个反馈～'))}
          />
        </View>
      }
    />
  );
}
