/*
 * Draws one alert as a row: icon, colour and text follow from its type, and below the text come
 * the doctor, if wanted, and the alert's age. A press on the row goes to openAlert with the type
 * and its params. A press on the cross hands onDelete to remove, so the parent says how to delete
 * and useDeletion carries it out.
 */
import { View } from 'react-native';

import { TextHtml } from '@/components/inputs/html/TextHtml';
import { useDeletion } from '@/components/saving/useDeletion';
import { fromNow } from '@/core/dates';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle } from '@/design-system/list/listItemTexts';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import type { Alert } from '@/store/alerts/types';

import { alertLooks } from './alertLooks';
import { type AlertType, alertTexts } from './alertTexts';
import { openAlert } from './openAlert';

/**
 * The type is narrowed to those that have a text. The lookups by type in the row have no fallback,
 * so alerts must be filtered before they get here.
 */
export type ShownAlert = Alert & { type: AlertType };

interface AlertRowProps {
  alert: ShownAlert;
  /** Named to clinics, whose alerts come from several doctors. */
  showsDoctor: boolean;
  /**
   * Passed on to remove without being called here.
   */
  onDelete: () => Promise<unknown>;
}

export function AlertRow({ alert, showsDoctor, onDelete }: AlertRowProps) {
  // createdAt is read as UTC whether or not it says so: a Z at the end is taken off and one is put
  // on, so '2026-01-15T10:00:00' and '2026-01-15T10:00:00Z' both end up as the second. Without the
  // Z, a time of day would be taken as local.
  const { id, type, params, createdAt, readed } = alert;
  const { remove } = useDeletion();
  const [icon, color] = alertLooks[type];
  return (
    <View style={{ backgroundColor: palette.white }}>
      <ListItem
        onPress={() => openAlert(type, params)}
        testID={`alert-${id}`}
        renderLeft={<QvIcon name={icon} color={color} />}
        renderRight={
          <QvIcon
            name={QvIcons.ActionClose}
            size="sm"
            color="gray500"
            offset="right"
            accessibilityLabel={loc.t('delete_generic')}
            onPress={() => remove(onDelete)}
          />
        }
      >
        <View>
          <TextHtml content={alertTexts[type](params ?? {})} color={palette.gray900} />
          {showsDoctor && params?.doctorName ? (
            <ListItemSubtitle>{params.doctorName}</ListItemSubtitle>
          ) : null}
          <ListItemSubtitle color={readed ? 'gray600' : 'blue'}>
            {fromNow(`${createdAt.replace(/Z$/, '')}Z`)}
          </ListItemSubtitle>
        </View>
      </ListItem>
      <QvDivider />
    </View>
  );
}
