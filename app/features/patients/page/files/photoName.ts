import { FILE_DATE_FORMAT, format } from '@/core/dates';
import { loc } from '@/core/localisation';

/** Pictures come without a name that would tell anyone something. */
export const namePhoto = () =>
  `${loc.t('attach_files_image_name')} ${format(new Date(), FILE_DATE_FORMAT)}.jpg`;
