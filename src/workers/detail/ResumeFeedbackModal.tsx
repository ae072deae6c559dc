import { useState } from 'react';
import { ChipsRow } from '../../kit/form/rows';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { OrderDictEntry } from '../../shared/merged-order/api';

export interface ResumeFeedbackModalProps {
  visible: boolean;
  /** Absent while they load. */
  data?: OrderDictEntry[];
  onConfirm: (option: OrderDictEntry) => void;
}

/** Asks for an answer to the company that recommended the worker. Only a choice closes it. */
export function ResumeFeedbackModal({ visible, data, onConfirm }: ResumeFeedbackModalProps) {
  const { width } = useWindowDimensions();
  const [chosen, setChosen] = useState<OrderDictEntry>();
  return (
    <Layer visible={visible} shade={background.black_0_8}>
      <View style={[styles.card, { width: width * 0.8 }]}>
        <Text style={[text.page, styles.title]}>提示</Text>
        <Text style={[text.body, styles.text]}>
          这位阿姨是否合适？请选择下方选项给对方一个反馈吧！
        </Text>
        {data ? (
          <ChipsRow
            columns={3}
            hasTick={false}
            options={data.map((option) => ({ text: option.value, value: option }))}
            value={chosen}
            onChange={setChosen}
          />
        ) : (
          <ActivityIndicator style={styles.waiting} color={font.color.main} />
        )}
        <Button
          title="确定"
          size="foot"
          style={styles.button}
          onPress={() =>
            chosen ? onConfirm(chosen) : MessageTips.showTips('请选择该阿姨反馈信息')
          }
        />
      </View>
    </Layer>
  );
}

const { text, space, radius, background, font } = viewStyle;

const styles = StyleSheet.create({
  card: {
    paddingVertical: space.wide,
    paddingHorizontal: space.gap,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  title: { textAlign: 'center' },
  text: { marginVertical: space.gap, marginHorizontal: space.edge },
  waiting: { height: 60 },
  button: { marginTop: space.edge, marginHorizontal: space.edge },
});
