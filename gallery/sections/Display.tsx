/*
 * Shows the small display parts: avatars, badges, circles, ratings and a download card. The
 * avatars run through a list of sizes and the badges through the keys of colorPairings, so a
 * pairing added there appears here without a change. There is no state.
 */
import { PhotoAvatar } from '@/design-system/avatars/PhotoAvatar';
import { SimpleAvatar } from '@/design-system/avatars/SimpleAvatar';
import { colorPairings } from '@/design-system/colorVariants';
import { QvBadge } from '@/design-system/QvBadge';
import { QvCircle } from '@/design-system/QvCircle';
import { QvDivider } from '@/design-system/QvDivider';
import { QvDownloadCard } from '@/design-system/QvDownloadCard';
import { QvIcons } from '@/design-system/QvIcons';
import { QvRating } from '@/design-system/QvRating';
import { getKeys } from '@/design-system/utilities';

import { Sample } from '../Sample';

/**
 * The image is held in the data URI itself, so these avatars need neither a server nor a bundled
 * file.
 */
const photo =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAC4AAAAuCAIAAADY27xgAAAAdElEQVR42u3WURGAMAwE0fp3hAuUYOEQwMCENs1cYXci4P00adv2w2QaFChQoEC5jm6qpuixOooCVVAU7jcUvQwKFAMKj9l/23rdIK/LzNcJCpS1V5zLOVRXyRQNl0NRUh+iKLV+iia0OEXTgjJO0eSghCknQX2QcCOuQ60AAAAASUVORK5CYII=';
/**
 * Both kinds of avatar are drawn once in each size, so a size added here has to be valid for
 * PhotoAvatar and SimpleAvatar alike.
 */
const sizes = ['xs', 'sm', 'md', 'lg'] as const;

/**
 * The sizes and colours serve as keys twice within one sample. That is no clash, since each map
 * gives an array of its own and React compares keys within one array. Only the sm photo is
 * offline, and the last avatar points to a missing photo while it also has a text.
 */
export function Display() {
  return (
    <>
      <Sample title="Avatars" isRow>
        {sizes.map((size) => (
          <PhotoAvatar key={size} size={size} uri={photo} hasOnlineBadge isOnline={size !== 'sm'} />
        ))}
        {sizes.map((size) => (
          <SimpleAvatar key={size} size={size} text="AB" color="blue" />
        ))}
        <PhotoAvatar uri="/no-such-photo.png" text="CD" color="turquoise" />
      </Sample>
      <Sample title="Badges" isRow>
        {getKeys(colorPairings).map((color) => (
          <QvBadge key={color} color={color}>
            {color}
          </QvBadge>
        ))}
        {getKeys(colorPairings).map((color) => (
          <QvBadge key={color} color={color} emphasis="low">
            {color}
          </QvBadge>
        ))}
      </Sample>
      <Sample title="Circles" isRow>
        <QvCircle size="sm">1</QvCircle>
        <QvCircle color="purple">12</QvCircle>
        <QvCircle size="lg" color="red" emphasis="low">
          99
        </QvCircle>
      </Sample>
      <Sample title="Rating">
        <QvRating stars={3.5} text="3.5" starsDistance={2} />
        <QvRating stars={5} />
        <QvRating />
      </Sample>
      <Sample title="Download card">
        <QvDownloadCard
          title="Prescription of 24 December, written for the whole of next year.pdf"
          subtitle="240 KB"
          iconLeft={QvIcons.ContentFilePdf}
        />
        <QvDivider />
      </Sample>
    </>
  );
}
