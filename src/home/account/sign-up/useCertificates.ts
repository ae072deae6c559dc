import { useRef, useState } from 'react';
import { untouched } from '../../../kit/form/untouched';
import { CertificatePhotoType } from '../../../services/enums';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { readIdCardPhoto, readLicense } from '../api';
import { certificatesOf, type Certificates, type Registration } from './registration';
import { storeCertificatePhoto } from './storeCertificatePhoto';

type Photo = 'businessLicense' | 'idcardFront';

/** The company's papers. What a new photo shows is read by the back end, and can be corrected. */
export function useCertificates(
  registerInfo: Registration,
  /** Told of each change, also of one that comes after the screen was left. */
  onChange?: (certificates: Certificates) => void,
) {
  const [certificates, setCertificates] = useState(() => certificatesOf(registerInfo));
  const held = useRef(certificates);
  const [uploading, setUploading] = useState<Photo>();

  function fill(values: Partial<Certificates>) {
    held.current = { ...held.current, ...values };
    setCertificates(held.current);
    onChange?.(held.current);
  }

  /** Takes over what a new photo tells, unless the user has typed meanwhile. */
  async function take(
    photo: Photo,
    type: CertificatePhotoType,
    read: (address: string) => Promise<Partial<Certificates>>,
  ) {
    if (uploading) return;
    let before = held.current;
    const address = await storeCertificatePhoto(type, () => {
      before = held.current;
      setUploading(photo);
    });
    setUploading(undefined);
    if (!address) return;
    fill({ [photo]: address });
    const found = await read(address);
    // A newer photo has its own reading.
    if (held.current[photo] === address) fill(untouched(found, before, held.current));
  }

  const takeLicense = () =>
    take('businessLicense', CertificatePhotoType.BUSINESS_LICENSE, async (address) => {
      try {
        return { creditCode: (await readLicense(address))?.creditCode || undefined };
      } catch (failure) {
        MessageTips.showTips(failureText(failure));
        return {};
      }
    });

  const takeIdCard = () =>
    take('idcardFront', CertificatePhotoType.ID_CARD_FRONT, async (address) => {
      // The request client tells the user of a failure.
      const read = await readIdCardPhoto(address).catch(() => null);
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
