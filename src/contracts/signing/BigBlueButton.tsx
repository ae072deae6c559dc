import { SubmitButton } from '../../kit/buttons/SubmitButton';
import type { ButtonProps } from '../../kit/buttons/Button';

interface BigBlueButtonProps extends Pick<ButtonProps, 'onPress' | 'style'> {
  text?: string;
}

/** The one wide button of a contract's screen. */
export const BigBlueButton = ({ text = '确定', ...button }: BigBlueButtonProps) => (
  <SubmitButton title={text} {...button} />
);
