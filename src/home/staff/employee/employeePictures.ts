import { takeMedia } from '../../../kit/form/takeMedia';
import { readIdCard, readPassport } from '../../../services/pictures/readDocument';
import { ID_CARD, PASSPORT, type EmployeeDraft } from './employeeDraft';

export type PictureKind = 'ID_CARD' | 'PASSPORT' | 'HEAD_IMG';

/** What could not be read leaves alone what was typed. */
const onlyRead = (values: Record<string, string | null | undefined>): EmployeeDraft =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value));

/**
 * Has the user take or choose a picture and gives what it changes of the
 * employee. Rejects when nothing changes; the user then knows why.
 */
export async function takePicture(
  onChosen: () => void,
  fromCamera: boolean,
  kind: PictureKind,
): Promise<EmployeeDraft> {
  if (kind === 'HEAD_IMG') {
    const [headImgUrl] = await takeMedia(fromCamera, {}, onChosen);
    return onlyRead({ headImgUrl });
  }
  if (kind === 'ID_CARD') {
    const { name, cardNo, imgUrl } = await readIdCard(fromCamera, onChosen);
    return onlyRead({ name, idcard: cardNo, idcardUrl: imgUrl, createType: ID_CARD });
  }
  const { name, no, imgUrl } = await readPassport(fromCamera, onChosen);
  return onlyRead({ name, passportNum: no, passportUrl: imgUrl, createType: PASSPORT });
}
