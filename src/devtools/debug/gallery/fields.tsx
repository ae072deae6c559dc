/*
 * Supplies two gallery samples of form fields, a text input and a lattice picker, both with fixed
 * values. Neither keeps state, so what the user enters or picks is not stored here.
 */
import { StyleSheet, View } from 'react-native';
import { LatticePickerItem } from '../../../published/form/LatticePickerItem';
import { TextInput } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Sample } from './sample';

/**
 * Values are the positions as strings, from '0' for 不限 to '4' for 本科以上.
 */
const degrees = ['不限', '小学以上', '初中以上', '高中以上', '本科以上'].map((text, index) => ({
  text,
  value: String(index),
}));

export const fieldsSamples: Sample[] = [
  {
    title: 'TextInput',
    desc: '不变：页面不接收新文字',
    // With a constant value and no change handler, the input stays controlled and typed text does
    // not stick.
    render: () => (
      <View style={styles.field}>
        <TextInput
          allowFontScaling={false}
          maxLength={30}
          placeholder="请输入详细地址，如小区及门牌号"
          value="地址"
        />
      </View>
    ),
  },
  {
    title: 'LatticePickerItem',
    desc: '四个一行，无全选',
    render: () => (
      <LatticePickerItem
        type="multiple"
        title="多行显示选择器"
        showNum={5}
        showTitleRight={false}
        value={[]}
        dataSource={degrees}
        onSelect={() => {}}
      />
    ),
  },
];

const styles = StyleSheet.create({
  field: { padding: viewStyle.space.edge, backgroundColor: viewStyle.background.white },
});
