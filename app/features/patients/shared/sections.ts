/** Of names that begin with anything but a letter from A to Z. */
const OTHERS = '#';

interface Person {
  firstName?: string | null;
  lastName?: string | null;
}

export interface Section<Row> {
  title: string;
  data: Row[];
}

function getTitle({ firstName, lastName }: Person) {
  const initial = (firstName || lastName || '').charAt(0).toUpperCase();
  if (!initial) return undefined;
  return /[A-Z]/.test(initial) ? initial : OTHERS;
}

/** In the order in which the list comes to them; other characters that begin it go to its end. */
export function sortPeopleIntoSections<Row extends Person>(people: readonly Row[]) {
  const sections = new Map<string, Section<Row>>();
  for (const person of people) {
    const title = getTitle(person);
    if (!title) continue;
    const section = sections.get(title) ?? { title, data: [] };
    section.data.push(person);
    sections.set(title, section);
  }
  const [first, ...rest] = sections.values();
  if (!first) return [];
  return first.title === OTHERS ? [...rest, first] : [first, ...rest];
}
