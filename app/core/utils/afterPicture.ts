/** Does what can wait once the picture under way is on the screen. */
export function afterPicture(work: () => void): void {
  requestAnimationFrame(() => setTimeout(work));
}
