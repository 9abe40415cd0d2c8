import type { ComponentType } from 'react';

import { Buttons } from './sections/Buttons';
import { Choices } from './sections/Choices';
import { DateInputs } from './sections/DateInputs';
import { Display } from './sections/Display';
import { FetchedLists } from './sections/FetchedLists';
import { Fields } from './sections/Fields';
import { Forms } from './sections/Forms';
import { Headers } from './sections/Headers';
import { Icons } from './sections/Icons';
import { Layouts } from './sections/Layouts';
import { Lists } from './sections/Lists';
import { Modals } from './sections/Modals';
import { Pagers } from './sections/Pagers';
import { RichTexts } from './sections/RichTexts';
import { Selects } from './sections/Selects';
import { SharedInputs } from './sections/SharedInputs';
import { SharedViews } from './sections/SharedViews';
import { Sheets } from './sections/Sheets';
import { Texts } from './sections/Texts';
import { Toasts } from './sections/Toasts';
import { WebPages } from './sections/WebPages';

/** One entry for each family of controls; the name is also the page's address (#Buttons). */
export const sections: Record<string, ComponentType> = {
  Texts,
  Buttons,
  Icons,
  Fields,
  Choices,
  Forms,
  Lists,
  FetchedLists,
  Display,
  Headers,
  Layouts,
  Toasts,
  SharedInputs,
  DateInputs,
  Selects,
  SharedViews,
  Modals,
  Pagers,
  RichTexts,
  Sheets,
  WebPages,
};
