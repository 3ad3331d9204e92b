import { useState } from 'react';
import { Button } from '../../design-system/Button';
import { ClosableAlert } from '../../design-system/ClosableAlert';
import { ExpandableAlert } from '../../design-system/ExpandableAlert';
import { StaticAlert } from '../../design-system/StaticAlert';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const VARIANTS = ['info', 'success', 'warning', 'error', 'alt-transport'] as const;
const text = 'The next departure is at **10:42** from platform 4.';

const markdown = `# Heading
A paragraph with **bold**, _italic_ and \`code\`, and a [link to the timetable](https://example.com) in the middle of it.

## Smaller heading
- Buses leave from platform 4
- Seats can't be reserved on them, so be early when you travel in a group

1. First
2. Second

> Quoted text

[A link of its own, which is long enough to need a second line](https://example.com)`;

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
      <GallerySection title="Markdown">
        <StaticAlert variant="info" heading="Work on the line">
          {markdown}
        </StaticAlert>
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
