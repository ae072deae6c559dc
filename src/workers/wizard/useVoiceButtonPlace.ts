import { useWindowDimensions } from 'react-native';

const SIDE = 68;

/** Where the voice button floats, and the picture that covers it while the user speaks. */
export const useVoiceButtonPlace = () =>
  ({
    position: 'absolute',
    right: 16,
    bottom: useWindowDimensions().height * 0.15,
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
  }) as const;
