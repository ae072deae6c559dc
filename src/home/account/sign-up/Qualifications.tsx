import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { WebViewActionEnum } from '../../../services/enums';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { plainCode } from '../../../kit/form/items/inputText';
import { TextRow } from '../../../kit/form/rows';
import { useSend } from '../../../kit/sending/useSend';
import { submitPapers } from '../api';
import { CertificatePhoto } from './CertificatePhoto';
import { readRegisterId, type Certificates } from './registration';
import { useCertificates } from './useCertificates';
import { usePaperPhotos } from './usePaperPhotos';

/** Second step of a company's sign-up: its licence and its representative's ID card. */
export function Qualifications({ navigation, route }: ScreenProps<'Qualifications'>) {
  const { registerInfo = {}, callBack, keepPapers } = route.params;
  const papers = useCertificates(registerInfo, keepPapers);
  const { certificates } = papers;
  const { send: submit, hold } = useSend({
    send: async () =>
      submitPapers({ ...registerInfo, ...certificates, id: await readRegisterId() }),
    loading: '奋力加载中...',
    stays: true,
    next: () => pageTool.navigate(navigation, 'RegisterResult'),
  });

  const { take, isUploading } = usePaperPhotos(papers, hold);
  const change = (field: keyof Certificates) => (text: string) => papers.fill({ [field]: text });

  function goToRegister() {
    callBack?.();
    pageTool.navigate(navigation, 'Register');
  }

  const openAgreement = () =>
    pageTool.navigate(navigation, 'Webview', {
      url: globalValueConfig.staticWebUrl.serverProtocolPage,
      title: '服务协议',
      type: WebViewActionEnum.PREVIEW,
    });

  return (
    <FormPage>
      <Text style={styles.heading}>请完善证件信息：</Text>
      <FormRows>
        <CertificatePhoto
          name="营业执照"
          photo={certificates.businessLicense}
          placeholder={viewStyle.image.placeHolder}
          isUploading={isUploading('businessLicense')}
          onPress={() => take('businessLicense')}
        />
        <TextRow
          label="信用代码"
          placeholder="请输入信用代码"
          accept={plainCode}
          value={certificates.creditCode}
          onChange={change('creditCode')}
        />
      </FormRows>
      <FormRows>
        <CertificatePhoto
          name="身份证"
          photo={certificates.idcardFront}
          placeholder={viewStyle.image.placeHolder}
          isUploading={isUploading('idcardFront')}
          onPress={() => take('idcardFront')}
        />
        <TextRow
          label="法人姓名"
          placeholder="请输入法人姓名"
          value={certificates.legalName}
          onChange={change('legalName')}
        />
        <TextRow
          label="法人身份证号"
          placeholder="请输入法人身份证号"
          accept={plainCode}
          value={certificates.legalIdcard}
          onChange={change('legalIdcard')}
        />
      </FormRows>
      <PublicPageBtn
        style={styles.buttons}
        btnConfig={[
          { text: '上一步', click: goToRegister },
          { text: '提交', click: submit },
        ]}
      />
      <View style={styles.agreement}>
        <Text style={viewStyle.text.hint}>点击提交代表您同意</Text>
        <TouchableOpacity accessibilityRole="link" onPress={openAgreement}>
          <Text style={[viewStyle.text.hint, styles.link]}>《用户使用协议》</Text>
        </TouchableOpacity>
      </View>
    </FormPage>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  heading: { ...text.title, marginTop: space.block, paddingHorizontal: space.edge },
  buttons: { marginTop: space.wide - 8, paddingBottom: space.gap },
  agreement: { flexDirection: 'row', justifyContent: 'center', paddingVertical: space.line },
  link: { color: font.color.main },
});
