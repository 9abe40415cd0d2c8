/*
 * Lets a practice report a review with a reason, a comment and a ticked confirmation. The form is
 * kept under the review's ID together with a note that a report was sent, so that a repeated try
 * asks first whether the review already counts as reported. Beside the form there are an
 * explanation of how reports work and a link to the market's terms. Saving leads on to the list of
 * reviews.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { formAbout } from '@/components/saving/formMemory';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { linkingUrl } from '@/core/links';
import { loc, type TranslationKey } from '@/core/localisation';
import { success } from '@/core/logger';
import { getLocalCountry } from '@/core/markets';
import { FormCheckboxField, FormSelectField } from '@/design-system/forms/choiceFields';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { QvDivider } from '@/design-system/QvDivider';
import { QvLink } from '@/design-system/QvLink';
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
import { readReview } from './readReview';
import { termsPaths } from './termsPaths';

/**
 * `value` is what the server gets as the reason; `label` is only the key of the text in the list,
 * translated when it is shown.
 */
const REASONS: { value: string; label: TranslationKey }[] = [
  { value: 'against_guidelines', label: 'qvw_opinions_modal_report_reason_1' },
  { value: 'not_a_patient_or_fake', label: 'qvw_opinions_modal_report_reason_2' },
  { value: 'untruth_statement', label: 'qvw_opinions_modal_report_reason_3' },
  { value: 'other', label: 'qvw_opinions_modal_report_reason_4' },
];
/**
 * Counted as typed, spaces included: 9 characters are refused and 10 are enough.
 */
const SHORTEST_COMMENT = 10;

/**
 * What the form holds. The tick is needed to pass the validation but isn't sent with the report.
 */
interface Report {
  selectedReason: string;
  comment: string;
  isChecked: boolean;
}

/**
 * The note is a plain `true`, as no text has to be compared later: the review itself says whether
 * it has been reported.
 */
const reportAbout = formAbout<Report, true>('reviewReport');

/**
 * Gives each field its error text, or undefined where it is in order. The start values break all
 * three rules, so an untouched form can't be sent.
 */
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
export function ReportScreen(card: ReportParams) {
  const { opinionId } = card;
  const { action: reportReview } = useMutation(REPORT_OPINION);
  const leadOn = useLeadOn();
  const { form } = useSavedForm({
    about: reportAbout(opinionId),
    place: { screenId: SCREEN_KEY_OPINION_REPORT, params: card },
    start: { selectedReason: '', comment: '', isChecked: false },
    isNew: true,
    validate,
    async send({ selectedReason: reason, comment }, { sent, noteSent }) {
      // Reached again after a try whose outcome was unclear. If that report did arrive, this ends
      // without a second one, and also without the event and the message. If the review can't be
      // found or isn't reported, the report is sent again.
      if (sent && (await readReview(card))?.is_reported) return;
      // Has to come before the request: were it noted afterwards, a report whose answer got lost
      // would be sent twice.
      noteSent(true);
      const { data } = await reportReview({ variables: { opinionId, input: { reason, comment } } });
      trackEvent('opinions', 'sendOpinionReport');
      // The wording of the confirmation comes from the server's answer, and is empty where the
      // answer has none.
      success({ message: data?.reportOpinion?.message ?? '', asToast: true });
    },
    onSaved: () => leadOn(() => openScreenWithPush(SCREEN_KEY_OPINIONS)),
  });

  // Watching this one field renders the screen again when a reason is picked. The label serves as
  // a placeholder, so it gives way as soon as there is a choice to show.
  const isReasonChosen = Boolean(useWatch({ control: form.control, name: 'selectedReason' }));
  const selectReason = loc.t('qvw_opinions_modal_report_subheader_reason_placeholder');

  // The address is put together from the market's production host and the path listed for that
  // market, so it leads to the public terms even when the app runs against another environment.
  function openTerms() {
    const { id, env } = getLocalCountry();
    linkingUrl(`${env.production.marketplaceHost}/${termsPaths[id]}`);
  }

  return (
    <ReviewForm title={loc.t('qvw_opinions_modal_report_header')} form={form}>
      <View>
        <ReviewTexts {...card} canClose />
      </View>
      <QvDivider />
      <QvLink variant="secondary" iconName="action-info" onPress={explainReports}>
        {loc.t('how_it_works_generic')}
      </QvLink>
      <QvText type={textTypes.heading.h3SemiBold}>
        {loc.t('qvw_opinions_modal_report_subheader_reason')}
      </QvText>
      <FormSelectField
        name="selectedReason"
        label={isReasonChosen ? undefined : selectReason}
        modalTitle={selectReason}
        options={REASONS}
        valueExtractor={({ value }) => value}
        labelExtractor={({ label }) => loc.t(label)}
      />
      <QvText type={textTypes.heading.h3SemiBold}>
        {loc.t('qvw_opinions_modal_report_subheader_description')}
      </QvText>
      <FormInputField
        name="comment"
        multiline
        accessibilityLabel={loc.t('qvw_opinions_modal_report_subheader_description')}
        style={{ minHeight: 100 }}
        testID="report-comment"
      />
      <FormCheckboxField
        name="isChecked"
        hasLeadingIcon
        label={loc.t('qvw_opinions_modal_report_checkbox')}
      />
      <QvText>{loc.t('qvw_opinions_modal_report_hint')}</QvText>
      <QvLink onPress={openTerms}>{loc.t('qvw_opinions_modal_report_terms_link')}</QvLink>
    </ReviewForm>
  );
}
