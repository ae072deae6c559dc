import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { untouched } from '../../../kit/form/untouched';
import type { MapAddress } from '../../../kit/map/places';
import { useNewest } from '../../../kit/useNewest';
import { queryRegistration, submitPapers, submitRegistration } from '../api';
import {
  keepRegisterId,
  placeOf,
  readRegisterId,
  recordOf,
  type Registration,
} from './registration';

async function queryStored(showLoading: boolean) {
  const id = await readRegisterId();
  const record = id && (await queryRegistration(id, showLoading));
  return id && record && Object.keys(record).length ? { id, record } : undefined;
}

/**
 * The sign-up form over what the back end holds of it. Once a registration was
 * loaded or submitted, its id is known and later submissions change it.
 */
export function useRegistration() {
  const [registerId, setRegisterId] = useState<string>();
  const [form, setForm] = useState<Registration>({});
  const latest = useRef(form);
  useLayoutEffect(() => {
    latest.current = form;
  });
  /** Only a place picked on this visit has its street asked for. */
  const [picked, setPicked] = useState<MapAddress>();
  const newest = useNewest();

  const reload = useCallback(
    (showLoading = true) => {
      const opened = latest.current;
      return newest(queryStored(showLoading)).then(
        (stored) => {
          if (!stored) return;
          setRegisterId(stored.id);
          setForm((held) => ({ ...held, ...untouched(stored.record, opened, held) }));
        },
        // The form stays as it is; the request client has told the user.
        () => {},
      );
    },
    [newest],
  );
  useEffect(() => {
    reload();
  }, [reload]);

  /** Gives the submitted record. */
  async function submit(): Promise<Registration> {
    const record = recordOf(form, picked);
    if (registerId) {
      await submitPapers({ ...record, id: registerId });
      return record;
    }
    const answer = await submitRegistration(record);
    if (!answer?.id) throw new Error('注册失败，请稍后再试');
    const id = String(answer.id);
    // From here on the registration exists: another one would take its place on this phone.
    setRegisterId(id);
    await keepRegisterId(id).catch(() => {});
    // Behind the next step, for the way back.
    reload(false);
    return record;
  }

  return {
    form,
    picked,
    isStored: !!registerId,
    place: picked ?? placeOf(form),
    change: (field: keyof Registration) => (text: string) =>
      setForm((held) => ({ ...held, [field]: text })),
    pickPlace(place: MapAddress) {
      const { province, city, district, address, latitude, longitude } = place;
      setPicked(place);
      setForm((held) => ({ ...held, province, city, district, address, latitude, longitude }));
    },
    changeAddress: (address: string) => setPicked((held) => held && { ...held, address }),
    reload,
    submit,
  };
}
