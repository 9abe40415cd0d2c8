type Arguments = Record<string, unknown>;

const isMissing = (value: unknown) => value === undefined || value === null;

// Readable in a query and without meaning there, so the server sees dates and ids as written.
const encodeQueryValue = (value: unknown) =>
  encodeURIComponent(String(value)).replace(/%3A/g, ':').replace(/%2C/g, ',').replace(/%2F/g, '/');

function encodePathValue(value: unknown) {
  const text = String(value);
  // A dot segment would lead the request to another resource.
  if (text === '.' || text === '..') throw new Error(`"${text}" can't be part of an address`);
  return encodeURIComponent(text).replace(/%3A/g, ':');
}

/** What lies deeper is named by its place: "filters[answered]=true", "filters[ids][]=1". */
function toPair(name: string, value: unknown): string[] {
  if (isMissing(value)) return [];
  if (typeof value !== 'object') return [`${encodeURIComponent(name)}=${encodeQueryValue(value)}`];
  if (Array.isArray(value)) return value.flatMap((entry) => toPair(`${name}[]`, entry));
  return Object.entries(value as Arguments).flatMap(([key, entry]) =>
    toPair(`${name}[${key}]`, entry),
  );
}

const toPairs = (record: Arguments) =>
  Object.entries(record)
    .flatMap(([name, value]) => toPair(name, value))
    .join('&');

const readByName = (args: Arguments, name: string) =>
  name.split('.').reduce<unknown>((value, key) => (value as Arguments | undefined)?.[key], args);

/**
 * Fills a path template from a field's arguments, each value escaped for its place:
 * "{args.id}" takes one argument (a record becomes name=value pairs), "{args}" all of them, and
 * "{args.queryString}" a finished query text as it stands.
 */
export function fillPath(template: string, args: Arguments): string {
  const queryStart = template.indexOf('?');
  const address = template.replace(
    /\{args(?:\.([\w.]+))?\}/g,
    (_, name: string | undefined, at: number) => {
      if (!name) return toPairs(args);
      const value = readByName(args, name);
      if (isMissing(value)) return '';
      if (name === 'queryString') return String(value);
      if (typeof value === 'object' && !Array.isArray(value)) return toPairs(value as Arguments);
      return queryStart >= 0 && at > queryStart ? encodeQueryValue(value) : encodePathValue(value);
    },
  );
  return address.replace(/[?&]+$/, '');
}
