/*
 * Shows how preview places give way to content once a record has an id. The page starts with an
 * empty record, a delayed update fills in the id, and `usePreviewMode` turns that id into the flag
 * that the context hands to the text and picture below.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewImage } from '../../kit/form/PreviewImage';
import { PreviewText } from '../../kit/form/PreviewText';
import { usePreviewMode } from '../../kit/form/usePreviewMode';
import { viewStyle } from '../../look/viewStyle';
import { useLater } from '../../kit/time/useLater';
import { ShopList } from '../sample/ShopList';

/** Milliseconds that the record takes. */
const LATE = 4000;

/** A page whose record comes late: until then its text and picture are grey places. */
export function PreviewMode() {
  const [record, setRecord] = useState<{ id?: string }>({});
  const later = useLater();
  // The result of `later` is returned to React as the effect's cleanup. The effect depends on
  // `later` alone, so a stable `later` means one wait for each mount.
  useEffect(() => later(() => setRecord({ id: '123' }), LATE), [later]);
  const isPreview = usePreviewMode(record.id);
  return (
    <PreveiwControlContext value={isPreview}>
      <View style={styles.page}>
        <View style={styles.record}>
          <PreviewText value="test" previewWidth={50} style={styles.text} />
          <PreviewImage uri={viewStyle.defaultHeader.defaultAunt} style={styles.picture} />
        </View>
        <ShopList pageSize={20} />
      </View>
    </PreveiwControlContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.defaultToPlatform },
  record: { alignItems: 'flex-start', padding: 12, backgroundColor: viewStyle.background.white },
  text: { marginBottom: 10, fontSize: 14, color: viewStyle.font.color.c333 },
  picture: { width: 40, height: 40 },
});
