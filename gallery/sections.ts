import type { ComponentType } from 'react';

import { Buttons } from './sections/Buttons';
import { Headers } from './sections/Headers';
import { Texts } from './sections/Texts';
import { Toasts } from './sections/Toasts';

/** One entry for each family of controls; the name is also the page's address (#Buttons). */
export const sections: Record<string, ComponentType> = { Texts, Buttons, Toasts, Headers };
