import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const nothing = { top: 0, right: 0, bottom: 0, left: 0 };

/** How far the system reaches into the area around; nothing where no one has measured. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? nothing;
