/*
 * Draws the services of the visit being booked: a row for each chosen one, then a link that adds
 * another. State and changes come from useServices; the rows hold none of their own and hand each
 * change back through callbacks. A row is told apart by its position for a replacement, and by its
 * service object for a new duration or a removal. So that object has to be the one from the
 * current chosen list, not a copy.
 */
import { StyleSheet, View } from 'react-native';

import { FailedPart } from '@/components/fetched/FailedPart';
import { FormRow } from '@/components/inputs/FormRow';
import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { loc } from '@/core/localisation';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';

import { AlertMessage } from '../AlertMessage';
import { FieldsSkeleton } from '../FieldsSkeleton';
import { getMinutesText, listDurations, type ServiceChoice } from './serviceChoices';
import { useServices } from './useServices';

/** The visit's services, each with its duration. */
export function ServicesField({ isPaidOnline }: { isPaidOnline: boolean }) {
  // The remaining functions stay together in changes, because the rows wrap them with their own
  // index or service, while add goes to the link as it is.
  const { chosen, available, isLoading, failed, hasServices, add, ...changes } = useServices();
  const canAdd = available.length > 0;

  // While the query loads, hasServices is true, so this alert can't flash up before the skeleton.
  // After a failure it is passed over as well: an empty list then doesn't mean that the schedule
  // has no services.
  if (!hasServices && !failed) {
    return (
      <FormRow>
        <AlertMessage
          title={loc.t('admin_booking_create_appointment_error_modal_no_services_title')}
          subtitle={loc.t('import_patients_select_agenda_descr_link')}
        />
      </FormRow>
    );
  }
  if (isLoading) return <FieldsSkeleton />;
  return (
    <>
      {chosen.map((service, index) => (
        <ServiceRow
          // biome-ignore lint/suspicious/noArrayIndexKey: another service or duration is the same row
          key={index}
          service={service}
          others={available}
          isLocked={isPaidOnline || !canAdd}
          onReplace={(selectorId) => changes.replace(index, selectorId)}
          onChangeDuration={(duration) => changes.changeDuration(service, duration)}
          onRemove={chosen.length > 1 ? () => changes.remove(service) : undefined}
          index={index}
        />
      ))}
      {failed && (
        <FormRow>
          <FailedPart name={loc.t('servicio')} {...failed} />
        </FormRow>
      )}
      {canAdd && (
        <FormRow>
          <QvLink onPress={add} testID="add-service">
            {loc.t('create_appointment_add_another_service')}
          </QvLink>
          <QvDivider />
        </FormRow>
      )}
    </>
  );
}

/**
 * A row gets plain values and callbacks, so it knows nothing of the form.
 */
interface ServiceRowProps {
  service: ServiceChoice;
  /**
   * Holds no chosen service, not even the row's own, which ServiceRow puts in front.
   */
  others: readonly ServiceChoice[];
  /**
   * Concerns the choice of the service only; the duration can still be changed.
   */
  isLocked: boolean;
  onReplace: (selectorId: string) => void;
  onChangeDuration: (duration: number) => void;
  /** Not for the only one. */
  onRemove?: () => void;
  index: number;
}

function ServiceRow({
  service,
  others,
  isLocked,
  onReplace,
  onChangeDuration,
  onRemove,
  index,
}: ServiceRowProps) {
  // The row's own service leads the list, since otherwise its selectorId would match no item. The
  // durations run from 5 to 180 in steps of 5, so one of 200 minutes has no item and its text
  // comes from the placeholder.
  return (
    <View style={styles.row}>
      <View style={styles.fields}>
        <FormRow>
          <Select<ServiceChoice, 'selectorId'>
            label={loc.t('servicio')}
            data={[service, ...others]}
            value={service.selectorId}
            itemValueField="selectorId"
            itemLabelField="title"
            hideSubtitleInInput
            renderValue={SelectValueItem}
            onChange={onReplace}
            disabled={isLocked}
          />
        </FormRow>
        <FormRow>
          <Select
            label={loc.t('duracion')}
            data={listDurations()}
            value={service.duration}
            renderValue={({ name }) => <QvText>{name}</QvText>}
            placeholder={getMinutesText(service.duration)}
            onChange={onChangeDuration}
            testID="duration_selector"
          />
        </FormRow>
      </View>
      {onRemove && (
        <QvIcon
          name={QvIcons.ActionClose}
          size="xs"
          onPress={onRemove}
          accessibilityLabel={loc.t('delete_generic')}
          testID={`service-close-button-${index}`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fields: { flex: 1 },
});
