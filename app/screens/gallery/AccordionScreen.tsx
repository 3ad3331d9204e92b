import { Expandable } from '../../design-system/Expandable';
import { InformationOutline18Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const sample = <Text variant="sm">Seats can be changed until the train leaves its first station.</Text>;

export const AccordionScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="Simple">
      <Expandable variant="card" title="Changing seats">
        {sample}
      </Expandable>
    </GallerySection>
    <GallerySection title="Open at first">
      <Expandable variant="card" title="Changing seats" defaultExpanded>
        {sample}
      </Expandable>
    </GallerySection>
    <GallerySection title="With an icon">
      <Expandable variant="card" title="Changing seats" leftIcon={<InformationOutline18Icon />}>
        {sample}
      </Expandable>
    </GallerySection>
    <GallerySection title="Variants">
      {(['list', 'outline', 'card'] as const).map((variant) => (
        <Expandable key={variant} variant={variant} title={`Variant ${variant}`}>
          {sample}
        </Expandable>
      ))}
    </GallerySection>
    <GallerySection title="Sizes">
      {(['sm', 'md'] as const).map((size) => (
        <Expandable key={size} variant="outline" size={size} title={`Size ${size}`}>
          {sample}
        </Expandable>
      ))}
    </GallerySection>
  </OrbelScreenContainer>
);
