/*
 * Shows the shared views that aren't inputs: spinners, loading bars, labels, columns, lists, empty
 * states and footers. Spinner sizes and label types are read from their own tables, so an entry
 * added there appears here without a change. Most samples are fixed; only the loading bar has
 * state, which a button flips. Lists and empty states stand in boxes of a set height, which bounds
 * the room they can take.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FailedPart } from '@/components/fetched/FailedPart';
import { FloatingButton } from '@/components/footer/FloatingButton';
import { Footer } from '@/components/footer/Footer';
import { Label, LabelTypes } from '@/components/label/Label';
import { Square } from '@/components/label/Square';
import { Steps } from '@/components/label/Steps';
import { Separator } from '@/components/label/separators';
import { List } from '@/components/list/List';
import { ListItemLayout } from '@/components/list/ListItemLayout';
import { ListSectionHeader } from '@/components/list/ListSectionHeader';
import { HeaderLoading } from '@/components/loading/HeaderLoading';
import { LoadingBar } from '@/components/loading/LoadingBar';
import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import { Circle } from '@/components/views/Circle';
import { Empty } from '@/components/views/Empty';
import { Column, Row } from '@/components/views/grid';
import { ListItemTitle } from '@/design-system/list/listItemTexts';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { getKeys } from '@/design-system/utilities';

import { Sample } from '../Sample';

/**
 * The bar stays mounted and is told by its prop whether to show, so both of its transitions can be
 * watched. The header's loading view doesn't depend on the state.
 */
function Loading() {
  const [visible, setVisible] = useState(true);
  return (
    <>
      <LoadingBar visible={visible} />
      <QvButton onPress={() => setVisible(!visible)}>{visible ? 'Finish' : 'Load'}</QvButton>
      <HeaderLoading />
    </>
  );
}

/**
 * The names serve as list keys through keyExtractor, so a name must not occur twice within a
 * section.
 */
const sections = [
  { title: 'Today', data: ['Amelia Brown', 'Ben Carter'] },
  { title: 'Tomorrow', data: ['Cleo Diaz'] },
];

/**
 * Some samples hold an edge case on purpose. The white spinner stands on dark grey, as it would
 * hardly show on a light ground. The refetch of the failed part resolves after 1000 ms with
 * nothing, and since the failure is a fixed prop, it is still passed afterwards. The false between
 * the two columns is what a condition that doesn't hold leaves among the children, so Row has to
 * cope with it. With flex 1 and 2, columns that share 300 points get 100 and 200.
 */
export function SharedViews() {
  return (
    <>
      <Sample title="Spinners" isRow>
        {getKeys(QvSpinnerSizes).map((size) => (
          <QvSpinner key={size} size={QvSpinnerSizes[size]} full={false} />
        ))}
        <View style={{ backgroundColor: palette.gray900 }}>
          <QvSpinner size={QvSpinnerSizes.sm} color={QvSpinnerColors.white} full={false} />
        </View>
      </Sample>
      <Sample title="Loading">
        <Loading />
      </Sample>
      <Sample title="A part that couldn't be fetched">
        <FailedPart
          name="Room"
          failure={new Error('No answer')}
          refetch={() => new Promise((resolve) => setTimeout(resolve, 1000))}
        />
      </Sample>
      <Sample title="Labels, circles, squares" isRow>
        {Object.values(LabelTypes).map((type) => (
          <Label key={type} type={type} text={type} />
        ))}
        <Circle size={14} color={palette.turquoise} />
        <Circle color={palette.purpleLight} borderColor={palette.purple} />
        <Square color={palette.yellow} />
      </Sample>
      <Sample title="Separator and steps">
        <Separator />
        <Steps steps={3} currentIndex={1} />
      </Sample>
      <Sample title="Columns, 1 : 2">
        <Row>
          <Column flex={1}>
            <QvText style={{ backgroundColor: palette.blueLight }}>One</QvText>
          </Column>
          {false}
          <Column flex={2}>
            <QvText style={{ backgroundColor: palette.redLight }}>Two</QvText>
          </Column>
        </Row>
      </Sample>
      <Sample title="Sectioned list">
        <View style={{ height: 340 }}>
          <List
            type="section"
            sections={sections}
            keyExtractor={(name) => name}
            ItemSeparatorComponent={Separator}
            renderSectionHeader={({ section }) => (
              <ListSectionHeader>{section.title}</ListSectionHeader>
            )}
            renderItem={({ item }) => (
              <ListItemLayout
                left={<Circle size={32} color={palette.gray200} />}
                right={<QvIcon name={QvIcons.CaretCaretRight} />}
              >
                <ListItemTitle>{item}</ListItemTitle>
              </ListItemLayout>
            )}
          />
        </View>
      </Sample>
      <Sample title="Empty, with a floating button">
        <View style={{ height: 320 }}>
          <Empty iconName={QvIcons.ActionCalendar} message="You have no schedules yet" />
          <FloatingButton iconName={QvIcons.ActionPlus} handlePress={() => {}} />
        </View>
      </Sample>
      <Sample title="Footer">
        <Background type="secondary">
          <Footer>
            <QvButton variant="primary">Continue</QvButton>
          </Footer>
        </Background>
      </Sample>
    </>
  );
}
