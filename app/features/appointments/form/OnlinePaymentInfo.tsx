import { FormRow } from '@/components/inputs/FormRow';
import { loc } from '@/core/localisation';
import { QvLink } from '@/design-system/QvLink';
import { showAlert } from '@/platform/alert';

/** Why some fields of a visit that is paid online are locked. */
export const OnlinePaymentInfo = () => (
  <FormRow>
    <QvLink
      emphasis="medium"
      onPress={() =>
        showAlert(
          loc.t('online_payments_cant_edit_validation_title_app'),
          loc.t('online_payments_cant_edit_validation_text_app'),
          [{ text: loc.t('online_payments_cant_edit_validation_close_app'), style: 'cancel' }],
        )
      }
    >
      {loc.t('online_payments_cant_edit_validation_link_app')}
    </QvLink>
  </FormRow>
);
