import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { QvSpinner } from '../QvSpinner';
import { WayOut } from './WayOut';

/** What is there at once must not flash a spinner first. */
const PATIENCE = 300;

/** Stands for a screen that is still on its way. */
export function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  if (!isLong) return <View style={{ flex: 1 }} />;
  return (
    <WayOut>
      <QvSpinner />
    </WayOut>
  );
}
