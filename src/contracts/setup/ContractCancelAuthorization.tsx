/*
 * Shows the consent under which a company's seal is set automatically, and lets the user withdraw
 * it or read the agreement. The consent is loaded for the organisation type in the route, and the
 * withdrawal is sent for that same type. After a withdrawal the page goes back and the opener is
 * told through its callback.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/sending/useSend';
import { querySealingConsent, withdrawSealing } from './api';

/** The company's consent to having its seal set without asking, which it may take back. */
export function ContractCancelAuthorization({
  navigation,
  route,
}: ScreenProps<'ContractCancelAuthorization'>) {
  const { organizationType, callBack } = route.params;
  const loaded = useLoad(querySealingConsent, [organizationType], { loading: '' });
  // Undefined until the consent has arrived, so the reads below use `?.`; without it the first
  // render would throw.
  const consent = loaded.value;
  const { send: withdraw } = useSend({
    // Needs the organisation type and nothing from the loaded consent, so the button works even
    // when that load has failed.
    send: () => withdrawSealing(organizationType),
    done: '操作成功',
    next: () => goBack(navigation),
    // The opener may have passed no callback, hence the optional call.
    tell: () => callBack?.(),
  });

  // The agreement link has two uses. After a failed load there is no document to open, so a tap
  // asks for the consent again; otherwise it opens the preview with the consent's `pdfUrl`.
  return (
    <View style={viewStyle.style.page}>
      <Card>
        <View style={styles.head}>
          <Image source={{ uri: viewStyle.defaultHeader.defalutAppLogo }} style={styles.logo} />
          <View style={styles.company}>
            <Text style={viewStyle.text.title}>TorvinHomvera</Text>
            <Text style={viewStyle.text.note}>{consent?.signTime ?? ''}授权</Text>
          </View>
        </View>
        <Line />
        <View style={styles.row}>
          <Text style={viewStyle.text.body}>授权书编号</Text>
          <Text selectable style={[viewStyle.text.body, styles.code]}>
            {consent?.contractCode}
          </Text>
        </View>
      </Card>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.withdraw}
        onPress={() => void withdraw()}
      >
        <Text style={styles.withdrawText}>取消授权</Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="link"
        style={styles.agreement}
        onPress={() =>
          loaded.state === 'failed'
            ? loaded.load()
            : pageTool.pdfPreview(navigation, consent?.pdfUrl ?? '', '预览协议')
        }
      >
        <Text style={styles.agreementText}>查看授权协议书</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Read while the module loads, before the style sheet below uses them. The component above may
 * refer to `styles` because it runs later, at render.
 */
const { text, space, height, font, background } = viewStyle;
/**
 * Half of this is the corner radius, 32 for a side of 64, which makes the logo a circle.
 */
const LOGO = 64;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: space.edge },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 },
  company: { flex: 1, marginLeft: space.edge },
  row: { flexDirection: 'row', columnGap: space.edge, marginTop: space.edge },
  code: { flex: 1, textAlign: 'right' },
  withdraw: {
    alignItems: 'center',
    justifyContent: 'center',
    height: height.listRow,
    marginTop: space.block,
    backgroundColor: background.white,
  },
  withdrawText: { ...text.row, color: font.color.red },
  agreement: { alignSelf: 'center', marginTop: space.block, padding: space.gap },
  agreementText: { ...text.body, color: font.color.main },
});
