const LEVEL = /mso-list:\s*l\d+\s+level(\d)/;
/** "2.", "b)" or "1.2", but not "o", which is a dot too. */
const COUNTING = /\d|\w[.)]$/;
const LAST_NUMBER = /\d+(?=\D*$)/;

/** The list at this level below the one before, or a new one. */
function openList(paragraph: Element, before: Element | null, level: number, tag: string) {
  let list = before;
  let place: Element | undefined;
  for (let depth = 1; ; depth++) {
    const isLast = depth === level;
    if (!list || (isLast && list.localName !== tag)) {
      list = paragraph.ownerDocument.createElement(tag);
      if (place) place.append(list);
      else paragraph.before(list);
    }
    if (isLast) return list;
    place = list.lastElementChild ?? list.appendChild(paragraph.ownerDocument.createElement('li'));
    list = place.querySelector(':scope > :is(ul, ol):last-child');
  }
}

/** Word copies the items of a list as paragraphs that begin with a dot or number and name their level. */
export function takeWordLists(body: HTMLElement) {
  const lists = new Set<Element | null>();
  for (const paragraph of body.querySelectorAll('[style*="mso-list"]')) {
    const level = Number(LEVEL.exec(paragraph.getAttribute('style') ?? '')?.[1]);
    if (!level) continue;
    const marker = paragraph.querySelector('[style*="mso-list:Ignore" i]');
    const sign = marker?.textContent?.trim() ?? '';
    const tag = COUNTING.test(sign) ? 'ol' : 'ul';
    marker?.remove();

    const before = paragraph.previousElementSibling;
    const list = openList(paragraph, lists.has(before) ? before : null, level, tag);
    // A list that goes on after a paragraph keeps counting.
    const [start = '1'] = LAST_NUMBER.exec(sign) ?? [];
    if (!list.hasChildNodes() && start !== '1') list.setAttribute('start', start);
    const item = body.ownerDocument.createElement('li');
    item.append(...paragraph.childNodes);
    list.append(item);
    lists.add(paragraph.previousElementSibling);
    paragraph.remove();
  }
}
