/*
 * Shows the one document picture of an identity, or boxes to add one. A pressed box starts
 * `choose` with its kind of document; the picture is read, turned into identity facts and handed
 * to `onRead`. A press on a held picture opens a menu to view or delete it, and deleting goes
 * through `onChange`. The picture itself is not kept here but comes back in through `identity`.
 */
import { StyleSheet, View } from 'react-native';
import { DocumentPager } from '../../../kit/form/DocumentPager';
import { usePhotoChoice } from '../../../kit/form/items/usePhotoChoice';
import { PictureBox } from '../../../kit/form/PictureBox';
import { useTaking } from '../../../kit/form/useTaking';
import { Image, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useImageViewer } from '../../../kit/viewers/useImageViewer';
import { readIdCard, readPassport } from '../../../services/pictures/readDocument';
import type { AuntIdentity } from '../../../shared/worker/records';
import { identityOfCard, identityOfPassport } from './identityFacts';
import { DocumentKind, type StepProps } from './stepProps';

interface DocumentPictureProps extends Pick<StepProps, 'hold'> {
  identity: AuntIdentity;
  kind: DocumentKind;
  /** Without it the kind of document is settled. */
  onKind?: (kind: DocumentKind) => void;
  /**
   * Gets nothing but the emptied picture field, so the owner has to merge it into the identity,
   * not replace the identity by it.
   */
  onChange: (identity: AuntIdentity) => void;
  onRead: (identity: AuntIdentity) => void;
}

/** The picture of the identity card or passport, from which the back end reads who the worker is. */
export function DocumentPicture(props: DocumentPictureProps) {
  const { identity, kind, hold, onKind, onChange, onRead } = props;
  const { showImages, imageViewer } = useImageViewer();
  // An empty address counts as no picture, which is what deleting relies on. If both are held, the
  // card goes first, and the passport shows once the card is deleted.
  const picture = identity.imgUrl || identity.passportImgUrl;

  // The reader follows the document of the pressed box, not `kind`.
  const take = useTaking(
    (onChosen, fromCamera: boolean, document: DocumentKind) =>
      document === DocumentKind.PASSPORT
        ? readPassport(fromCamera, onChosen).then(identityOfPassport)
        : readIdCard(fromCamera, onChosen).then(identityOfCard),
    (read) => onRead(read),
    { hold, replaces: true },
  );
  const { sheet, choose, ask } = usePhotoChoice(take);
  const openMenu = () =>
    ask(['打开', '删除'], (index) => {
      // `picture` is there, since the menu opens only from the branch that draws it.
      if (index === 0) showImages([picture!], 0);
      else onChange(identity.imgUrl ? { imgUrl: '' } : { passportImgUrl: '' });
    });

  // The card has to stay at 0 and the passport at 1: `boxes[kind]` and the pager's `page === 1`
  // both count on this order.
  const boxes = [
    { document: DocumentKind.ID_CARD, text: '添加身份证' },
    { document: DocumentKind.PASSPORT, text: '添加护照' },
  ].map(({ document, text }) => (
    <PictureBox key={text} text={text} isTall onPress={() => choose(document)} style={styles.box} />
  ));

  // A held picture takes the place of the pager, so the kind cannot be turned until the picture is
  // deleted. The viewer and the sheet stand outside the choice and stay mounted when it changes.
  return (
    <View style={styles.area}>
      {picture ? (
        <View style={styles.only}>
          <TouchableOpacity
            accessibilityRole="imagebutton"
            accessibilityLabel="证件照片"
            onPress={openMenu}
          >
            <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
          </TouchableOpacity>
        </View>
      ) : onKind ? (
        <DocumentPager
          page={kind}
          onTurn={(page) => onKind(page === 1 ? DocumentKind.PASSPORT : DocumentKind.ID_CARD)}
        >
          {boxes}
        </DocumentPager>
      ) : (
        <View style={styles.only}>{boxes[kind]}</View>
      )}
      {imageViewer}
      {sheet}
    </View>
  );
}

/** The proportions of an ID card. */
const box = { width: 196, height: 116 };

const styles = StyleSheet.create({
  area: { marginTop: viewStyle.space.block, backgroundColor: viewStyle.background.white },
  only: { alignItems: 'center', paddingVertical: viewStyle.space.edge },
  box,
  picture: { ...box, borderRadius: viewStyle.radius.card },
});
