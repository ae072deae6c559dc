import { useLayoutEffect, useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, Text as WebText } from 'react-native-web';

type Props = ComponentProps<typeof WebText> & { adjustsFontSizeToFit?: boolean };

/** The web toolkit draws no text smaller that is too wide for its line: phones do. */
export function Text({ adjustsFontSizeToFit, style, ...props }: Props) {
  const Line = adjustsFontSizeToFit ? FittingText : WebText;
  return <Line {...props} style={[styles.ownWidth$raw, styles.atMostParent, style]} />;
}

function FittingText(props: Props) {
  const line = useRef<WebText>(null);
  const [scale, setScale] = useState(1);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};

  useLayoutEffect(() => {
    const node = line.current as unknown as HTMLElement;
    // Measured in full size: a text that became shorter grows again.
    node.style.fontSize = `${fontSize}px`;
    const { clientWidth: room, scrollWidth: width } = node;
    // Both are rounded: a text that filled its line to the last point would still be cut.
    const fitting = width > room ? (room - 1) / width : 1;
    node.style.fontSize = `${fontSize * fitting}px`;
    setScale(fitting);
  }, [fontSize, props.children]);

  return <WebText {...props} ref={line} style={[props.style, { fontSize: fontSize * scale }]} />;
}

/**
 * In a row, a phone's text keeps the width of its words, up to the whole row's,
 * until a style lets it shrink; a browser's gives way to its neighbours.
 */
const styles = StyleSheet.create({
  // The toolkit puts `$raw` styles below all others: `flex: 1` of a screen still wins.
  ownWidth$raw: { flexShrink: 0, minWidth: 0 },
  atMostParent: { maxWidth: '-webkit-fill-available' as '100%' },
});
