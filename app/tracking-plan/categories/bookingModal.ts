import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true, ga: true };

export default {
  name: 'BOOKING_MODAL',
  description: 'Events of the calendar booking modal.',
  actions: {
    clickJoinVideoConsulationButton: { name: 'click_button_join_videoconsultation', tools },
    showRiskOfNoShowAlert: { name: 'show_risk_of_no_show', tools },
    startSeogaProcess: { name: 'start_seoga_process', tools },
    moreOptions: { name: 'more_options', tools },
    selectVoucher: { name: 'select_voucher', tools },
    sellVoucher: { name: 'sell_voucher', tools },
    linkVoucherToBooking: { name: 'link_voucher_to_booking', tools },
    unlinkVoucher: { name: 'unlink_voucher', tools },
    saveBookingInsurance: { name: 'save_booking_insurance', tools },
    sendPaymentLink: { name: 'send_payment_link_toggle', tools },
    editPaymentMethod: { name: 'edit_payment_method', tools },
    createBooking: {
      name: 'create_booking',
      properties: {
        with_voucher: { type: 'boolean', description: 'paid with a voucher' },
        is_recurrent: { type: 'boolean' },
      },
      tools,
    },
    clickEditServices: {
      name: 'click_edit_services',
      properties: {
        number_of_services: { type: 'number' },
      },
      tools,
    },
    clickAddServices: {
      name: 'click_add_services',
      properties: {
        location: { type: 'string', description: 'the small or the big modal' },
      },
      tools,
    },
    applyServiceModification: {
      name: 'apply_service_modification',
      properties: {
        number_of_services: { type: 'number' },
      },
      tools,
    },
    openBookNextVisitDropdown: { name: 'open_book_next_visit_dropdown', tools },
    createBookingStart: { name: 'create_booking_start', tools },
    openProposalModal: { name: 'open_proposal_modal', tools },
    openProposalMessageModal: { name: 'open_proposal_message_modal', tools },
    copyBooking: { name: 'copy_booking', tools },
    cutBooking: { name: 'cut_booking', tools },
    openAgendaFreeSlots: { name: 'open_agenda_free_slots', tools },
    seeFreeSlots: { name: 'see_free_slots', tools },
  },
} satisfies TrackingCategoryDefinition;
