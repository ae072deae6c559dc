import type { Sent } from '../services/request/sent';

/** A background for posters. */
export type PosterTemplate = Sent<{ picUrl: string }>;

/**
 * Backgrounds by purpose: 1 to 4 the entries of the recruiting home, 5 referrals,
 * 11 résumés and 21 demands that people fill in themselves.
 */
export type PosterTemplateType = 1 | 2 | 3 | 4 | 5 | 11 | 21;
