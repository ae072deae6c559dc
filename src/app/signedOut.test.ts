import { after, openScreen } from '../../simulator/phone/openScreen';
import { navigationRef } from '../services/navigation/navigationRef';
import { navigationScreens } from './screenList';

/** What needs no login, and so waits for nobody. On each other screen nothing is asked before it is known who has come. */
const forAll = `
  Login BindMobile Register Qualifications RegisterResult ForgetPassword InvalidLoginCredentials
  MapSelect MapViewPage CitySelect SelectCountry
  publicServer Help helpCenter setting
  physicalExamination SignRulerDes protocolList TextBrowsePage PdfView Webview SingleImagePreview
  InterpretationOfElectronicContract ContractAutoSignStep
  EmptyApp EmptyPageHint TestDebug TestCode TestModule`;

test('signed out, the screens for all begin, and every other one waits', async () => {
  await openScreen('EmptyPageHint', undefined, { token: '', below: [] });
  const begun = new Set<string>();
  for (const item of navigationScreens) {
    jest.spyOn(item, 'component', 'get').mockReturnValue(() => void begun.add(item.name));
  }
  const routes = navigationScreens.map(({ name }) => ({ name }));
  await after(500, () => navigationRef.resetRoot({ index: routes.length - 1, routes }));
  expect([...begun].sort()).toEqual(forAll.trim().split(/\s+/).sort());
});
