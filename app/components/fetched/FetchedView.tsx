import type { ReactNode } from 'react';

import { QvSpinner } from '../QvSpinner';
import { FailedPage } from './FailedPage';
import type { Fetched } from './fetched';

export interface FetchedStates {
  /** The outline of what is to come; a spinner by default. */
  skeleton?: ReactNode;
  /** In place of what would be drawn without any content. */
  empty?: ReactNode;
  /** In place of the page that offers to try again. */
  failed?: ReactNode;
}

interface FetchedViewProps<Data> extends FetchedStates {
  fetched: Fetched<Data>;
  children: (data: Data) => ReactNode;
}

/** Draws what `useFetched` tells: loading, failed, empty, or the data. */
export function FetchedView<Data>({
  fetched,
  skeleton = <QvSpinner />,
  empty,
  failed,
  children,
}: FetchedViewProps<Data>) {
  switch (fetched.status) {
    case 'loading':
      return skeleton;
    case 'failed':
      return failed ?? <FailedPage failure={fetched.failure} onRetry={fetched.refresh} />;
    case 'empty':
      return empty ?? (fetched.data === undefined ? null : children(fetched.data));
    case 'ready':
      return children(fetched.data);
  }
}
