/*
 * Shows a small label that straddles the top edge of a card. Cancelled or completed tickets get a
 * fixed text in normal weight, and others get the time left until departure in bold. It is
 * positioned absolutely, so it takes no room in the card's layout.
 */
import type { Moment } from 'moment-timezone';
import { colors } from '../../../components/colors';
import { SIZES } from '../../../components/SIZES';
import { getTimeUntilDepartureText } from '../../../core/formatting/days';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Box } from '../../../design-system/Box';
import { LARGEST_IN_BAR, useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { Text } from '../../../design-system/Text';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';

interface TripStatusBadgeProps {
  departureTime: Moment;
  isCancelled?: boolean;
  /**
   * Has no effect on the text when isCancelled is set too.
   */
  isCompleted?: boolean;
  isSeasonOrZoneTicket?: boolean;
}

/** The badge on the top edge of a card: the ticket's status, or the time until departure. */
export function TripStatusBadge({
  departureTime,
  isCancelled = false,
  isCompleted = false,
  isSeasonOrZoneTicket = false,
}: TripStatusBadgeProps) {
  // The time left depends on the clock and not on a prop, so the badge must render again by
  // itself, here once a minute.
  useRerenderEvery(60_000);
  // The same limit caps the text below, so the badge is lifted in step with its text. Beyond
  // LARGEST_IN_BAR both stop growing.
  const growth = Math.min(useTextGrowth(), LARGEST_IN_BAR);
  const kind = isSeasonOrZoneTicket ? 'season_ticket' : 'trip';
  const isOver = isCancelled || isCompleted;
  // The key is put together from status and kind: a cancelled season ticket gives
  // 'cancelled_season_ticket', a completed journey 'completed_trip'.
  const text = isOver
    ? myTripsTexts(`${isCancelled ? 'cancelled' : 'completed'}_${kind}`)
    : getTimeUntilDepartureText(departureTime);
  // Without a text there would be an empty bordered box. The return has to stay below the hooks,
  // which must run on each render.
  if (!text) return null;
  return (
    <Box
      position="absolute"
      borderRadius="sm"
      paddingHorizontal={1}
      style={{
        top: -SIZES.MD * growth,
        left: SIZES.SM,
        borderWidth: 1,
        borderColor: colors.blueGrey20,
        backgroundColor: isCancelled ? colors.blueGrey05 : colors.white,
      }}
    >
      <Text variant="sm" fontWeight={isOver ? 'normal' : 'bold'} maxFontSizeMultiplier={LARGEST_IN_BAR}>
        {text}
      </Text>
    </Box>
  );
}
