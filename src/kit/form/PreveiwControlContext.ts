import { createContext } from 'react';

/**
 * Whether the texts and pictures of an area are still placeholders. A detail
 * screen sets it for its content until its record has arrived.
 */
export const PreveiwControlContext = createContext(true);
