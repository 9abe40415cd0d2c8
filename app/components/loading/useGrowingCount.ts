import { useEffect, useState } from 'react';

/** Counts up to the end, one for each picture on screen: what takes long to draw comes bit by bit. */
export function useGrowingCount(end: number): number {
  const [count, setCount] = useState(1);
  useEffect(() => {
    if (count >= end) return undefined;
    const frame = requestAnimationFrame(() => setCount(count + 1));
    return () => cancelAnimationFrame(frame);
  }, [count, end]);
  return count;
}
