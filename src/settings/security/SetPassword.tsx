import { PasswordForm } from './PasswordForm';

/** The form alone: no screen of the module opens it, and nothing has been agreed for its button. */
export const SetPassword = () => <PasswordForm />;
