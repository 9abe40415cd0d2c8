import {
  formAbout,
  hasChanges,
  type Memory,
  openMemory,
  useMemory,
} from '@/components/saving/formMemory';

interface Draft {
  text: string;
  /** What of it couldn't be sent: what comes back later was written later. */
  returned?: string;
}

/** What was typed for each patient and isn't sent yet. */
const draft = formAbout<Draft>('message', { isKept: true });

const getText = ({ changes }: Memory<Draft>) => changes.text ?? '';

function write(patientId: number, change: (before: Partial<Draft>) => Draft) {
  const memory = openMemory(draft(patientId));
  const changes = change(memory.read().changes);
  if (!changes.text) return memory.forget();
  memory.note({ changes });
  memory.flush();
}

export function useDraft(patientId: number) {
  const text = useMemory(draft(patientId), getText);
  return [
    text,
    (typed: string) => write(patientId, (before) => ({ ...before, text: typed })),
  ] as const;
}

export const useHasDraft = (patientId: number) => useMemory(draft(patientId), hasChanges);

/** Puts a text before what has been typed: one that could not be sent, or a template. */
export const addToDraft = (patientId: number, added: string) =>
  write(patientId, ({ text = '', returned = '' }) => {
    const earlier = returned && text.startsWith(returned) ? returned : '';
    const typedSince = text.slice(earlier.length).replace(/^\n/, '');
    const back = [earlier, added].filter(Boolean).join('\n');
    return { returned: back, text: [back, typedSince].filter(Boolean).join('\n') };
  });
