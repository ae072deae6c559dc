import { takePicture, type Shape } from './takeMedia';
import { useTaking, type TakingOptions } from './useTaking';

interface PictureOptions<About extends unknown[]> extends TakingOptions<About> {
  /** To which the user cuts it. */
  shape?: Shape;
}

/** Has a picture taken or chosen, and hands over the address under which it is stored. */
export const usePicture = <About extends unknown[] = []>(
  onTaken: (address: string, ...about: About) => void,
  { shape, ...options }: PictureOptions<About> = {},
): ((...about: About) => void) =>
  useTaking((onChosen, ..._about: About) => takePicture(false, shape, onChosen), onTaken, {
    replaces: true,
    ...options,
  });
