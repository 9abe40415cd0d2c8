const PULSE = 10;

export function vibrate(milliseconds: number): void {
  navigator.vibrate?.(milliseconds);
}

/** A short vibration, on devices that can. */
export function pulse(): void {
  vibrate(PULSE);
}
