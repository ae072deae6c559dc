import { StyleSheet, View } from 'react-native';
import { Icon } from '../look/Icon';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';

interface StarsProps {
  score: number;
  size: number;
  /** Given it, a tap on a star sets the score. */
  onChange?: (score: number) => void;
}

export const Stars = ({ score, size, onChange }: StarsProps) => (
  <View style={styles.stars}>
    {[1, 2, 3, 4, 5].map((star) => {
      const isFilled = star <= score;
      return (
        <Icon
          key={star}
          iconCode={isFilled ? glyphs.star : glyphs.emptyStar}
          accessibilityRole={onChange && 'button'}
          accessibilityLabel={onChange && `${star}星`}
          style={{
            fontSize: size,
            color: isFilled ? viewStyle.font.color.yellow1 : viewStyle.font.color.cccc,
            ...(onChange && { paddingHorizontal: 4, paddingVertical: 8 }),
          }}
          partOf="stars"
          onPress={onChange && (() => onChange(star))}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ stars: { flexDirection: 'row', alignItems: 'center' } });
