/*
 * Lays out one block of the development screen: a title, a description if there is one, and the
 * content, with equal gaps between them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface SectionProps {
  title: string;
  description?: string;
  children: ReactNode;
}

export const Section = ({ title, description, children }: SectionProps) => (
  <View style={{ gap: 12 }}>
    <QvText type={textTypes.heading.h3SemiBold}>{title}</QvText>
    {description && <QvText>{description}</QvText>}
    {children}
  </View>
);
