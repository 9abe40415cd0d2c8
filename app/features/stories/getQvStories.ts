/*
 * Turns the record of a year into the ordered list of pages to show. A fixed table holds the look
 * and the translation keys of every possible page; getQvStories drops the entries whose field in
 * the record is falsy, replaces the keys with translated texts and decides which page gets a
 * button. The look passes through unchanged, which is why the table's type and the result's type
 * both extend StoryLook.
 */
import type { ComponentType } from 'react';

import { loc, type TranslationKey } from '@/core/localisation';
import type { QvWrapped } from '@/store/user/types';

import { PatientsPicture } from './pictures/PatientsPicture';
import { PresentationPicture } from './pictures/PresentationPicture';
import { RatingPicture } from './pictures/RatingPicture';
import { ReviewsPicture } from './pictures/ReviewsPicture';
import { ThanksPicture } from './pictures/ThanksPicture';
import { UpsellPicture } from './pictures/UpsellPicture';
import { ViewsPicture } from './pictures/ViewsPicture';
import { VisitsPicture } from './pictures/VisitsPicture';

// biome-ignore-start lint/plugin: no other part of the app has these colours
const colors = {
  green: '#005E51',
  mint: '#B9EDE6',
  salmon: '#FBE8DA',
  cream: '#FFF7F1',
};
// biome-ignore-end lint/plugin: the same

interface StoryLook {
  /** Of a statistic, the field of the record that counts it. */
  name: 'presentation' | 'thanks' | keyof QvWrapped;
  backgroundColor: string;
  /** Texts and header are light on it. */
  darkMode: boolean;
  ImageSVG: ComponentType;
  /** The action that reports the page. */
  tracking:
    | 'startPage'
    | 'profileViews'
    | 'patients'
    | 'visits'
    | 'newOpinions'
    | 'rating'
    | 'end'
    | 'upsell';
}

/**
 * Holds keys instead of texts because the table is built once, when the module loads. Translating
 * there would fix the language of that moment; getQvStories translates anew on each call.
 */
interface StoryPlan extends StoryLook {
  titleKey: TranslationKey;
  /** Of the text under the title. */
  descriptionKey?: TranslationKey;
  /** Of the text under the picture. */
  subtitleKey?: TranslationKey;
}

/**
 * The order here is the order of the pages, as filtering keeps it. The upsell entry has to stay
 * last, behind the thanks, because the button that leads on sits on whichever of the two ends the
 * list.
 */
const plans: StoryPlan[] = [
  {
    name: 'presentation',
    backgroundColor: colors.green,
    darkMode: true,
    ImageSVG: PresentationPicture,
    tracking: 'startPage',
    titleKey: 'doctor_app_wrapped_2023_presentation_header',
    descriptionKey: 'doctor_app_wrapped_2023_presentation_descr',
  },
  {
    name: 'profileViews',
    backgroundColor: colors.salmon,
    darkMode: false,
    ImageSVG: ViewsPicture,
    tracking: 'profileViews',
    titleKey: 'doctor_app_wrapped_2023_views_header',
    subtitleKey: 'doctor_app_wrapped_2023_views_bottom_descr',
  },
  {
    name: 'patientsAttended',
    backgroundColor: colors.green,
    darkMode: true,
    ImageSVG: PatientsPicture,
    tracking: 'patients',
    titleKey: 'doctor_app_wrapped_2023_patients_header',
    subtitleKey: 'doctor_app_wrapped_2023_patients_bottom_descr',
  },
  {
    name: 'visitsPerformed',
    backgroundColor: colors.mint,
    darkMode: false,
    ImageSVG: VisitsPicture,
    tracking: 'visits',
    titleKey: 'doctor_app_wrapped_2023_visits_header',
    subtitleKey: 'doctor_app_wrapped_2023_visits_bottom_descr',
  },
  {
    name: 'reviewsReceived',
    backgroundColor: colors.salmon,
    darkMode: false,
    ImageSVG: ReviewsPicture,
    tracking: 'newOpinions',
    titleKey: 'doctor_app_wrapped_2023_reviews_header',
    subtitleKey: 'doctor_app_wrapped_2023_reviews_bottom_descr',
  },
  {
    name: 'averageRating',
    backgroundColor: colors.cream,
    darkMode: false,
    ImageSVG: RatingPicture,
    tracking: 'rating',
    titleKey: 'doctor_app_wrapped_2023_rating_header',
    subtitleKey: 'doctor_app_wrapped_2023_rating_bottom_descr',
  },
  {
    name: 'thanks',
    backgroundColor: colors.green,
    darkMode: true,
    ImageSVG: ThanksPicture,
    tracking: 'end',
    titleKey: 'doctor_app_wrapped_2023_end_header',
    descriptionKey: 'doctor_app_wrapped_2023_end_descr',
  },
  {
    name: 'canBeUpsold',
    backgroundColor: colors.green,
    darkMode: true,
    ImageSVG: UpsellPicture,
    tracking: 'upsell',
    titleKey: 'doctor_app_wrapped_2023_discover_plans_header',
    descriptionKey: 'doctor_app_wrapped_2023_discover_plans_descr',
  },
];

/** One page of the year in review. */
export interface WrappedStory extends StoryLook {
  title: string;
  /** Under the title, which is smaller then. */
  secondarySubtitle?: string;
  /** Under the picture. */
  subtitle?: string;
  /**
   * Exactly one page of a list has a button: the thanks page has this one unless canBeUpsold is
   * truthy, and then the upsell page follows with the button for plans.
   */
  showFinishReviewButton: boolean;
  showPlansButton: boolean;
}

/** The pages that the year has something to tell on; the last one has the way on. */
export function getQvStories(
  record?: Partial<QvWrapped> | null,
  profile?: { name?: string | null } | null,
): WrappedStory[] {
  // Spreading null or undefined adds nothing, so without a record just the two fixed pages remain.
  // Their flags come after the spread so that the record can't switch them off.
  const told = { ...record, presentation: true, thanks: true };

  // A field's value both admits its page and fills its title: an averageRating of 4.5 passes the
  // filter and becomes the count 4.5, while 0, null or an absent field drops the page. The two
  // fixed pages carry true, which Number turns into a count of 1. Without a key for a description
  // or subtitle, the text stays undefined and StoryPage leaves its place out.
  return plans
    .filter(({ name }) => told[name])
    .map(({ titleKey, descriptionKey, subtitleKey, ...look }) => ({
      ...look,
      title: loc.t(titleKey, { count: Number(told[look.name]), FirstName: profile?.name ?? '' }),
      secondarySubtitle: descriptionKey && loc.t(descriptionKey),
      subtitle: subtitleKey && loc.t(subtitleKey),
      showFinishReviewButton: look.name === 'thanks' && !record?.canBeUpsold,
      showPlansButton: look.name === 'canBeUpsold',
    }));
}
