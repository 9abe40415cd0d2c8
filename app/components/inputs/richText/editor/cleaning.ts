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
