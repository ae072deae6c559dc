/*
 * Shows the hosted explanation of company verification above a button that opens the verification
 * itself.
 */
import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { SigningPage } from './SigningPage';

/** Explains how a company proves who it is, and begins it. */
export function ContractRealNameCheck({ navigation, route }: ScreenProps<'ContractRealNameCheck'>) {
  const { organizationType, callBack } = route.params;
  // The callback is handed on and not called here, so the opener hears from the next page once
  // verification succeeds. Dropping it here would leave the opener uninformed.
  const begin = () =>
    pageTool.navigate(navigation, 'ContractRealNameCheckStep', { organizationType, callBack });
  return (
    <View style={viewStyle.style.page}>
      <SigningPage address={globalValueConfig.h5Route.contractRealNameCheckUrl} />
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '立即开始实名认证', click: begin }]} />
    </View>
  );
}
