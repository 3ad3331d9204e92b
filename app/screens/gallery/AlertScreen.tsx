import { useState } from 'react';
import { Button } from '../../design-system/Button';
import { ClosableAlert } from '../../design-system/ClosableAlert';
import { ExpandableAlert } from '../../design-system/ExpandableAlert';
import { StaticAlert } from '../../design-system/StaticAlert';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const VARIANTS = ['info', 'success', 'warning', 'error', 'alt-transport'] as const;
const text = 'The next departure is at **10:42** from platform 4.';

export function AlertScreen() {
  const [isClosed, setIsClosed] = useState(false);
  return (
    <OrbelScreenContainer>
      <GallerySection title="Static">
        {VARIANTS.map((variant) => (
          <StaticAlert key={variant} variant={variant} heading={`Variant ${variant}`}>
            {text}
          </StaticAlert>
        ))}
        <StaticAlert variant="info">{text}</StaticAlert>
      </GallerySection>
      <GallerySection title="Closable">
        {isClosed ? (
          <Button variant="secondary" onPress={() => setIsClosed(false)}>
            Show again
          </Button>
        ) : (
          <ClosableAlert variant="warning" heading="Delays" onClose={() => setIsClosed(true)}>
            {text}
          </ClosableAlert>
        )}
      </GallerySection>
      <GallerySection title="Expandable">
        <ExpandableAlert variant="error" heading="The train at 09:42 from Oslo S to Lillehammer is cancelled">
          {text}
        </ExpandableAlert>
        <ExpandableAlert variant="alt-transport" heading="Bus replaces train" defaultExpanded>
          {text}
        </ExpandableAlert>
      </GallerySection>
    </OrbelScreenContainer>
  );
}
