import { useLayoutEffect, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Icon } from '../../../look/Icon';
import { TouchableOpacity } from '../../../look/primitives';
import { glyphs, type Glyph } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { share as hostShare } from '../../../services/nativeAPI/share';
import type { ScreenProps } from '../../../services/navigation/navigation';
import type { PdfButton } from '../../../services/publicTool/pageTool';
import { WebPage } from '../../../shared/web-page/WebPage';
import { PdfFileView } from '../../../shared/web-page/PdfFileView';

interface ArrowProps {
  label: string;
  iconCode: Glyph;
  side: 'left' | 'right';
  isLast: boolean;
  onPress: () => void;
}

function Arrow({ label, iconCode, side, isLast, onPress }: ArrowProps) {
  const { height } = useWindowDimensions();
  return (
    <TouchableOpacity
      style={[styles.arrow, { top: height / 2 - 40, [side]: 12 }, isLast && styles.lastArrow]}
      hitSlop={12}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Icon iconCode={iconCode} style={styles.glyph} />
    </TouchableOpacity>
  );
}

/** PDF files, one at a time, with buttons that share the one shown. */
export function PdfView({ navigation, route }: ScreenProps<'PdfView'>) {
  const { title, url, pdvBtnConfg: buttons = [] } = route.params;
  const [files] = useState(() => [url ?? []].flat());
  const [position, setPosition] = useState(0);
  const file = files[position];

  useLayoutEffect(() => {
    navigation.setOptions({ title: title || '预览' });
  }, [navigation, title]);

  function share({ platform, title: cardTitle, content, image }: PdfButton) {
    // The facade has told the user how it ended.
    hostShare.shareWebpage(platform, cardTitle, content, image, file).catch(() => {});
  }

  if (file === undefined) return <View style={styles.page} />;
  const last = files.length - 1;
  return (
    <View style={styles.page}>
      <View style={styles.file}>
        {Platform.OS === 'ios' ? (
          <WebPage key={file} address={file} />
        ) : (
          <PdfFileView url={file} marginBottom={48} />
        )}
      </View>
      {buttons.length > 0 && (
        <PublicPageBtn
          needWhiteBg
          btnConfig={buttons.map((button) => ({ text: button.name, click: () => share(button) }))}
        />
      )}
      {last > 0 && (
        <>
          <Arrow
            label="上一个文件"
            iconCode={glyphs.back}
            side="left"
            isLast={position === 0}
            onPress={() => setPosition(Math.max(position - 1, 0))}
          />
          <Arrow
            label="下一个文件"
            iconCode={glyphs.arrow}
            side="right"
            isLast={position === last}
            onPress={() => setPosition(Math.min(position + 1, last))}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
  file: { flex: 1, overflow: 'hidden' },
  arrow: {
    position: 'absolute',
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.font.color.c999,
  },
  lastArrow: { backgroundColor: viewStyle.background.CCCCCC },
  glyph: { fontSize: 16, color: viewStyle.font.color.white },
});
