import { useWatch } from 'react-hook-form';

import { trackEvent } from '@/analytics';
import { useFormSave } from '@/components/saving/useFormSave';
import { linkingUrl } from '@/core/links';
import { loc, type TranslationKey } from '@/core/localisation';
import { success } from '@/core/logger';
import { getLocalCountry } from '@/core/markets';
import { FormCheckboxField, FormSelectField } from '@/design-system/forms/choiceFields';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { useForm } from '@/design-system/forms/useForm';
import { QvDivider } from '@/design-system/QvDivider';
import { QvLink } from '@/design-system/QvLink';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_OPINION_REPORT, SCREEN_KEY_OPINIONS } from '@/navigation/screens/account';
import { useLeadOn } from '@/navigation/useLeadOn';
import { useMutation } from '@/store';
import { REPORT_OPINION } from '@/store/reviews/mutations';

import { explainReports } from './explainReports';
import { ReviewForm } from './ReviewForm';
import { ReviewTexts } from './ReviewTexts';
import { termsPaths } from './termsPaths';

const REASONS: { value: string; label: TranslationKey }[] = [
  { value: 'against_guidelines', label: 'qvw_opinions_modal_report_reason_1' },
  { value: 'not_a_patient_or_fake', label: 'qvw_opinions_modal_report_reason_2' },
  { value: 'untruth_statement', label: 'qvw_opinions_modal_report_reason_3' },
  { value: 'other', label: 'qvw_opinions_modal_report_reason_4' },
];
const SHORTEST_COMMENT = 10;

interface Report {
  selectedReason: string;
  comment: string;
  isChecked: boolean;
}

const validate = ({ selectedReason, comment, isChecked }: Report) => ({
  selectedReason: selectedReason ? undefined : loc.t('qvw_opinions_modal_report_reason_error'),
  comment:
    comment.length < SHORTEST_COMMENT
      ? loc.t('qvw_opinions_modal_report_description_error')
      : undefined,
  isChecked: isChecked ? undefined : loc.t('qvw_opinions_modal_report_checkbox_error'),
});

type ReportParams = ScreenParams[typeof SCREEN_KEY_OPINION_REPORT];

/** Asks the platform to look at a review that breaks its rules. */
export function ReportScreen({ report, ...card }: ReportParams) {
  const { opinionId } = card;
  const { action: reportReview } = useMutation(REPORT_OPINION);
  const { isSaving, save } = useFormSave();
  const leadOn = useLeadOn();
  const form = useForm<Report>({
    defaultValues: report ?? { selectedReason: '', comment: '', isChecked: false },
    validate,
  });

  const isReasonChosen = Boolean(useWatch({ control: form.control, name: 'selectedReason' }));
  const selectReason = loc.t('qvw_opinions_modal_report_subheader_reason_placeholder');

  async function send({ selectedReason: reason, comment }: Report) {
    const { data } = await reportReview({ variables: { opinionId, input: { reason, comment } } });
    trackEvent('opinions', 'sendOpinionReport');
    success({ message: data?.reportOpinion?.message ?? '', asToast: true });
    leadOn(() => openScreenWithPush(SCREEN_KEY_OPINIONS));
  }

  function openTerms() {
    const { id, env } = getLocalCountry();
    linkingUrl(`${env.production.marketplaceHost}/${termsPaths[id]}`);
  }

  return (
    <ReviewForm
      title={loc.t('qvw_opinions_modal_report_header')}
      form={form}
      isSending={isSaving}
      onSubmit={(values) =>
        save(() => send(values), {
          screenId: SCREEN_KEY_OPINION_REPORT,
          params: { ...card, report: values },
        })
      }
    >
      <ReviewTexts {...card} canClose />
      <QvSpacer size={4} />
      <QvDivider />
      <QvSpacer size={4} />
      <QvLink variant="secondary" iconName="action-info" onPress={explainReports}>
        {loc.t('how_it_works_generic')}
      </QvLink>
      <QvSpacer size={4} />
      <QvText type={textTypes.heading.h3SemiBold}>
        {loc.t('qvw_opinions_modal_report_subheader_reason')}
      </QvText>
      <QvSpacer size={2} />
      <FormSelectField
        name="selectedReason"
        label={isReasonChosen ? undefined : selectReason}
        modalTitle={selectReason}
        options={REASONS}
        valueExtractor={({ value }) => value}
        labelExtractor={({ label }) => loc.t(label)}
      />
      <QvSpacer size={4} />
      <QvText type={textTypes.heading.h3SemiBold}>
        {loc.t('qvw_opinions_modal_report_subheader_description')}
      </QvText>
      <QvSpacer size={2} />
      <FormInputField
        name="comment"
        multiline
        accessibilityLabel={loc.t('qvw_opinions_modal_report_subheader_description')}
        style={{ minHeight: 100 }}
      />
      <QvSpacer size={4} />
      <FormCheckboxField
        name="isChecked"
        hasLeadingIcon
        label={loc.t('qvw_opinions_modal_report_checkbox')}
      />
      <QvSpacer size={4} />
      <QvText>{loc.t('qvw_opinions_modal_report_hint')}</QvText>
      <QvSpacer size={2} />
      <QvLink onPress={openTerms}>{loc.t('qvw_opinions_modal_report_terms_link')}</QvLink>
    </ReviewForm>
  );
}
