import { isIOS } from '@/design-system/utilities';

/** How far below the system's bar the header begins. */
export const HEADER_OFFSET = isIOS ? 8 : 16;

/** What a page keeps free below the system's bar for the close button and the progress bars. */
export const HEADER_HEIGHT = 60 + HEADER_OFFSET;

/** On either side of a page. */
export const MARGIN = 24;

/** Wide enough for every text, narrow enough to be read at a glance on a tablet. */
export const COLUMN_WIDTH = 640;
