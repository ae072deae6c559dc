import { RefreshControl, type RefreshControlProps } from 'react-native';
import { useInFront } from '../../look/layer/useInFront';
import { viewStyle } from '../../look/viewStyle';

/**
 * What shows a pull until its load has ended. It goes when its screen is left: an iPhone would keep
 * one that ends out of sight. The scroll view adds the rest.
 */
export function PullIndicator({ refreshing, ...rest }: RefreshControlProps) {
  const isInFront = useInFront();
  return (
    <RefreshControl
      colors={[viewStyle.font.color.main]}
      {...rest}
      refreshing={refreshing && isInFront}
    />
  );
}
