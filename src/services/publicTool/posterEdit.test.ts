import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { appConfig } from '../../config/appConfig';
import { appTool } from './appTool';

test.each([
  ['王店长(13800000001)', '王店长', '13800000001'],
  ['李四(店长)(13800000001)', '李四(店长)', '13800000001'],
  [13800000001, '王店长', '13800000001'],
])('the host prints %j under a poster as name and phone', (line, userName, userPhone) => {
  startPhone('android');
  appConfig.appVersion = '9.9.9';
  void appTool.posterEdit({ userName: '王店长', userPhone: line }).catch(() => {});
  expect(phone.callsOf('extra.openUri')).toMatchObject([[{ value: { userName, userPhone } }]]);
});
