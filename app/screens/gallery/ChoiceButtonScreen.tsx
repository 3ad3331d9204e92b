/*
 * Shows the choice button in two color schemes and four sizes. The green and white samples are
 * controlled: the screen holds the selected value, passes it down and stores what onChange
 * reports. The size samples get a fixed "YES" and no handler, so the screen never changes their
 * selection.
 */
import { useState } from 'react';
import { ChoiceButton } from '../../design-system/ChoiceButton';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * The const assertion keeps each value as a literal, which lets the state type below be derived
 * from the list.
 */
const DIRECTIONS = [
  { value: 'OUTBOUND', label: 'Outbound journey' },
  { value: 'RETURN', label: 'Return journey' },
] as const;
const STATES = [
  { value: 'ACTIVE', label: 'Active' },
  { value: 'COMPLETED', label: 'Completed' },
  { value: 'CANCELLED', label: 'Cancelled' },
] as const;
const ANSWERS = [
  { value: 'YES', label: 'Yes' },
  { value: 'NO', label: 'No' },
] as const;

export function ChoiceButtonScreen() {
  // Resolves to 'OUTBOUND' | 'RETURN', so an initial value outside the list fails to compile.
  const [direction, setDirection] = useState<(typeof DIRECTIONS)[number]['value']>('OUTBOUND');
  const [state, setState] = useState<(typeof STATES)[number]['value']>('ACTIVE');
  return (
    <OrbelScreenContainer>
      <GallerySection title="Green">
        <ChoiceButton
          size="sm"
          colorScheme="green"
          values={DIRECTIONS}
          selectedValue={direction}
          onChange={setDirection}
        />
      </GallerySection>
      <GallerySection title="White">
        <ChoiceButton size="sm" colorScheme="white" values={STATES} selectedValue={state} onChange={setState} />
      </GallerySection>
      <GallerySection title="Sizes">
        {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
          <ChoiceButton key={size} size={size} values={ANSWERS} selectedValue="YES" />
        ))}
      </GallerySection>
    </OrbelScreenContainer>
  );
}
