import type { ReactNode } from 'react';

import { Switch } from '@/components/inputs/Switch';
import { loc, type TranslationKey } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { FormPage, PendingPage } from '../FormPage';
import { useFreshAnswer } from '../useFreshAnswer';
import { type Channel, GET_CHANNELS_BY_SCHEDULE_ID } from './requests';

interface LoadedChannelsProps {
  scheduleId: number;
  title: TranslationKey;
  children: (channels: readonly Channel[]) => ReactNode;
}

/** The form begins with what the server holds now. */
export function LoadedChannels({ scheduleId, title, children }: LoadedChannelsProps) {
  const channels = useFreshAnswer(GET_CHANNELS_BY_SCHEDULE_ID, {
    variables: { id: scheduleId },
    select: (data) => data.getChannels ?? undefined,
  });
  if (channels.data) return children(channels.data);
  return <PendingPage title={loc.t(title)} fetched={channels} />;
}

interface ChannelPageProps {
  title: TranslationKey;
  label: TranslationKey;
  description: TranslationKey;
  isActive: boolean;
  onChangeActive: (isActive: boolean) => void;
  isSaving: boolean;
  onSave: () => void;
  /** Only while the channel is on. */
  children: ReactNode;
}

export function ChannelPage(props: ChannelPageProps) {
  const { title, label, description, isActive, onChangeActive, isSaving, onSave, children } = props;
  return (
    <FormPage title={loc.t(title)} onSave={onSave} isSaving={isSaving}>
      <Switch label={loc.t(label)} value={isActive} onValueChange={onChangeActive} />
      <QvText type={textTypes.body.xSmallRegular} color="gray600">
        {loc.t(description)}
      </QvText>
      {isActive && children}
    </FormPage>
  );
}
