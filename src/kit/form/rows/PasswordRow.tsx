import { TextRow, type TextRowProps } from './TextRow';

type PasswordRowProps = Omit<TextRowProps, 'secureTextEntry' | 'autoComplete' | 'passwordRules'>;

/** A row for a new password of the user's own, which the phone may propose and keep for him. */
export const PasswordRow = (row: PasswordRowProps) => (
  <TextRow
    {...row}
    secureTextEntry
    autoComplete="new-password"
    // What an iPhone proposes has dashes otherwise, and the back end takes letters and digits alone.
    passwordRules="required: lower; required: upper; required: digit; minlength: 8; maxlength: 20;"
  />
);
