import { useState } from 'react';
import { View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';

const LONG = 150;

interface ShowMoreProps {
  text: string;
  isOpenAtFirst?: boolean;
  /** In a list, an open text stays open. */
  canClose?: boolean;
}

/** A long text shows its beginning until the rest is asked for. */
export function ShowMore({ text, isOpenAtFirst = false, canClose = false }: ShowMoreProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  const isLong = text.length >= LONG;
  const isCut = isLong && !isOpen;
  return (
    <View style={{ alignItems: 'flex-start', gap: 4 }}>
      <QvText>{isCut ? `${text.slice(0, LONG)}...` : text}</QvText>
      {isLong && (isCut || canClose) && (
        <QvLink inline variant="secondary" size="sm" onPress={() => setIsOpen(isCut)}>
          {loc.t(isCut ? 'qvw_opinions_show_more' : 'qvw_opinions_show_less')}
        </QvLink>
      )}
    </View>
  );
}
