import { Button, type ButtonProps } from './Button';

/** The one wide button under a form. */
export const SubmitButton = (props: Omit<ButtonProps, 'size'>) => <Button size="form" {...props} />;
