/**
 * Checks the form of an email address, split at its first @; without one the local part is empty
 * and fails.
 */
const localPart = /^[\w.!#$%&'*+/=?^`{|}~-]+$/;
const domainLabel = /^[a-z\d-]{1,63}$/i;

export function isEmail(typed?: string | number | null): boolean {
  const text = String(typed ?? '');
  const at = text.indexOf('@');
  return (
    localPart.test(text.slice(0, Math.max(at, 0))) &&
    text
      .slice(at + 1)
      .split('.')
      .every((label) => domainLabel.test(label) && !/^-|-$/.test(label))
  );
}
