import type { ReactNode } from 'react';
import { SingleChooseText } from '../../kit/form/items/SingleChooseText';
import type { SentText } from '../../services/request/sent';

interface AnyRightItemProps {
  leftText?: string;
  required?: boolean;
  rightText?: SentText;
  /** What is chosen, where that is no text. */
  rightNode?: ReactNode;
  placeholder?: string;
  onSelect: () => void;
}

/** A row of a form whose choice may be shown by anything. */
export const AnyRightItem = ({
  leftText = '请传入',
  required,
  rightText,
  rightNode,
  placeholder = '请选择',
  onSelect,
}: AnyRightItemProps) => (
  <SingleChooseText
    labelText={leftText}
    labelClick={onSelect}
    required={required}
    value={rightText}
    customValueView={rightText ? undefined : rightNode || undefined}
    placeholder={placeholder}
    rightCallBack={onSelect}
  />
);
