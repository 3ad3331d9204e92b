import { useState } from 'react';
import { PressableCard } from '../../design-system/PressableCard';
import { RadioCard } from '../../design-system/RadioCard';
import { StaticCard } from '../../design-system/StaticCard';
import { Text } from '../../design-system/Text';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const COLOR_SCHEMES = [
  'white',
  'grey',
  'green',
  'darkGreen',
  'orange',
  'red',
  'yellow',
  'darkYellow',
  'blue',
  'darkBlue',
] as const;

export function CardScreen() {
  const [isSelected, setIsSelected] = useState(false);
  return (
    <OrbelScreenContainer>
      <GallerySection title="Pressable">
        {(['floating', 'base', 'accent'] as const).map((variant) => (
          <PressableCard key={variant} variant={variant}>
            <Text variant="md">{`Variant ${variant}`}</Text>
          </PressableCard>
        ))}
        {(['floating', 'accent'] as const).map((variant) => (
          <PressableCard key={variant} variant={variant} isDisabled>
            <Text variant="md">{`Disabled ${variant}`}</Text>
          </PressableCard>
        ))}
      </GallerySection>
      <GallerySection title="Selectable">
        <RadioCard variant="floating" isSelected={isSelected} onChange={setIsSelected}>
          <Text variant="md">Press to select</Text>
        </RadioCard>
        <RadioCard variant="base" isSelected>
          <Text variant="md">Always selected</Text>
        </RadioCard>
        <RadioCard variant="floating" isDisabled>
          <Text variant="md">Disabled</Text>
        </RadioCard>
      </GallerySection>
      <GallerySection title="Static">
        {COLOR_SCHEMES.map((colorScheme) => (
          <StaticCard key={colorScheme} colorScheme={colorScheme}>
            <Text variant="md" color={colorScheme === 'darkGreen' || colorScheme === 'darkBlue' ? 'white' : 'darkGrey'}>
              {colorScheme}
            </Text>
          </StaticCard>
        ))}
      </GallerySection>
    </OrbelScreenContainer>
  );
}
