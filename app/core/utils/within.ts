/** Gives what `work` gives, or fails when that takes longer than the given time, in ms. */
export async function within<Result>(time: number, work: Promise<Result>, message: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TypeError(message)), time);
  });
  try {
    return await Promise.race([work, timeout]);
  } finally {
    clearTimeout(timer);
  }
}
