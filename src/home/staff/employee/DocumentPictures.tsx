import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { isOne } from '../records';
import { ID_CARD, PASSPORT, type EmployeeDraft } from './employeeDraft';
import type { PictureKind } from './employeePictures';
import { PictureBox } from './PictureBox';

interface DocumentPicturesProps {
  draft: EmployeeDraft;
  onTake: (kind: PictureKind) => void;
  onTurn: (createType: string) => void;
}

const { width } = viewStyle.device;

/** The picture of the identity document. A new employee's kind of document follows the page shown. */
export function DocumentPictures({ draft, onTake, onTurn }: DocumentPicturesProps) {
  const pages = useRef<ScrollView>(null);
  const shown = isOne(draft.createType) ? 1 : 0;
  useEffect(() => {
    pages.current?.scrollTo({ x: shown * width, animated: false });
  }, [shown]);

  const documents = [
    { kind: 'ID_CARD', text: '添加身份证', uri: draft.idcardUrl },
    { kind: 'PASSPORT', text: '添加护照', uri: draft.passportUrl },
  ] as const;
  const drawBox = ({ kind, text, uri }: (typeof documents)[number], isTall: boolean) => (
    <PictureBox
      text={text}
      isTall={isTall}
      uri={uri}
      onPress={() => onTake(kind)}
      style={styles.box}
    />
  );

  if (draft.id) return <View style={styles.page}>{drawBox(documents[shown]!, false)}</View>;
  return (
    <View>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onMomentumScrollEnd={({ nativeEvent }) =>
          onTurn(Math.round(nativeEvent.contentOffset.x / width) === 1 ? PASSPORT : ID_CARD)
        }
      >
        {documents.map((document) => (
          <View key={document.kind} style={styles.page}>
            {drawBox(document, true)}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {documents.map(({ kind }, index) => (
          <View key={kind} style={[styles.dot, index === shown && styles.darkDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width, alignItems: 'center', paddingVertical: 16 },
  // The proportions of an ID card.
  box: { width: 238, height: 150 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingBottom: 14 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#D5DAE3' },
  darkDot: { backgroundColor: viewStyle.font.color.c333 },
});
