/** Phone numbers hold a "+" that some dialers would read as a blank. */
function encodePhoneNumber(phone: string): string {
  return encodeURIComponent(phone.replace(/[^0-9+]/g, ''));
}

const encode = encodeURIComponent;

/** Links into other apps. Every value is encoded, so that "&" or "#" in a text can't cut it. */
export const linkTo = {
  mail: ({ to = '', subject, body }: { to?: string; subject: string; body: string }) =>
    `mailto:${encode(to).replaceAll('%40', '@')}?subject=${encode(subject)}&body=${encode(body)}`,
  whatsapp: ({ text, phone }: { text: string; phone?: string }) =>
    `whatsapp://send?text=${encode(text)}${phone ? `&phone=${encode(phone)}` : ''}`,
  tel: (phone: string) => `tel:${encodePhoneNumber(phone)}`,
  sms: ({ number, body }: { number: string; body: string }) =>
    `sms:${encode(number)}?body=${encode(body)}`,
};
