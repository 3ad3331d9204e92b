/*
 * Lays out one topic of the luggage rules: an icon and headline, then up to three Markdown texts
 * indented to line up with the headline. AddonText draws each text and puts the name of the
 * transport mode above it when there is one.
 */
import type { ReactElement } from 'react';
import { Box } from '../../../../design-system/Box';
import { MarkdownText } from '../../../../design-system/MarkdownText';
import { Text } from '../../../../design-system/Text';
import { LegMode } from '../../../../travel/legs/LegMode';
import { getDisplayTextOfLegMode } from '../../../../travel/legs/modalityTexts';

interface AddonInfoSectionProps {
  icon: ReactElement;
  headline: string;
  /** All texts are Markdown. */
  commonText?: string;
  /**
   * Appears under the display name of the train mode. Like the other texts, it is left out
   * together with its heading when undefined or empty.
   */
  trainText?: string;
  busText?: string;
}

/**
 * TEXT_INDENT and AddonText are constants declared further down. That works because they are read
 * when the component renders, after the module has loaded.
 */
export const AddonInfoSection = ({ icon, headline, commonText, trainText, busText }: AddonInfoSectionProps) => (
  <Box marginBottom={4}>
    <Box flexDirection="row" alignItems="center" gap={1}>
      {icon}
      <Text variant="lg" fontWeight="bold" flex={1} accessibilityRole="header">
        {headline}
      </Text>
    </Box>
    <Box gap={1} marginTop={1} style={{ marginLeft: TEXT_INDENT }}>
      {commonText ? <AddonText description={commonText} /> : null}
      {trainText ? <AddonText transportMode={getDisplayTextOfLegMode(LegMode.TRAIN)} description={trainText} /> : null}
      {busText ? <AddonText transportMode={getDisplayTextOfLegMode(LegMode.BUS)} description={busText} /> : null}
    </Box>
  </Box>
);

/** Width of the icon and the space after it. */
export const TEXT_INDENT = 30;

const AddonText = ({ transportMode, description }: { transportMode?: string; description: string }) => (
  <Box>
    {transportMode ? (
      <Text variant="md" fontWeight="bold">
        {transportMode}
      </Text>
    ) : null}
    <MarkdownText textVariant="sm">{description}</MarkdownText>
  </Box>
);
