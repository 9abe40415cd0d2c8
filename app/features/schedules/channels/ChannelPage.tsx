/*
 * Provides the loading and the layout that the channel screens share. LoadedChannels fetches a
 * schedule's channels and passes them to a render function, so a form can take its starting values
 * from them. ChannelPage then lays out that form as a switch, a description and the fields that
 * depend on the switch.
 */
import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';

import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { FetchedForm, FormPage } from '@/components/saving/FormPage';
import { loc, type TranslationKey } from '@/core/localisation';
import { FormSwitchField } from '@/design-system/forms/choiceFields';
import type { FormProps } from '@/design-system/forms/Form';
import { useValues } from '@/design-system/forms/useValues';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { type Channel, GET_CHANNELS_BY_SCHEDULE_ID } from './requests';

interface LoadedChannelsProps {
  scheduleId: number;
  title: TranslationKey;
  children: (channels: readonly Channel[]) => ReactNode;
}

/** The form begins with what the server holds now. */
export const LoadedChannels = ({ scheduleId, title, children }: LoadedChannelsProps) => (
  <FetchedForm
    title={loc.t(title)}
    fetched={useFreshAnswer(GET_CHANNELS_BY_SCHEDULE_ID, {
      variables: { id: scheduleId },
      // An empty list is kept as an answer; just null or a missing list becomes undefined.
      select: (data) => data.getChannels ?? undefined,
    })}
  >
    {children}
  </FetchedForm>
);

interface SwitchedFieldsProps {
  label: TranslationKey;
  description: TranslationKey;
  /** Only while the channel is on. */
  children: ReactNode;
}

interface ChannelPageProps<Values extends FieldValues>
  extends SwitchedFieldsProps,
    Pick<FormProps<Values>, 'form'> {
  title: TranslationKey;
}

export const ChannelPage = <Values extends FieldValues>({
  form,
  title,
  ...fields
}: ChannelPageProps<Values>) => (
  <FormPage form={form} title={loc.t(title)}>
    <SwitchedFields {...fields} />
  </FormPage>
);

/**
 * useValues is given no form, so it reads the one around it; that is why this is a component of
 * its own, rendered inside FormPage. The form needs a boolean field named "enabled".
 */
const SwitchedFields = ({ label, description, children }: SwitchedFieldsProps) => (
  <>
    <FormSwitchField name="enabled" label={loc.t(label)} />
    <QvText type={textTypes.body.xSmallRegular} color="gray600">
      {loc.t(description)}
    </QvText>
    {useValues<{ enabled: boolean }>().values.enabled && children}
  </>
);
