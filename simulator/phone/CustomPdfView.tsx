import { useImperativeHandle, useState, type Ref } from 'react';
import { View, type ViewProps } from 'react-native-web';

/** The Android host's PDF view: the browser's own viewer without its bar. */
export function CustomPdfView({ ref, ...props }: ViewProps & { ref?: Ref<unknown> }) {
  const [address, setAddress] = useState('');
  useImperativeHandle(ref, () => ({ init: setAddress }));
  return (
    <View {...props}>
      {!!address && (
        <iframe title="PDF" src={`${address}#toolbar=0`} style={{ flex: 1, border: 0 }} />
      )}
    </View>
  );
}
