/*
 * Shows a sheet with two tabs of templates, the company's and shop's own first and the system's
 * second. Both tabs are the same list with another kind, so loading, preview and use are left to
 * that list. The sheet is controlled from outside: it holds no state and asks to be closed through
 * `onCancel`.
 */
import { StyleSheet, View } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import type { Navigation } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { TemplateKind } from './ContractTemplateCell';
import { ContractTemplateList } from './ContractTemplateList';

interface ContractTemplateSheetProps {
  visible: boolean;
  /**
   * Called by the cross and by the sheet itself, and handed to the lists as their `closeAlert`.
   */
  onCancel: () => void;
  /** The contract's service. */
  productId: Id;
  contractId: Id;
  /** Of the screen that opens it. */
  route: { params?: object };
  navigation: Navigation;
}

/** Has the user choose the template from which an electronic contract is made. */
export function ContractTemplateSheet({ visible, onCancel, ...list }: ContractTemplateSheetProps) {
  // Builds one tab. `list` is whatever remains of the props, now the service, the contract, the
  // route and the navigation, so a prop added to the sheet reaches both lists by itself. It is
  // spread last and would therefore win over `type` or `closeAlert` if it ever held one of these
  // names.
  const page = (title: string, type: TemplateKind) => ({
    title,
    view: <ContractTemplateList type={type} closeAlert={onCancel} {...list} />,
  });
  // The hints of the tab bar are matched to the pages by position: null for the own templates, the
  // badge for the system's. Whoever reorders the pages must reorder the hints as well.
  return (
    <EntrySheet isInScreen visible={visible} onClose={onCancel}>
      <View style={styles.panel}>
        <View style={styles.head}>
          <Text style={text.row}>选择合同模板</Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="关闭"
            style={styles.close}
            onPress={onCancel}
          >
            <Icon iconCode={glyphs.close} style={styles.cross} />
          </TouchableOpacity>
        </View>
        <TabView
          pages={[
            page('可用合同模板', TemplateKind.own),
            page('系统合同模板', TemplateKind.system),
          ]}
          renderTabBar={(bar) => (
            <WhiteTabBar
              {...bar}
              tabActiveTextColor={font.color.main}
              tabActiveTextSize={14}
              tabHintIconView={[
                null,
                <Image key="badge" source={{ uri: BADGE }} style={styles.badge} />,
              ]}
            />
          )}
        />
      </View>
    </EntrySheet>
  );
}

const BADGE = `${settings.hosts.objectStore}/queloresource/appimage/contract_temp_recommend_icon.png`;

const { text, font, radius } = viewStyle;
/**
 * Height of the title row and also both sides of the close button, so the small cross of size 14
 * can be pressed anywhere in a 50 by 50 square.
 */
const HEAD = 50;

/**
 * The panel clips its content, as the tabs would otherwise cover its rounded upper corners.
 */
const styles = StyleSheet.create({
  panel: {
    height: '70%',
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: viewStyle.background.white,
    overflow: 'hidden',
  },
  head: {
    ...viewStyle.style.borderBottom,
    alignItems: 'center',
    justifyContent: 'center',
    height: HEAD,
  },
  close: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: HEAD,
    height: HEAD,
  },
  cross: { fontSize: 14, color: font.color.c999 },
  badge: { width: 24, height: 14, marginLeft: 5 },
});
