import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapPosition } from '../../kit/map/places';
import { useElapsed } from '../../kit/time/useElapsed';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { POSITION_PATIENCE } from '../../services/nativeAPI/location';
import { SignMap } from './SignMap';
import { useStreet } from './useStreet';

interface SignPlaceProps {
  /** Gets each position that the phone finds. */
  onPosition: (position: MapPosition) => void;
}

/** Tells where the user is, by street and on a map. */
export function SignPlace({ onPosition }: SignPlaceProps) {
  const [isLocated, setLocated] = useState(false);
  const isLate = useElapsed(POSITION_PATIENCE);
  const isLost = isLate && !isLocated;
  const { street, find } = useStreet();
  return (
    <>
      <View style={styles.place}>
        <Icon iconCode={glyphs.place} style={styles.pin} />
        <Text style={styles.street}>
          {isLost ? '未获取到位置，可在手机设置中允许定位' : street}
        </Text>
      </View>
      <SignMap
        onPosition={(found) => {
          setLocated(true);
          find(found);
          onPosition(found);
        }}
      />
    </>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  place: { flexDirection: 'row', columnGap: space.line, marginBottom: space.gap },
  pin: { fontSize: 16, lineHeight: 20, color: font.color.main },
  street: { ...text.body, flex: 1 },
});
