import type { Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { usePages } from '../../../../components/layout/usePages';
import { SlideIn } from '../../../../components/motion/SlideIn';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { groupBy } from '../../../../core/decoding/groupBy';
import type { CalendarDay } from '../../../../core/formatting/days';
import { getValueFor, setValueFor } from '../../../../core/storage/keyValueStorage';
import { Box } from '../../../../design-system/Box';
import { seatReservationTexts as text } from '../../seatReservationTexts';
import { departureItemTexts } from '../departureItemTexts';
import { DateItem } from './DateItem';

const analyticsEvents = createAnalyticsEvents('USER_DISCOVERED_SCROLLING_IN_HEADER');
const HAS_DISCOVERED = '@tickets:seatReservationUserHasDiscoveredScrollingInCalendarHeader';

/** In dp, the space on both sides of a week. */
const MARGIN = 6;
const BESIDE_WEEK = 36;

interface WeekSection {
  /** When the week begins, in Unix seconds. */
  title: string;
  data: CalendarDay[];
}

export const createSections = (days: CalendarDay[]): WeekSection[] =>
  [...groupBy(days, ({ date }) => date.clone().startOf('isoWeek').unix())]
    .sort(([one], [other]) => one - other)
    .map(([start, data]) => ({ title: String(start), data }));

/** Returns a callback for scrolling, which sends an analytics event once per phone. */
function useDiscovery() {
  const hasDiscovered = useRef<boolean>(undefined);
  useEffect(() => {
    getValueFor(HAS_DISCOVERED).then((value) => {
      hasDiscovered.current ??= value === true;
    });
  }, []);
  return () => {
    if (hasDiscovered.current !== false) return;
    hasDiscovered.current = true;
    analyticsEvents.USER_DISCOVERED_SCROLLING_IN_HEADER();
    void setValueFor(HAS_DISCOVERED, true);
  };
}

/** Scrolls the strip when the list changes to a day in another week. */
function useFollowDay(weeks: WeekSection[], goTo: (week: number) => void): void {
  const activeWeek = weeks.findIndex(({ data }) => data.some(({ active }) => active));
  const lastWeek = useRef(activeWeek);
  const follow = useEffectEvent(goTo);
  useEffect(() => {
    if (lastWeek.current !== activeWeek) follow(activeWeek);
    lastWeek.current = activeWeek;
  }, [activeWeek]);
}

interface CalendarHeaderViewProps {
  bookableDays: CalendarDay[];
  changeDate: (date: Moment) => void;
}

/** A strip of days, a week at a time. */
export function CalendarHeaderView({ bookableDays, changeDate }: CalendarHeaderViewProps) {
  const { width } = useWindowDimensions();
  const noteDrag = useDiscovery();
  const week = width - BESIDE_WEEK + 2 * MARGIN;
  const { pager, onScroll, goTo } = usePages(week);
  const weeks = createSections(bookableDays);
  useFollowDay(weeks, goTo);
  const [first, last] = [bookableDays[0], bookableDays.at(-1)].map((day) => day?.date.format('L') ?? '');
  return (
    <SlideIn delay={400} inverse slow overshootClamping>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEventThrottle={32}
        onScroll={onScroll}
        showsHorizontalScrollIndicator={false}
        onScrollBeginDrag={noteDrag}
        role="group"
        accessibilityLabel={[
          ...[departureItemTexts('calendar_header_list_accesibility_label'), text('from'), first, text('to'), last],
        ].join(' ')}
        style={{ width: week, flexGrow: 0, alignSelf: 'center' }}
      >
        {weeks.map(({ title, data }) => (
          <Box
            key={title}
            flexDirection="row"
            justifyContent="space-between"
            style={{ width: width - BESIDE_WEEK, marginHorizontal: MARGIN }}
          >
            {data.map((day) => (
              <DateItem key={day.date.unix()} item={day} changeDate={changeDate} />
            ))}
          </Box>
        ))}
      </ScrollView>
    </SlideIn>
  );
}
