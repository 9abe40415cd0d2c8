/** `page.ts` and all that it needs as one script, made by `scripts/lib/editorScript.js`. */
declare module 'editor-script' {
  const script: string;
  export default script;
}
