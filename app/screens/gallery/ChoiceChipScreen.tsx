/*
 * Shows choice chips by variant, with icons and by size, followed by one filter chip. The screen
 * holds no state and passes no handlers; the only checked state it sets is the fixed one on the
 * disabled "Floating" chip. Each section wraps its chips in the local row, so that they flow onto
 * further lines on a narrow screen.
 */
import type { ReactNode } from 'react';
import { ChoiceChip } from '../../design-system/ChoiceChip';
import { FilterChip } from '../../design-system/FilterChip';
import {
  BusFill24Icon,
  BusOutline24Icon,
  FerryFill24Icon,
  FerryOutline24Icon,
  TrainFill24Icon,
  TrainOutline24Icon,
} from '../../design-system/icons';
import { Stack } from '../../design-system/Stack';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * Each entry pairs an outline icon for the default state with a filled one for the checked state,
 * and the chip receives both. The name serves as label and as React key, so it must be unique.
 */
const TRANSPORT = [
  { name: 'Train', icon: { default: <TrainOutline24Icon />, checked: <TrainFill24Icon /> } },
  { name: 'Bus', icon: { default: <BusOutline24Icon />, checked: <BusFill24Icon /> } },
  { name: 'Ferry', icon: { default: <FerryOutline24Icon />, checked: <FerryFill24Icon /> } },
];

const Row = ({ children }: { children: ReactNode }) => (
  <Stack flexDirection="row" flexWrap="wrap" alignItems="center" spacing={2}>
    {children}
  </Stack>
);

/**
 * In the size samples only 'lg' uses the accent variant; 'xs', 'sm' and 'md' use floating.
 */
export const ChoiceChipScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Variants">
      <Row>
        <ChoiceChip variant="floating" isDisabled isChecked>
          Floating
        </ChoiceChip>
        <ChoiceChip variant="base">Base</ChoiceChip>
        <ChoiceChip variant="accent">Accent</ChoiceChip>
      </Row>
    </GallerySection>
    <GallerySection title="With icons">
      <Row>
        {TRANSPORT.map(({ name, icon }) => (
          <ChoiceChip key={name} variant="floating" icon={icon}>
            {name}
          </ChoiceChip>
        ))}
      </Row>
    </GallerySection>
    <GallerySection title="Sizes">
      <Row>
        {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
          <ChoiceChip key={size} variant={size === 'lg' ? 'accent' : 'floating'} size={size}>
            {`Size ${size}`}
          </ChoiceChip>
        ))}
      </Row>
    </GallerySection>
    <GallerySection title="Filter chip">
      <Row>
        <FilterChip variant="floating" size="lg" icon={<TrainOutline24Icon />}>
          Train
        </FilterChip>
      </Row>
    </GallerySection>
  </OrbelScreenContainer>
);
