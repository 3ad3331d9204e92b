import { type ReactElement, type ReactNode, useEffect } from 'react';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { announce } from '../../../platform/screenReader';
import { cancelTripTexts } from './cancelTripTexts';

interface CancellationNoticeProps {
  icon?: ReactElement;
  heading: string;
  isScreenTitle?: boolean;
  children?: ReactNode;
}

/** A single message in the middle of a screen. */
export function CancellationNotice({ icon, heading, isScreenTitle, children }: CancellationNoticeProps) {
  useEffect(() => announce(heading), [heading]);
  return (
    <Box alignItems="center" gap={2}>
      {icon}
      <Heading isScreenTitle={isScreenTitle} variant="xl-display" textAlign="center" fontWeight="bold">
        {heading}
      </Heading>
      {children ? (
        <Text variant="sm" textAlign="center">
          {children}
        </Text>
      ) : null}
    </Box>
  );
}

/** Ends a sentence with a link to customer service. */
export const CustomerServiceLink = ({ url }: { url: string }) => (
  <>
    <TextLink variant="secondary" size="sm" href={url}>
      {cancelTripTexts('customer_service')}
    </TextLink>
    .
  </>
);
