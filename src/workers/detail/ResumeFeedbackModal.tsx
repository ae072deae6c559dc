import { useState } from 'react';
import { ActivityIndicator, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LatticePickerItem } from '../../kit/form/items/LatticePickerItem';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import type { FeedbackEntry } from '../api';

export interface ResumeFeedbackModalProps {
  visible: boolean;
  /** Absent while they load. */
  data?: FeedbackEntry[];
  onConfirm: (option: FeedbackEntry) => void;
}

/** Asks for an answer to the company that recommended the worker. Only a choice closes it. */
export function ResumeFeedbackModal({ visible, data, onConfirm }: ResumeFeedbackModalProps) {
  const { width } = useWindowDimensions();
  const [chosen, setChosen] = useState<FeedbackEntry>();
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={() => {}}
    >
      <View style={styles.layer}>
        <View style={[styles.card, { width: width * 0.8 }]}>
          <Text style={styles.title}>提示</Text>
          <Text style={styles.text}>这位阿姨是否合适？请选择下方选项给对方一个反馈吧！</Text>
          {data ? (
            <LatticePickerItem
              type="single"
              showNum={4}
              needOkFlag={false}
              dataSource={data.map((option) => ({ ...option, text: option.value }))}
              value={chosen ? [{ ...chosen, text: chosen.value }] : []}
              onSelect={([option]) => setChosen(option)}
            />
          ) : (
            <ActivityIndicator style={styles.waiting} color={viewStyle.font.color.main} />
          )}
          <TouchableOpacity
            style={styles.button}
            accessibilityRole="button"
            onPress={() =>
              chosen ? onConfirm(chosen) : MessageTips.showTips('请选择该阿姨反馈信息')
            }
          >
            <Text style={styles.buttonText}>确定</Text>
          </TouchableOpacity>
        </View>
      </View>
    </Modal>
  );
}

const { main, white, c333, c666 } = viewStyle.font.color;

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.black_0_8,
  },
  card: {
    paddingTop: 22,
    paddingHorizontal: 8,
    paddingBottom: 16,
    borderRadius: 8,
    backgroundColor: white,
  },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: c333 },
  text: {
    marginTop: 8,
    marginBottom: 6,
    marginHorizontal: 12,
    fontSize: 14,
    lineHeight: 22,
    color: c666,
  },
  waiting: { height: 60 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    marginTop: 10,
    marginHorizontal: 12,
    borderRadius: 22,
    backgroundColor: main,
  },
  buttonText: { fontSize: 16, color: white },
});
