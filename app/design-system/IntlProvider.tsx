import { createContext, type ReactNode, useContext } from 'react';

type Translate = (key?: string, args?: Record<string, unknown>) => string;

const IntlContext = createContext<Translate>((key = '') => key);

export const useTranslate = () => useContext(IntlContext);

/** Hands the app's translation function to the kit's components below it. */
export function IntlProvider(props: { translate: Translate; children?: ReactNode }) {
  return <IntlContext value={props.translate}>{props.children}</IntlContext>;
}
