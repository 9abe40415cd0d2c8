/** Does what can wait once the picture under way is on screen: by then the next one begins. */
export function afterPicture(work: () => void): void {
  requestAnimationFrame(() => requestAnimationFrame(work));
}
