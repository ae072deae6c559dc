/*
 * Shows the picture box of an ID card or a passport, according to the draft. A tap reports the
 * kind to photograph, and turning the page reports the new document type; the draft itself is
 * changed by the owner, and comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { DocumentPager } from '../../../kit/form/DocumentPager';
import { PictureBox } from '../../../kit/form/PictureBox';
import { isSame } from '../../../services/values/isSame';
import { ID_CARD, PASSPORT, type EmployeeDraft } from './employeeDraft';
import type { PictureKind } from './employeePictures';

interface DocumentPicturesProps {
  draft: EmployeeDraft;
  onTake: (kind: PictureKind) => void;
  onTurn: (createType: string) => void;
}

/** The picture of the identity document. A new employee's kind of document follows the page shown. */
export function DocumentPictures({ draft, onTake, onTurn }: DocumentPicturesProps) {
  // Anything but 1, a missing type included, shows the ID card.
  const shown = isSame(draft.createType, 1) ? 1 : 0;
  // The order matters: index 0 is the ID card and 1 the passport, both for `shown` and for the
  // pager's page numbers.
  const documents = [
    { kind: 'ID_CARD', text: '添加身份证', uri: draft.idcardUrl },
    { kind: 'PASSPORT', text: '添加护照', uri: draft.passportUrl },
  ] as const;
  const boxes = documents.map(({ kind, text, uri }) => (
    <PictureBox
      key={kind}
      text={text}
      isTall={!draft.id}
      uri={uri}
      onPress={() => onTake(kind)}
      style={styles.box}
    />
  ));

  // A saved employee gets one box and no pager, so the type cannot be changed here.
  if (draft.id) return <View style={styles.only}>{boxes[shown]}</View>;
  return (
    <DocumentPager page={shown} onTurn={(page) => onTurn(page === 1 ? PASSPORT : ID_CARD)}>
      {boxes}
    </DocumentPager>
  );
}

const styles = StyleSheet.create({
  only: { alignItems: 'center', paddingVertical: 16 },
  // The proportions of an ID card.
  box: { width: 238, height: 150 },
});
