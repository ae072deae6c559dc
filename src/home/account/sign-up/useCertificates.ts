import { useRef, useState } from 'react';
import { certificatesOf, type Certificates, type Registration } from './registration';

/** What the company's papers tell: typed, or read in their photos. */
export function useCertificates(
  registerInfo: Registration,
  /** Told of each change, also of one that comes after the screen was left. */
  onChange?: (changed: Partial<Certificates>) => void,
) {
  const [certificates, setCertificates] = useState(() => certificatesOf(registerInfo));
  const held = useRef(certificates);
  return {
    certificates,
    /** As they are by now. */
    current: () => held.current,
    fill(values: Partial<Certificates>) {
      held.current = { ...held.current, ...values };
      setCertificates(held.current);
      onChange?.(values);
    },
  };
}
