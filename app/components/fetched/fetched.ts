interface Refreshing {
  /** Asks anew. What is there stays until the answer comes, and also when none does. */
  refresh: () => Promise<void>;
  /** By `refresh`, for the list's own spinner. */
  isRefreshing: boolean;
}

/** What a screen can show of a request. Data of other variables never stands in for its own. */
export type Fetched<Data> = Refreshing &
  (
    | { status: 'loading'; data?: undefined }
    | { status: 'failed'; data?: undefined; failure: unknown }
    | { status: 'empty'; data?: Data }
    | { status: 'ready'; data: Data }
  );

/** A failed page is tried again by itself, and at once when the user asks for it. */
export type NextPage = 'none' | 'more' | 'failed';

export type FetchedRows<Row> = Fetched<readonly Row[]> & {
  nextPage?: NextPage;
  loadNextPage?: () => void;
  /** To be told which rows are on screen. */
  onSee?: (rows: readonly Row[]) => void;
};
