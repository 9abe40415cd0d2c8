import { Fragment } from 'react';

/** On phones the system itself finds the next control below. */
export const RowKeys = Fragment;
