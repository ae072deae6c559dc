import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { LatticePickerItem } from '../../kit/form/items/LatticePickerItem';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/MessageTips';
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
  const options = choices.map((choice) => ({ ...choice, text: choice.value }));
  return (
    <ConfirmDialog
      visible={visible}
      isHideFloorBts
      msg="这位阿姨是否合适？请选择下方选项给对方一个反馈吧！"
      onCancel={onCancel}
      contentView={
        <View>
          <LatticePickerItem
            type="single"
            showNum={4}
            needOkFlag={false}
            dataSource={options}
            value={options.filter(({ key }) => key === chosen?.key)}
            onSelect={([choice]) => choice && setChosen(choice)}
            style={styles.choices}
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

const styles = StyleSheet.create({
  choices: { marginHorizontal: -viewStyle.space.edge },
});
