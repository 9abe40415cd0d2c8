import createDOMPurify from 'dompurify';

const RUNS_OR_LOADS =
  /^(on.*|action|autofocus|background|codebase|data|formaction|is|manifest|ping|poster|slot|srcdoc|srcset|xlink:.*|xml:.*|xmlns.*)$/;
const LOADING_STYLE = /\\|url|image-set|image\(|src\(|expression|binding|behavio|@import/i;

const dropLoadingStyles = (style: string) =>
  LOADING_STYLE.test(style)
    ? style
        .split(';')
        .filter((declaration) => !LOADING_STYLE.test(declaration))
        .join(';')
    : style;

/** Takes from a record's text what could run or load something, and leaves all else in it. */
const cleaner = createDOMPurify(window);
cleaner.addHook('uponSanitizeElement', (node, { tagName, allowedTags }) => {
  // Word processors write elements of their own, such as "o:p".
  if (node instanceof HTMLUnknownElement && /^\w+:\w+$/.test(tagName)) allowedTags[tagName] = true;
});
cleaner.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue, allowedAttributes } = attribute;
  if (attrName === 'style') attribute.attrValue = dropLoadingStyles(attrValue);
  const isUnknown = !allowedAttributes[attrName] && /^[a-z][\w:.-]*$/.test(attrName);
  if (isUnknown && !RUNS_OR_LOADS.test(attrName)) attribute.forceKeepAttr = true;
});

export const cleanRecord = (html: string) =>
  cleaner.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ['style', 'template', 'form', 'dialog', 'slot', 'shadow'],
    // Pictures of mails and word processors can't be loaded, but keep their address.
    ALLOWED_URI_REGEXP:
      /^(?:(?:https?|mailto|tel|sms|callto|cid|file|blob):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
    RETURN_DOM: true,
  }) as HTMLElement;

const FORMATS =
  'a b blockquote br code col colgroup caption del div em h1 h2 h3 h4 h5 h6 hr i img input label li mark ol ' +
  'p pre s strike strong sub sup table tbody td tfoot th thead tr u ul';

const foreignCleaner = createDOMPurify(window);
// The pictures of word processors are files of another computer.
foreignCleaner.addHook('afterSanitizeAttributes', (element) => {
  if (element.matches('img:not([src])')) element.remove();
});

/** Of a text from elsewhere only what the editor could have made comes along, not its fonts and colours. */
export const cleanForeign = (html: string): string =>
  foreignCleaner.sanitize(html, {
    ALLOWED_TAGS: FORMATS.split(' '),
    ALLOWED_ATTR: 'href src alt colspan rowspan start type checked data-type data-checked'.split(
      ' ',
    ),
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
  });
