/*
 * Names the tracked actions of the expenses report: filtering, opening other reports, and changing
 * expenses or their categories.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * openModalEditExpense gives 'open_modal_update_expense', while updateExpense gives
 * 'update_expense': opening the dialog and updating are separate actions.
 */
export default {
  name: 'EXPENSES_REPORT',
  description: 'The expenses report of the practice-management application.',
  actions: {
    applyFilterBy: 'apply_filter_by',
    openReportOfVisits: 'open_report_of_visits',
    openCashRegisterReport: 'open_cash_register_report',
    openDoctorComissionsReport: 'open_doctor_comissions_report',
    openModalAddExpense: 'open_modal_add_expense',
    openModalEditExpense: 'open_modal_update_expense',
    removeExpense: 'remove_expense',
    updateExpense: 'update_expense',
    addExpense: 'add_expense',
    addCategory: 'add_category',
    removeCategory: 'remove_category',
  },
} satisfies TrackingCategoryDefinition;
