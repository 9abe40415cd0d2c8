/** On phones the app has one window. */
export const oneWindowAtATime = <Result>(_name: string, work: () => Promise<Result>) => work();

/**
 * The listener is never called; the inner function is the usual end of a subscription, with
 * nothing to end here.
 */
export const onChangeElsewhere =
  (
    _store: string,
    _key: string,
    _listener: (text: string | undefined, before: string | undefined) => void,
  ) =>
  () =>
    undefined;

/**
 * Unlike its neighbours, this gives no function to end it.
 */
export const onAnyChangeElsewhere = (
  _store: string,
  _listener: (key: string, text?: string) => void,
) => undefined;

export const tellOtherWindows = (_text: string) => undefined;

export const onToldElsewhere = (_listener: (text: string) => void) => () => undefined;

export const startWindowAnew = () => undefined;
