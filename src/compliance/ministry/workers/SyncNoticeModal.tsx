import { StyleSheet } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { HUDAlertTips } from '../../../kit/dialogs/HUDAlertTips';

interface SyncNoticeModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** What a company answers for when it reports its workers. A tap beside the button closes it. */
export const SyncNoticeModal = ({ visible, onClose, onConfirm }: SyncNoticeModalProps) => (
  <Layer visible={visible} onClose={onClose}>
    <TouchableOpacity activeOpacity={1} style={styles.room} onPress={onClose}>
      <HUDAlertTips
        close={onClose}
        config={{
          iconCode: glyphs.caution,
          title:
            '根据商务部要求，请确认上报家政人员信息的真实性和准确性，商务部鼓励上报真实数据，上报虚假信息将不纳入信用平台。',
          titleStyle: styles.text,
          buttons: [{ text: '继续同步' }],
          btnClickCallback: onConfirm,
          hasMarkBelow: true,
        }}
      />
    </TouchableOpacity>
  </Layer>
);

const styles = StyleSheet.create({
  room: { flex: 1 },
  text: { ...viewStyle.text.row, fontWeight: 'normal', color: viewStyle.font.color.white },
});
