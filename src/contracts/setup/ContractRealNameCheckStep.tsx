import { useRef } from 'react';
import { View } from 'react-native';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { ownRoutes } from '../../services/navigation/outside';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryVerificationPage } from './api';
import { SigningPage } from './SigningPage';

const READING_TIME = 5000;

/** The page on which a company proves who it is. Each visit is a new one. */
const beginVisit = async (organizationType: number) => {
  const page = await queryVerificationPage(organizationType);
  return page?.shortLink ? { address: page.shortLink, begun: Date.now() } : null;
};

/** The verification itself, until the page tells by its address that the company has passed. */
export function ContractRealNameCheckStep({
  navigation,
  route,
}: ScreenProps<'ContractRealNameCheckStep'>) {
  const { organizationType, callBack } = route.params;
  const visit = useLoad(beginVisit, [organizationType], { once: true });
  const passed = useRef<unknown>(undefined);

  useHeaderButton(navigation, '重新认证', viewStyle.font.color.main, () =>
    confirm('是否放弃当前的认证进度，重新进行企业\n的认证？', '重新认证', visit.load),
  );

  function follow(address: string) {
    if (passed.current === visit.value || !address.includes('authResult/success')) return;
    passed.current = visit.value;
    MessageTips.showTips('您已认证成功，页面5秒自动关闭');
    setTimeout(() => {
      callBack?.();
      if (!navigation.isFocused()) return;
      // Those from which it was begun come back as they are: a link to them may name no organisation.
      const isBelow = ownRoutes().some(({ name }) => name === 'ContractSetup');
      const params = isBelow ? undefined : { organizationType };
      pageTool.navigateByName(navigation, 'ContractSetup', params);
    }, READING_TIME);
  }

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={visit}>
        {({ address, begun }) => <SigningPage key={begun} address={address} onAddress={follow} />}
      </Loaded>
    </View>
  );
}
