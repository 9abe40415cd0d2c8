import { withoutAccents } from '@/core/utils/texts';

/** Of names that begin with anything but a letter from A to Z. */
const OTHERS = '#';
const LETTER = /^[A-Z]$/;

interface Person {
  firstName?: string | null;
  lastName?: string | null;
}

/** Empty for who has no name. */
function getTitle({ firstName, lastName }: Person) {
  const initial = (firstName?.trim() || lastName?.trim() || '').charAt(0).toUpperCase();
  if (initial === '' || LETTER.test(initial)) return initial;
  const plain = withoutAccents(initial);
  return LETTER.test(plain) ? plain : OTHERS;
}

/** In the order in which the list comes to them; other characters that begin it go to its end. */
function sortPeopleIntoSections<Row extends Person>(people: readonly Row[]) {
  const sections = new Map<string, Row[]>();
  for (const person of people) {
    const title = getTitle(person);
    const members = sections.get(title);
    if (members) members.push(person);
    else if (title) sections.set(title, [person]);
  }
  const [first, ...rest] = sections;
  if (!first) return [];
  return first[0] === OTHERS ? [...rest, first] : [first, ...rest];
}

/** People from A to Z, as lists draw them: those of a section stand together. */
export function arrangeInSections<Row extends Person>(people: readonly Row[]) {
  const sections = sortPeopleIntoSections(people);
  const counts = new Map(sections.map(([title, members]) => [title, members.length]));
  return {
    rows: sections.flatMap(([, members]) => members),
    getSection: (row: Row) => getTitle(row),
    countSection: (title: string) => counts.get(title),
  };
}
