import { screen } from '@testing-library/react-native';
import { openScreen } from '../../simulator/phone/openScreen';

const REFUSED = /您的岗位没有此权限|仅管理员可见/;

describe.each(['staffmanage', 'FundSetting', 'ShopManagger', 'ClueLoseShareSwitch'] as const)(
  '%s, opened by a link',
  (route) => {
    test.each([
      ['sample-E1000', false],
      // A counsellor, whose menu has no way there.
      ['sample-E1009', true],
    ])('as %s', async (token, isRefused) => {
      const backend = await openScreen(route, {} as never, { token });
      expect(!!screen.queryByText(REFUSED)).toBe(isRefused);
      const asked = backend.requests.map(({ path }) => path);
      if (isRefused) expect(asked.every((path) => path.startsWith('/b/powergroup'))).toBe(true);
    });
  },
);
