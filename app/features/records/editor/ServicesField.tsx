/*
 * Lets the doctor choose services from a list and shows the chosen ones as tags that a press
 * removes. The form field `services` holds only ids; names are looked up in the given services.
 * Each change sets a new array, with additions at the end, which keeps the order of choosing.
 */
import { StyleSheet, View } from 'react-native';

import { FormRow } from '@/components/inputs/FormRow';
import { Select } from '@/components/inputs/select/Select';
import { loc } from '@/core/localisation';
import { QvInputFieldError } from '@/design-system/fields/QvInputFieldError';
import { useField } from '@/design-system/forms/useField';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import type { Service } from '@/store/services/types';

/** What was done at the visit, in the order chosen. */
export function ServicesField({ services }: { services: readonly Service[] }) {
  const { value, error, setValue } = useField('services');
  const chosen: number[] = value;
  // An id without a known service gets no tag but stays chosen. With `chosen` [7, 3] and only 3
  // known, one tag is shown; adding 5 gives [7, 3, 5].
  const tags = chosen.flatMap((id) => services.find((service) => service.id === id) ?? []);
  // The list offers only what isn't chosen yet, so no id can be added twice from it.
  return (
    <FormRow style={styles.field}>
      <Select<Service>
        label={loc.t(
          tags.length === 1 ? 'visits_report_filter_service' : 'visits_report_results_services',
        )}
        data={services.filter(({ id }) => !chosen.includes(id))}
        itemLabelField="name"
        onChange={(id) => setValue([...chosen, id])}
        hasError={Boolean(error)}
        testID="episode-services"
      />
      {error && <QvInputFieldError>{error}</QvInputFieldError>}
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map(({ id, name }) => (
            <Touchable
              key={id}
              accessibilityLabel={`${loc.t('eliminar')} ${name}`}
              onPress={() => setValue(chosen.filter((other) => other !== id))}
              style={styles.tag}
            >
              <QvText type={textTypes.body.smallMedium} style={styles.name}>
                {name}
              </QvText>
              <QvIcon name={QvIcons.ActionClose} size="xs" />
            </Touchable>
          ))}
        </View>
      )}
    </FormRow>
  );
}

/**
 * The radius of 18 is half the minimum height of 36, which gives a tag of that height fully round
 * ends.
 */
const styles = StyleSheet.create({
  field: { gap: 8 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: palette.gray100,
  },
  name: { flexShrink: 1 },
});
