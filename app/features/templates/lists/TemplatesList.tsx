/*
 * Fetches the templates and lays them out as one flat list in two sections. listRows picks and
 * orders the rows, getSection names the section of each, and a marker row takes the place of the
 * doctor's own templates when there are none. The marker goes through the same list as real rows,
 * so code that reads a row has to rule it out first.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { FetchedList } from '@/components/fetched/FetchedList';
import { useFetched } from '@/components/fetched/useFetched';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

import { GET_TEMPLATES, type TemplateRecord } from '../requests';
import { canBeSentTo, getTitle, isOwn, isQuickReply, type RemindedPatient } from '../templates';
import { EmptyTemplates } from './EmptyTemplates';

/** Stands for the templates that the doctor hasn't written yet. */
const NONE = { id: 'none' } as const;
type Row = TemplateRecord | typeof NONE;

/**
 * Compares by identity, so the one NONE object has to be used and not a copy of it.
 */
const isNone = (row: Row): row is typeof NONE => row === NONE;

/**
 * Templates that are neither own nor quick replies are dropped. With no own ones and three quick
 * replies the result is four rows, the marker first. The patient narrows the quick replies only;
 * own templates stay whoever it is.
 */
function listRows(templates: readonly TemplateRecord[], patient?: RemindedPatient): Row[] {
  const own = templates.filter(isOwn);
  const quickReplies = templates
    .filter(isQuickReply)
    .filter((template) => !patient || canBeSentTo(template, patient));
  return [...(own.length ? own : [NONE]), ...quickReplies];
}

/**
 * The marker counts as own, so that section keeps its title even when it is empty.
 */
const getSection = (row: Row) =>
  isNone(row) || isOwn(row)
    ? loc.t('messages_settings_page_your_templates_title')
    : loc.t('messages_settings_page_quick_replies_title');

interface TemplatesListProps {
  /** Leaves out what can't be sent to them. */
  patient?: RemindedPatient;
  onPress: (template: TemplateRecord) => void;
  onAdd: () => void;
  ListHeaderComponent?: ComponentProps<typeof FetchedList>['ListHeaderComponent'];
}

/** The doctor's own texts, then those of the platform that are sent by hand. */
export function TemplatesList({
  patient,
  onPress,
  onAdd,
  ListHeaderComponent,
}: TemplatesListProps) {
  const templates = useFetched(GET_TEMPLATES, {
    // A missing answer is passed on as it is, and not turned into rows: otherwise it would look
    // like a doctor without templates.
    select: ({ getTemplates }) => getTemplates && listRows(getTemplates, patient),
  });
  return (
    <FetchedList
      list={templates}
      getSection={getSection}
      ListHeaderComponent={ListHeaderComponent}
      renderRow={(row) =>
        isNone(row) ? (
          <EmptyTemplates onAdd={onAdd} />
        ) : (
          <View>
            <ListItem
              onPress={() => onPress(row)}
              renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
              testID="template-item"
            >
              <ListItemTitle>{getTitle(row)}</ListItemTitle>
            </ListItem>
            <QvDivider />
          </View>
        )
      }
    />
  );
}
