/*
 * Opens a text-only bottom sheet that explains what the reported label means.
 */
import { showTextOnlyBottomSheet } from '@/components/sheets/show';
import { loc } from '@/core/localisation';

export const explainReports = () =>
  showTextOnlyBottomSheet({
    title: loc.t('qvw_opinions_report_tooltip_header'),
    content: loc.t('qvw_opinions_modal_report_hint'),
  });
