const out = (...a: unknown[]) => require('fs').appendFileSync('/tmp/o/out', JSON.stringify(a) + '\n');
import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { phone } from '../../../simulator/phone/phone';
import { after, openScreen, shown, tap, toasts, type, routes } from '../../../simulator/phone/openScreen';
const fail = () => { throw new ApiFailure('坏了'); };
const texts = () => screen.queryAllByText(/./).map((t) => [t.props.children].flat(3).filter((c: any) => typeof c !== 'object').join('')).join('|').slice(0, 1500);
const last = (b: any, n = 4) => b.requests.slice(-n).map((r: any) => [r.path, r.body]);
const calls = (n = 3) => phone.calls.filter((c) => c.operation !== 'extra.logRecord').slice(-n);

test.each(['android', 'ios'] as const)('wizard %s', async (os) => {
  const backend = await openScreen('microsite', undefined, { os });
  out(os, texts(), last(backend, 12));
  await tap('分享', 2000); out(calls(3), texts().slice(-300));
  if (os === 'ios') await tap('取消');
  await tap('访客'); out(shown().name, texts()); await after(500, () => pressBack());
  await tap('编辑'); out(shown().name, texts());
  let n = backend.requests.length;
  await tap('保存，并进入下一步', 2500); out(toasts(), backend.requests.slice(n).map((r: any) => [r.path, r.body]), shown().name, texts());
  n = backend.requests.length;
  await tap('保存，并进入下一步', 2500); out(toasts(), backend.requests.slice(n).map((r: any) => [r.path, r.body]), shown().name, texts());
  n = backend.requests.length;
  await tap('保存预览网站', 2500); out(toasts(), backend.requests.slice(n).map((r: any) => [r.path, r.body]), routes(), calls(2));
});
test.each(['android', 'ios'] as const)('sp %s', async (os) => {
  const backend = await openScreen('MicrositeSP', undefined, { os });
  out(os, texts(), last(backend, 12));
  await tap('分享好友', 3000); out(toasts(), calls(2));
  await tap('保存海报图片', 3000); out(toasts(), calls(2));
});
