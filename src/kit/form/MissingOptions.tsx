import { TouchableOpacity } from '../../look/primitives';
import { ListFooterText } from '../list/ListFooterText';
import { loadMissing, type Load } from '../loading/useLoad';

interface MissingOptionsProps {
  of: Pick<Load<unknown>, 'state' | 'load'>[];
}

/** Stands above a form's rows while some of their options could not be loaded, and asks for those again. */
export const MissingOptions = ({ of }: MissingOptionsProps) =>
  of.some(({ state }) => state === 'failed') && (
    <TouchableOpacity accessibilityRole="button" onPress={() => loadMissing(...of)}>
      <ListFooterText>部分选项加载失败，点击重试</ListFooterText>
    </TouchableOpacity>
  );
