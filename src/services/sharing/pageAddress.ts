type Parameters = Record<string, string | number | boolean | null | undefined>;

const queryWith = (encode: (value: string) => string) => (parameters: Parameters) =>
  Object.entries(parameters)
    .map(([name, value]) => `${name}=${encode(String(value ?? ''))}`)
    .join('&');

/**
 * What a hosted page or a mini program is told, in this order. They read a value as it is, so only
 * the characters that would end it are encoded.
 */
export const pageQuery = queryWith((value) => value.replace(/[&#\r\n]/g, encodeURIComponent));

/** The same for the pages that decode what they read. */
export const encodedQuery = queryWith(encodeURIComponent);

/** Puts the parameters behind a page's address or a mini program's path. */
export const pageAddress = (page: string, parameters: Parameters): string =>
  `${page}?${pageQuery(parameters)}`;

/** Escapes what an address cannot hold, and leaves what is escaped already. */
export const encodeAddress = (address: string): string =>
  encodeURI(address).replace(/%25(?=[0-9a-f]{2})/gi, '%');
