import type { Moment } from 'moment-timezone';
import { colors } from '../../../../components/colors';
import { type CalendarDay, isWeekend } from '../../../../core/formatting/days';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { LARGEST_IN_BAR } from '../../../../design-system/base/useTextGrowth';
import { Text } from '../../../../design-system/Text';
import type { ColorName } from '../../../../design-system/theme';
import { departureItemTexts as text } from '../departureItemTexts';

const SIZE = 36;
const [FRIDAY, SUNDAY] = [5, 7];

type Look = { name: ColorName; number: ColorName };

const LOOKS = {
  closed: { name: 'dimGrey', number: 'platinum' },
  weekend: { name: 'darkTeal', number: 'pine' },
  usual: { name: 'darkGrey', number: 'darkGrey' },
} satisfies Record<string, Look>;

/** The colours of the weekday's name and of the number below it. */
function getLook({ date, bookable, active }: CalendarDay): Look {
  const look = LOOKS[bookable ? (isWeekend(date) ? 'weekend' : 'usual') : 'closed'];
  return active ? { ...look, number: 'white' } : look;
}

function getHint({ bookable, active }: CalendarDay): string {
  if (active) return text('active');
  return text(bookable ? 'show_departures' : 'outside_reservation_period');
}

interface DateItemProps {
  item: CalendarDay;
  changeDate: (date: Moment) => void;
}

export function DateItem({ item, changeDate }: DateItemProps) {
  const { date, bookable, active } = item;
  const look = getLook(item);
  const closesGroup = [FRIDAY, SUNDAY].includes(date.isoWeekday());
  return (
    <Box alignItems="center">
      <Text variant="sm" maxFontSizeMultiplier={LARGEST_IN_BAR} color={look.name} accessible={false} aria-hidden>
        {date.format('ddd')}
      </Text>
      <PressArea
        radius="sm"
        feedback="dim"
        hitSlop={4}
        isDisabled={!bookable}
        onPress={() => changeDate(date)}
        accessibilityRole={bookable ? 'button' : 'none'}
        accessibilityLabel={date.format('dddd, Do MMMM')}
        accessibilityHint={getHint(item)}
        accessibilityState={{ selected: active }}
        style={{
          minWidth: SIZE,
          minHeight: SIZE,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: active ? colors.darkGreen : colors.transparent,
        }}
      >
        <Text
          variant="md"
          maxFontSizeMultiplier={LARGEST_IN_BAR}
          fontWeight={active ? 'bold' : 'normal'}
          color={look.number}
        >
          {date.format('DD')}
        </Text>
      </PressArea>
      {closesGroup ? (
        <Box
          position="absolute"
          style={{ right: -8, bottom: 0, width: 1, height: 45, backgroundColor: colors.lightGreen20 }}
        />
      ) : null}
    </Box>
  );
}
