import { useRef } from 'react';

import { useMutation } from '@/store';
import { PHONE_NUMBER } from '@/store/patients/mutations';

/** Which of the numbers that were typed exist; each is asked for once. */
export function usePhoneCheck() {
  const { action: ask } = useMutation(PHONE_NUMBER);
  const known = useRef(new Map<string, boolean>());

  /** Rejects when the server can't be asked. */
  async function check(phone: unknown) {
    if (typeof phone !== 'string' || !phone || known.current.has(phone)) return;
    const { data } = await ask({ variables: { input: { phone } } });
    known.current.set(phone, data?.phoneNumber?.isValid !== false);
  }

  return { check, isWrong: (phone: unknown) => known.current.get(phone as string) === false };
}
