/*
 * Fits a remote picture to the width of the window inside a scroll view, so the part below the
 * screen can be reached; the window's height serves as its initial height.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { AutoSizeImage } from '../../kit/viewers/AutoSizeImage';
import { explanationPicture } from './setupPictures';

/** Explains in one long picture what an electronic contract is. */
export function InterpretationOfElectronicContract() {
  const { width, height } = useWindowDimensions();
  return (
    <ScrollView style={viewStyle.style.page}>
      <AutoSizeImage
        accessibilityLabel="什么是电子合同"
        source={{ uri: explanationPicture }}
        style={{ width }}
        initialHeight={height}
      />
    </ScrollView>
  );
}
