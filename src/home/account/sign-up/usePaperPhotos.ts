import { useState } from 'react';
import { useLookedUp } from '../../../kit/form/useLookedUp';
import { useTaking } from '../../../kit/form/useTaking';
import type { Hold } from '../../../kit/form/useFilling';
import { CertificatePhotoType } from '../../../services/enums';
import { takePhoto } from '../../../services/nativeAPI/media';
import { appTool } from '../../../services/publicTool/appTool';
import type { Sent } from '../../../services/request/sent';
import { told } from '../../../services/feedback/tellFailure';
import { readIdCardPhoto, readLicense } from '../api';
import type { Certificates } from './registration';
import type { useCertificates } from './useCertificates';

type Photo = 'businessLicense' | 'idcardFront';

const photoTypes: Record<Photo, CertificatePhotoType> = {
  businessLicense: CertificatePhotoType.BUSINESS_LICENSE,
  idcardFront: CertificatePhotoType.ID_CARD_FRONT,
};

function tellAndFail(failure: unknown): never {
  throw told(failure);
}

/** What the back end reads in a photo. */
const readings: Record<Photo, (address: string) => Promise<Sent<Certificates>>> = {
  async businessLicense(address) {
    const read = await readLicense(address).catch(tellAndFail);
    return { creditCode: read?.creditCode };
  },
  async idcardFront(address) {
    const read = await readIdCardPhoto(address);
    return { legalName: read?.name, legalIdcard: read?.cardNo };
  },
};

/**
 * Photos of the company's papers, which the back end reads. The papers go out
 * with a photo that was taken or, when it fails, not at all.
 */
export function usePaperPhotos(
  { certificates, current, fill }: ReturnType<typeof useCertificates>,
  hold: Hold,
) {
  const papers = {
    businessLicense: useLookedUp(certificates, fill),
    idcardFront: useLookedUp(certificates, fill),
  };
  /** One may be taken anew while it is still being stored. */
  const [uploads, setUploads] = useState<Photo[]>([]);
  const take = useTaking(
    async (onChosen, photo: Photo) => {
      const request = {
        returnOriginal: false,
        returnType: 0,
        photoType: photoTypes[photo],
      } as const;
      const { filePath } = await takePhoto(request, onChosen).catch(tellAndFail);
      const before = current();
      setUploads((list) => [...list, photo]);
      const address = await appTool
        .uploadFile(filePath)
        .finally(() => setUploads((list) => list.filter((_, at) => at !== list.indexOf(photo))))
        .catch(tellAndFail);
      return { address, before };
    },
    async ({ address, before }, photo) => {
      const held = current();
      fill({ [photo]: address });
      papers[photo].turnTo(address);
      const read = Object.entries(await readings[photo](address)) as [keyof Certificates, string][];
      // What was typed while the photo was being stored stays.
      const fields = read.filter(([name, text]) => text && held[name] === before[name]);
      papers[photo].take(address, Object.fromEntries(fields));
    },
    { hold, replaces: (photo) => photo },
  );
  return { take, isUploading: (photo: Photo) => uploads.includes(photo) };
}
