import { useState } from 'react';
import { useNewest } from '../../../kit/useNewest';
import { CertificatePhotoType } from '../../../services/enums';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { request } from '../../../services/request/request';
import { certificatesOf, type Certificates, type Registration } from './registration';
import { storeCertificatePhoto } from './storeCertificatePhoto';

type Photo = 'businessLicense' | 'idcardFront';

const readLicense = (businessLicenseUrl: string) =>
  request.getNotToken<{ creditCode?: string } | null>('/core/idcard/getBusinessLicenseByPic', {
    businessLicenseUrl,
  });

const readIdCard = (idcardFaceUrl: string) =>
  request.getNotToken<{ name?: string; cardNo?: string } | null>(
    '/core/idcard/getIdCardInfoByPic',
    { idcardFaceUrl },
    true,
  );

/** The company's papers. What a new photo shows is read by the back end, and can be corrected. */
export function useCertificates(registerInfo: Registration) {
  const [certificates, setCertificates] = useState(() => certificatesOf(registerInfo));
  const [uploading, setUploading] = useState<Photo>();
  const newestLicense = useNewest();
  const newestIdCard = useNewest();

  const fill = (values: Partial<Certificates>) =>
    setCertificates((held) => ({ ...held, ...values }));

  async function take(photo: Photo, type: CertificatePhotoType): Promise<string | undefined> {
    if (uploading) return undefined;
    const address = await storeCertificatePhoto(type, () => setUploading(photo));
    setUploading(undefined);
    if (address) fill({ [photo]: address });
    return address;
  }

  async function takeLicense() {
    const address = await take('businessLicense', CertificatePhotoType.BUSINESS_LICENSE);
    if (!address) return;
    try {
      const read = await newestLicense(readLicense(address));
      if (read?.creditCode) fill({ creditCode: read.creditCode });
    } catch (failure) {
      MessageTips.showTips(failureText(failure));
    }
  }

  async function takeIdCard() {
    const address = await take('idcardFront', CertificatePhotoType.ID_CARD_FRONT);
    if (!address) return;
    // The request client tells the user of a failure.
    const read = await newestIdCard(readIdCard(address)).catch(() => null);
    if (read?.name) fill({ legalName: read.name });
    if (read?.cardNo) fill({ legalIdcard: read.cardNo });
  }

  return {
    certificates,
    uploading,
    change: (field: keyof Certificates) => (text: string) => fill({ [field]: text }),
    takeLicense,
    takeIdCard,
  };
}
