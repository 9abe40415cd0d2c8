import type { Changes } from '@/components/saving/attempt';
import { withOthers } from '@/components/saving/othersChange';
import { loc } from '@/core/localisation';

import { describeValue } from '../page/data/FieldText';
import { sections } from '../page/data/fields';

/** What was changed of a patient, where somebody else may have changed the record meanwhile. */
export const withOthersOfPatient = <Values extends object>(
  changes: Changes<Values>,
  theirs: Values,
) =>
  withOthers(changes, theirs, {
    describe(name, value) {
      const fields = Object.values(sections).flatMap((section) => section.fields);
      const field = fields.find(({ id }) => id === name);
      return field ? `${loc.t(field.label)}: ${describeValue(field, value)}` : '';
    },
  });
