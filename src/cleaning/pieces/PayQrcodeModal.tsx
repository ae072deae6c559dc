import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MoneyDialog } from './MoneyDialog';

interface PayQrcodeModalProps {
  visiable?: boolean;
  /** Address of the account's code. */
  qrUrl?: string;
  showQr?: boolean;
  /** Instead of the request to scan. */
  title2?: string;
  onClose?: () => void;
  onConfirm?: () => void;
}

const DASHES = 30;

/** Lets a client scan an account's code, and asks whether the money has come. Its owner hides it. */
export const PayQrcodeModal = ({
  visiable,
  qrUrl = '',
  showQr = true,
  title2 = '',
  onClose,
  onConfirm,
}: PayQrcodeModalProps) => (
  <MoneyDialog
    isShown={!!visiable}
    buttons={['暂不收款', '确定收款成功']}
    onClose={onClose}
    onConfirm={onConfirm}
  >
    <View style={styles.content}>
      {title2 ? (
        <Text style={[text.row, styles.title]}>{title2}</Text>
      ) : (
        <>
          <Text style={[text.page, styles.title]}>请客户扫码</Text>
          <Text style={[text.body, styles.title]}>将收钱到管理员收款码账户</Text>
        </>
      )}
      {showQr && (
        <>
          <View style={styles.tear}>
            {Array.from({ length: DASHES }, (_, index) => (
              <View key={index} style={styles.dash} />
            ))}
          </View>
          <Image accessibilityLabel="收款码" source={{ uri: qrUrl }} style={styles.code} />
        </>
      )}
    </View>
  </MoneyDialog>
);

const { text, space, grey } = viewStyle;

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  title: { marginBottom: space.line, textAlign: 'center' },
  tear: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    marginVertical: space.edge,
  },
  dash: { width: 5, height: 1, backgroundColor: grey.hint },
  code: { width: 144, height: 144, backgroundColor: grey.page },
});
