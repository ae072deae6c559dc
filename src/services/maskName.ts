/** Shows no more of a customer's name than its ends. */
export function maskName(name?: string | null): string {
  const characters = [...(name ?? '')];
  const last = characters.length > 2 ? characters.at(-1) : '';
  return characters.length < 2 ? '*' : `${characters[0]}*${last}`;
}
