import moment from 'moment-timezone';
import { useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../components/colors';
import { LightStatusBar } from '../../components/layout/LightStatusBar';
import { usePages } from '../../components/layout/usePages';
import { useNoSwipeBack } from '../../core/navigation/backHandling';
import { closeScreen } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { isValidationOnThisPhone } from '../../travel/trips/ticketsOnThisPhone';
import type { TicketValidation, Trip } from '../../travel/trips/trip';
import { useHeldTicket } from '../../travel/trips/trips-state/useHeldTicket';
import { getTripEnd, isExpired } from '../../travel/trips/tripTimes';
import { ArrowNavigator } from './ArrowNavigator';
import { inspectionTexts } from './inspectionTexts';
import { useBlockScreenshots, useFullBrightness, useSuppressApplePay } from './screenLife';
import { TicketInspectionItem } from './TicketInspectionItem';
import { useLeaveWhenGone } from './useLeaveWhenGone';

// Import this only through `inspectionScreens`, or its large code loads at start-up.

/** After a change of trains, the first ticket is of no use any more. */
export function findFirstValid(validations: TicketValidation[]): number {
  const ends = validations.map(({ validTo }) => moment(validTo));
  const index = ends.findIndex((end) => !isExpired(end));
  const last = moment.max(ends);
  return Math.max(index < 0 ? ends.findIndex((end) => end.isSame(last)) : index, 0);
}

/**
 * The tickets on this phone. Each stays valid until its train arrives; the previous screen may know of a longer delay.
 */
const getOwnTickets = ({ validations = [], itinerary }: Partial<Trip>, given: Partial<Trip>): TicketValidation[] =>
  validations.filter(isValidationOnThisPhone).map((validation) => {
    const ends = [itinerary, given.itinerary].map((known) =>
      getTripEnd({ latestValidTo: validation.validTo, itinerary: known }),
    );
    return { ...validation, validTo: moment.max(ends).format() };
  });

/** The screen for the inspector, with one page for each ticket on this phone. */
export function TicketInspectionScreen() {
  useBlockScreenshots();
  useFullBrightness();
  useSuppressApplePay();
  const given = useRouteParams<Trip>();
  const { ticket: trip, isGone } = useHeldTicket(given);
  const own = isGone ? [] : getOwnTickets(trip, given);
  const { top, right, bottom, left } = useSafeAreaInsets();
  const width = useWindowDimensions().width - left - right;
  const navigation = useNavigation();
  useLeaveWhenGone(own.length === 0, () => closeScreen(navigation));
  const [first] = useState(() => findFirstValid(own));
  const { pager, index, goTo, onScroll } = usePages(width, { first });
  useNoSwipeBack(index > 0); // a swipe goes to the previous ticket
  const hasBegun = useRef(first === 0);
  const begin = () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    pager.current?.scrollTo({ x: first * width, animated: false });
  };
  return (
    <View
      // Scanners can't read inverted codes, and staff wouldn't recognise the inverted picture.
      accessibilityIgnoresInvertColors
      style={{
        flex: 1,
        backgroundColor: colors.darkGreenContrast,
        paddingTop: top,
        paddingLeft: left,
        paddingRight: right,
        paddingBottom: own.length > 1 ? 0 : bottom,
      }}
    >
      <LightStatusBar />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={own.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onContentSizeChange={begin}
        onScroll={onScroll}
        style={{ flex: 1 }}
      >
        {own.map((validation, position) => (
          <TicketInspectionItem
            key={validation.ticketId}
            ticketValidation={validation}
            onClose={navigation.goBack}
            accessibilityLabel={inspectionTexts('ticket_validation_screen')(position + 1, own.length)}
            title={
              position === Math.min(index, own.length - 1)
                ? inspectionTexts('ticket_title')(position + 1, own.length)
                : undefined
            }
            style={{ width }}
          />
        ))}
      </ScrollView>
      {own.length > 1 ? (
        <ArrowNavigator
          currentIndex={Math.min(index, own.length - 1)}
          totalItemCount={own.length}
          onPreviousPress={() => goTo(index - 1)}
          onNextPress={() => goTo(index + 1)}
        />
      ) : null}
    </View>
  );
}
