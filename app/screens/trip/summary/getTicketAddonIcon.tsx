import type { ReactElement } from 'react';
import {
  BicycleOutline24Icon,
  ComfortOutline24Icon,
  HeadphonesOutline24Icon,
  LargeDogOutline24Icon,
  LuggagePlusOutline24Icon,
  LuggageSpecial2Outline24Icon,
  SmallDogOutline24Icon,
  StrollerOutline24Icon,
  WaterOutline24Icon,
  WheelchairOutline24Icon,
} from '../../../design-system/icons';
import type { AddonProductType } from '../../../travel/trips/ticketEnumerations';

const ICONS: Record<keyof typeof AddonProductType, ReactElement> = {
  LARGE_ANIMAL: <LargeDogOutline24Icon />,
  SMALL_ANIMAL: <SmallDogOutline24Icon />,
  BICYCLE: <BicycleOutline24Icon />,
  WHEELCHAIR: <WheelchairOutline24Icon />,
  STROLLER: <StrollerOutline24Icon />,
  WATER: <WaterOutline24Icon />,
  COMFORT: <ComfortOutline24Icon />,
  EXTRA_BAGGAGE: <LuggagePlusOutline24Icon />,
  SPECIAL_BAGGAGE: <LuggageSpecial2Outline24Icon />,
  BIKE_AND_SPECIAL_LUGGAGE: <LuggageSpecial2Outline24Icon />,
  SPECIAL_LUGGAGE_AND_BIKE: <LuggageSpecial2Outline24Icon />,
  VOICE_OF_NORWAY_AUDIOBOOK: <HeadphonesOutline24Icon />,
};

/** Null for an unknown product. */
export const getTicketAddonIcon = (type: string): ReactElement | null =>
  ICONS[type as keyof typeof AddonProductType] ?? null;
