/** What was typed as the address of a page or picture; empty unless it is one. */
export function toAddress(text: string): string {
  const address = text.trim();
  if (/^(https?:\/\/|mailto:|tel:)[^\s"'<>]+$/i.test(address)) return address;
  return /^[\w-]+(\.[\w-]+)+([/?#:][^\s"'<>]*)?$/.test(address) ? `https://${address}` : '';
}
