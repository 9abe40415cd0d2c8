import type { ReactNode } from 'react';

/** How a select field reads the records that it offers. */
export interface OptionExtractors<Option, Value> {
  valueExtractor: (option: Option) => Value;
  labelExtractor: (option: Option) => string;
  keyExtractor?: (option: Option) => string;
  renderOptionPrefix?: (option: Option) => ReactNode;
}

/** Compares strictly: 3 doesn't find the option whose value is "3". */
export function findOption<Option, Value>(
  options: readonly Option[],
  value: Value | undefined,
  valueExtractor: (option: Option) => Value,
): Option | undefined {
  return options.find((option) => valueExtractor(option) === value);
}
