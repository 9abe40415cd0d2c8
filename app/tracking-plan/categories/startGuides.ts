/*
 * Declares one event per guide, none with properties, so the reported name is the only thing that
 * tells the guides apart. Because add_ab and add_ab2 are distinct names, their events are counted
 * separately unless a report adds them up.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by all the guides, so a flag changed here changes for the whole category.
 */
const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'START_GUIDES',
  description: 'Guides to the actions that a new or returning customer is to perform.',
  actions: {
    dashboard: { name: 'dashboard', tools },
    addAddress: { name: 'add_address', tools },
    addWh: { name: 'add_wh', tools },
    addPatient: { name: 'add_patient', tools },
    addAb: { name: 'add_ab', tools },
    opinionLink: { name: 'opinion_link', tools },
    importPatients: { name: 'import_patients', tools },
    importPhone: { name: 'import_phone', tools },
    addAb2: { name: 'add_ab2', tools },
    opinionMail: { name: 'opinion_mail', tools },
    opinionWapp: { name: 'opinion_wapp', tools },
  },
} satisfies TrackingCategoryDefinition;
