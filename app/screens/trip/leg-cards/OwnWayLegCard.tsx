import type { ReactElement } from 'react';
import { renderDuration } from '../../../core/formatting/durations';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { getLanguage } from '../../../core/texts/currentLanguage';
import type { BikeLeg, WalkLeg } from '../../../core/travel/Leg';
import { Box } from '../../../design-system/Box';
import { BicycleOutline24Icon, WalkFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { convertStringToFormattedTime } from '../../travel-planner/formatting/itineraryTimes';

const text = createTextWithBundle({
  walk_from: {
    no: (stop: string, duration: string) => `Gå fra ${stop} i ${duration}`,
    sv: (stop: string, duration: string) => `Gå från ${stop} i ${duration}`,
    en: (stop: string, duration: string) => `Walk from ${stop} for ${duration}`,
  },
  bike_from: {
    no: (stop: string, duration: string) => `Sykle fra ${stop} i ${duration}`,
    sv: (stop: string, duration: string) => `Cykla från ${stop} i ${duration}`,
    en: (stop: string, duration: string) => `Bicycle from ${stop} for ${duration}`,
  },
});

export const getDecimalSeparator = (): string => (getLanguage() === 'no' ? ',' : '.');

/** A tie is rounded up: 1.25 with one decimal is 1.3. */
export function renderDecimalNumber(value: number, decimals: number): string {
  const factor = 10 ** decimals;
  const rounded = (Math.sign(value) * Math.round(Math.abs(value) * factor)) / factor;
  return rounded.toFixed(decimals).replace('.', getDecimalSeparator());
}

export function renderDistance(metres: number | null): string {
  if (!metres) return '';
  return metres < 1000 ? ` (${renderDecimalNumber(metres, 0)} m)` : ` (${renderDecimalNumber(metres / 1000, 1)} km)`;
}

interface OwnWayCardProps {
  leg: WalkLeg | BikeLeg;
  icon: ReactElement;
  way: 'walk_from' | 'bike_from';
}

const OwnWayCard = ({ leg, icon, way }: OwnWayCardProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={1}
    borderWidth={1}
    borderStyle="solid"
    borderColor="silver"
    marginHorizontal={3}
    marginTop={2}
    padding={2}
    style={{ borderRadius: 12 }}
  >
    {icon}
    <Text variant="sm" flex={1}>
      <Text variant="sm" fontWeight="bold">
        {convertStringToFormattedTime(leg.departureScheduled, leg.from.timezone)}
      </Text>{' '}
      {text(way)(leg.from.displayName, renderDuration(leg.duration))}
      {renderDistance(leg.distanceInMetres)}
    </Text>
  </Box>
);

export const WalkLegCard = ({ leg }: { leg: WalkLeg }) => (
  <OwnWayCard leg={leg} icon={<WalkFill18Icon />} way="walk_from" />
);
export const BikeLegCard = ({ leg }: { leg: BikeLeg }) => (
  <OwnWayCard leg={leg} icon={<BicycleOutline24Icon />} way="bike_from" />
);
