import { startPhone } from '../../simulator/phone/testPhone';
import { clearLoginInfo, saveLoginInfo } from './loginStorage';
import { ofLogin } from './session';

test('what belongs to a login is gone when it ends', () => {
  startPhone('ios');
  const notes = ofLogin(() => [] as string[]);
  notes().push('before the login is known');
  saveLoginInfo({ token: 'sample-E1001', user: { id: 'E1001' } });
  notes().push('of E1001');
  expect(notes()).toHaveLength(2);
  saveLoginInfo({ token: 'sample-E1005', user: { id: 'E1005' } });
  expect(notes()).toEqual([]);
  notes().push('of E1005');
  clearLoginInfo();
  expect(notes()).toEqual([]);
});
