/*
 * Shows the reviews page by page, with a header button that opens the filters sheet. The chosen
 * filters are state of this screen: toRequest turns them into the query for useReviews, whose list
 * then passes through useKeptReviews before it is drawn. Cards report back through keep, which
 * holds a handled review in its row, and isHandled tells the card to read it afresh. New filters
 * come back from the sheet through apply, which drops the kept reviews and rebuilds the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FetchedList } from '@/components/fetched/FetchedList';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { getSize } from '@/design-system/avatars/avatarSizes';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

import { EmptyPicture } from './EmptyPicture';
import { type ChosenFilters, countFilters, NO_FILTERS, toRequest } from './filters';
import { ReviewCard } from './ReviewCard';
import { useKeptReviews } from './useKeptReviews';
import { useReviews } from './useReviews';

/** What patients say of the doctor, to be answered, reported and filtered. */
export function ReviewsScreen() {
  // Holds the sheet's form of the filters, which the header count and the list's key also use; the
  // request form is derived from it on each render.
  const [filters, setFilters] = useState(NO_FILTERS);
  const { list, addresses, of } = useReviews(toRequest(filters));
  // Draw kept.list rather than list: it has the handled reviews put back, and its refresh forgets
  // them before it fetches.
  const kept = useKeptReviews(list);

  // The sheet gets the current choice and the addresses to pick from, and hands back a complete
  // ChosenFilters that replaces the old one.
  const openFilters = () =>
    showBottomSheet({
      sheetId: SHEETS_IDS.OPINIONS_FILTERS,
      payload: { filters, addresses, onApply: apply },
    });

  function apply(next: ChosenFilters) {
    // Without this, reviews handled under the old filters would be inserted into the new result at
    // their old positions.
    kept.beginAnew();
    setFilters(next);
  }

  return (
    <Background>
      <QvScreenHeader
        align="left"
        onGoBack={popScreen}
        title={loc.t('qvw_opinions_heading')}
        ContentRight={<FiltersButton count={countFilters(filters)} onPress={openFilters} />}
      />
      <QvDivider />
      <FetchedList
        // What is found begins at the top.
        key={JSON.stringify(filters)}
        list={kept.list}
        testID="opinions-list"
        empty={<NoReviews />}
        renderRow={(review) => (
          // The list uses its rows again: a text that was opened in one stays closed in the next.
          <ReviewCard
            key={review.id}
            review={review}
            of={of}
            isHandled={kept.isHandled(review)}
            onHandle={() => kept.keep(review)}
          />
        )}
      />
    </Background>
  );
}

/**
 * With a count of 0 the ring and icon are grey and there is no badge; with 1 or 2, the highest
 * countFilters returns, both turn blue and the number appears.
 */
function FiltersButton({ count, onPress }: { count: number; onPress: () => void }) {
  const { avatar } = getSize('md');
  // Half the width as radius makes the frame a circle, whatever size getSize gives.
  const frame = { width: avatar, height: avatar, borderRadius: avatar / 2 };
  const color = count > 0 ? 'blue' : 'gray300';
  return (
    <View>
      <View style={[styles.frame, frame, { borderColor: palette[color] }]}>
        <QvIcon
          name={QvIcons.ActionFilters}
          color={count > 0 ? 'blue' : 'gray600'}
          accessibilityLabel={loc.t('filters_generic')}
          onPress={onPress}
          testID="opinions-filters-icon-key"
        />
      </View>
      {count > 0 && (
        <View style={styles.badge}>
          <QvText type={textTypes.body.xSmallMedium} color="white">
            {count}
          </QvText>
        </View>
      )}
    </View>
  );
}

const NoReviews = () => (
  <View style={styles.empty} testID="empty-opinion-list-component">
    <EmptyPicture />
    <QvText type={textTypes.body.medium} align="center">
      {loc.t('qvw_opinions_empty_state_heading')}
    </QvText>
    <QvText type={textTypes.body.smallRegular} color="gray600" align="center">
      {loc.t('qvw_opinions_empty_state_body')}
    </QvText>
  </View>
);

/**
 * The badge hangs 4 points over the corner of the button and ignores touches, so a tap on the
 * number still reaches what lies beneath it.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blue,
    pointerEvents: 'none',
  },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 8 },
});
