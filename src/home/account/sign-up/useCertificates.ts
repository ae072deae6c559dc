import { useRef, useState } from 'react';
import { untouched } from './untouched';
import { CertificatePhotoType } from '../../../services/enums';
import { readIdCardPhoto, readLicense } from '../api';
import { certificatesOf, type Certificates, type Registration } from './registration';
import { storeCertificatePhoto, tellAndFail } from './storeCertificatePhoto';

type Photo = 'businessLicense' | 'idcardFront';

/** The company's papers. What a new photo shows is read by the back end, and can be corrected. */
export function useCertificates(
  registerInfo: Registration,
  /** Told of each change, also of one that comes after the screen was left. */
  onChange?: (changed: Partial<Certificates>) => void,
) {
  const [certificates, setCertificates] = useState(() => certificatesOf(registerInfo));
  const held = useRef(certificates);
  const [uploading, setUploading] = useState<Photo>();
  const isTaking = useRef(false);

  function fill(values: Partial<Certificates>) {
    held.current = { ...held.current, ...values };
    setCertificates(held.current);
    onChange?.(values);
  }

  /**
   * Takes over what a new photo tells, unless the user has typed meanwhile.
   * Fails when the photo could not be stored or read, of which the user was told.
   */
  async function take(
    photo: Photo,
    type: CertificatePhotoType,
    read: (address: string) => Promise<Partial<Certificates>>,
  ) {
    if (isTaking.current) return;
    isTaking.current = true;
    let before = held.current;
    const address = await storeCertificatePhoto(type, () => {
      before = held.current;
      setUploading(photo);
    }).finally(() => {
      isTaking.current = false;
      setUploading(undefined);
    });
    if (!address) return;
    fill({ [photo]: address });
    const found = await read(address);
    // A newer photo has its own reading.
    if (held.current[photo] === address) fill(untouched(found, before, held.current));
  }

  const takeLicense = () =>
    take('businessLicense', CertificatePhotoType.BUSINESS_LICENSE, async (address) => {
      const read = await readLicense(address).catch(tellAndFail);
      return { creditCode: read?.creditCode || undefined };
    });

  const takeIdCard = () =>
    take('idcardFront', CertificatePhotoType.ID_CARD_FRONT, async (address) => {
      const read = await readIdCardPhoto(address);
      return { legalName: read?.name || undefined, legalIdcard: read?.cardNo || undefined };
    });

  return {
    certificates,
    uploading,
    change: (field: keyof Certificates) => (text: string) => fill({ [field]: text }),
    takeLicense,
    takeIdCard,
  };
}
