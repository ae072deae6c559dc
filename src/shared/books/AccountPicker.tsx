/*
 * Puts the list of collection accounts, under a title bar, in a layer over the whole window. It
 * keeps no state: the owner says whether it is visible and which account is marked, and hears of a
 * choice or a closing.
 */
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { PayAccountList } from './PayAccountList';
import { TopBar } from '../../kit/bars/TopBar';
import type { PayAccount } from './books';
import { viewStyle } from '../../look/viewStyle';

interface AccountPickerProps {
  visible: boolean;
  account?: PayAccount;
  onChoose: (account: PayAccount) => void;
  onClose: () => void;
}

/** Chooses the account through which money goes, above a form that may itself lie above a screen. */
export const AccountPicker = ({ visible, account, onChoose, onClose }: AccountPickerProps) => (
  <Layer
    visible={visible}
    onClose={onClose}
    shade={viewStyle.background.white}
    at="whole"
    ignoresTaps
  >
    <View style={viewStyle.style.page}>
      <TopBar isWhite title="选择账户" onBack={onClose} />
      <View style={styles.list}>
        <PayAccountList
          params={account}
          select={(chosen) => {
            // Closing comes first, so what `onChoose` sets or opens is not undone by the owner's
            // closing.
            onClose();
            onChoose(chosen);
          }}
        />
      </View>
    </View>
  </Layer>
);

const styles = StyleSheet.create({ list: { flex: 1, paddingTop: viewStyle.space.block } });
