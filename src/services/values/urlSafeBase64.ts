/** As the picture store wants texts: base64 of their UTF-8 bytes, safe in an address. */
export const urlSafeBase64 = (text: string): string =>
  btoa(
    encodeURIComponent(text).replace(/%(..)/g, (_, code: string) =>
      String.fromCharCode(parseInt(code, 16)),
    ),
  )
    .replaceAll('+', '-')
    .replaceAll('/', '_');
