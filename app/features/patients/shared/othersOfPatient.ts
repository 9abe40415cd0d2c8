import { withOthers } from '@/components/saving/othersChange';
import type { Changes } from '@/components/saving/useSavedForm';
import { loc } from '@/core/localisation';
import type { Patient } from '@/store/patients/types';

import { describeValue } from '../page/data/FieldText';
import { sections } from '../page/data/fields';

const texts = ['observations'];

/** What was changed of a patient, where somebody else may have changed the record meanwhile. */
export const withOthersOfPatient = <Values extends object>(
  changes: Changes<Values>,
  theirs: Values,
  newest: Patient,
) =>
  withOthers(changes, theirs, {
    texts,
    describe(name) {
      const fields = Object.values(sections).flatMap((section) => section.fields);
      const field = fields.find(({ id }) => id === name);
      return field ? `${loc.t(field.label)}: ${describeValue(field, newest[field.id])}` : '';
    },
  });
