import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { hostView, tellView, type HostView } from '../../services/nativeAPI/hostView';
import { MessageTips } from '../../services/feedback/MessageTips';
import { isEmpty } from '../../services/values/checks';
import { encodeAddress } from '../../services/sharing/pageAddress';
import { WebPage } from './WebPage';

export interface PdfFileViewProps {
  url: string;
  /** The screen's width, unless given. */
  width?: number;
  /** Unless given, the screen's height without its bar and `marginBottom`, fitted to the room there is. */
  height?: number;
  marginBottom?: number;
}

const BAR = 44;

/** The file as the Android host draws it. */
function HostFile({ url, HostPdf }: { url: string; HostPdf: HostView<'CustomPdfView'> }) {
  const view = useRef<React.ComponentRef<typeof HostPdf>>(null);
  useEffect(() => {
    if (isEmpty(url) || !url.startsWith('http')) MessageTips.showTips('预览地址无效');
    else tellView(view.current, 'init', url);
  }, [url]);
  return <HostPdf ref={view} style={StyleSheet.absoluteFill} />;
}

/** One PDF file. An Android host that cannot draw it leaves the area empty. */
export function PdfFileView({ url, width, height, marginBottom = 0 }: PdfFileViewProps) {
  const screen = useWindowDimensions();
  const HostPdf = hostView('CustomPdfView');
  const size = [
    { width: width ?? screen.width, height: height ?? screen.height - marginBottom - BAR },
    height === undefined && styles.fitted,
  ];
  if (Platform.OS === 'ios') {
    return <View style={size}>{!!url && <WebPage address={encodeAddress(url)} />}</View>;
  }
  return HostPdf ? (
    <View style={[styles.file, size]}>
      <HostFile url={url} HostPdf={HostPdf} />
    </View>
  ) : (
    <View />
  );
}

const styles = StyleSheet.create({
  // Else the end of the last page may lie under what stands below the file.
  fitted: { flexGrow: 1, flexShrink: 1 },
  file: { alignSelf: 'center', backgroundColor: viewStyle.background.white },
});
