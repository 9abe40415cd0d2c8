import { type KeyboardEvent, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOnChange } from '@/core/effects';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

export interface PickerCell {
  text: string;
  /** In full, for screen readers. */
  label?: string;
  testID: string;
  isDisabled?: boolean;
  isFaint?: boolean;
  /** Today, this month, this year. */
  isNow?: boolean;
}

interface PickerGridProps {
  cells: readonly PickerCell[];
  columns: number;
  /** The cell that the keyboard reaches. */
  current: number;
  /** Whether that cell is also what would be confirmed. */
  isMarked?: boolean;
  currentRef: RefObject<View | null>;
  onPress: (index: number) => void;
  /** Arrow keys, in cells. */
  onMove: (count: number) => void;
  /** The keys for a page up and down. */
  onTurn?: (count: number) => void;
  /** A digit was pressed: whatever takes the focus now also gets the digit. */
  onDigit: () => void;
}

export function PickerGrid({
  cells,
  columns,
  current,
  isMarked = true,
  currentRef,
  onPress,
  onMove,
  onTurn,
  onDigit,
}: PickerGridProps) {
  const grid = useRef<View>(null);

  useOnChange(current, () => {
    const host = grid.current as unknown as HTMLElement | null;
    if (host?.contains(document.activeElement)) currentRef.current?.focus();
  });

  function press(index: number) {
    if (!cells[index]?.isDisabled) onPress(index);
  }

  const keys: Record<string, () => void> = {
    ArrowLeft: () => onMove(-1),
    ArrowRight: () => onMove(1),
    ArrowUp: () => onMove(-columns),
    ArrowDown: () => onMove(columns),
    PageUp: () => onTurn?.(-1),
    PageDown: () => onTurn?.(1),
    Enter: () => press(current),
    ' ': () => press(current),
  };

  function pressKey(event: KeyboardEvent) {
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    if (/^\d$/.test(event.key)) return onDigit();
    const act = keys[event.key];
    if (!act) return;
    event.preventDefault();
    act();
  }

  const width = `${100 / columns}%` as const;
  return (
    <View ref={grid} style={styles.grid} {...{ onKeyDown: pressKey }}>
      {cells.map(({ text, label = text, testID, isDisabled, isFaint, isNow }, index) => {
        const isCurrent = index === current;
        const isFilled = isCurrent && isMarked;
        const color = isFaint ? 'gray500' : 'gray900';
        return (
          // Dozens of the kit's touchables would delay the picture.
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its position; the focus stays in it
            key={index}
            ref={isCurrent ? currentRef : undefined}
            role="button"
            tabIndex={isCurrent ? 0 : -1}
            aria-disabled={isDisabled}
            accessibilityLabel={label}
            testID={testID}
            {...{ onClick: () => press(index), 'aria-pressed': isFilled }}
            style={[styles.cell, { width }, isDisabled && styles.disabled]}
          >
            <View style={[styles.mark, isFilled && styles.filled]}>
              <QvText
                type={isNow ? textTypes.body.medium : textTypes.body.regular}
                color={isFilled ? 'white' : isNow ? 'blue' : color}
              >
                {text}
              </QvText>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { height: 40, padding: 2, cursor: 'pointer', userSelect: 'none' },
  disabled: { opacity: 0.3, cursor: 'auto' },
  // A circle around a day, a pill around a month.
  mark: {
    flex: 1,
    alignSelf: 'center',
    minWidth: 36,
    paddingHorizontal: 8,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: palette.blue },
});
