import { useEffect, useState } from 'react';
import { deviceStorage } from '../../../services/login/deviceStorage';

const KEY = 'CommerceMinistryProtocol';

/** Whether the user still has to agree, which is asked once on a device. */
export function useAgreement() {
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    // Whatever stands there counts as agreed.
    deviceStorage.get(KEY).then(
      (held) => setMissing(!held),
      () => setMissing(true),
    );
  }, []);
  const hide = () => setMissing(false);
  return { isMissing, hide, agree: () => void deviceStorage.set(KEY, 'agree').then(hide, hide) };
}
