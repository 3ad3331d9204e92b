import type { ReactNode } from 'react';
import { FullScreenModalBasic } from '../../../components/dialogs/FullScreenModalBasic';
import { Page } from '../../../components/layout/Page';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { LinkOutFill18Icon, LinkOutFill24Icon } from '../../../design-system/icons';
import { followLink } from '../../../design-system/Link';

interface CompensationModalProps {
  isVisible: boolean;
  onClose: () => void;
  children?: ReactNode;
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
}

/** The frame of all screens about compensation. */
export function CompensationModal({ isVisible, onClose, children, footer }: CompensationModalProps) {
  return (
    <FullScreenModalBasic isVisible={isVisible} onClose={onClose}>
      <Page
        isTopmost
        padding={3}
        gap={3}
        header={
          <Box alignItems="flex-end" padding={2} paddingBottom={0}>
            <CloseButton size="sm" color="darkGrey" onPress={onClose} />
          </Box>
        }
        footer={footer}
      >
        {children}
      </Page>
    </FullScreenModalBasic>
  );
}

interface PageButtonProps {
  url: string;
  size: 'sm' | 'lg';
  children: string;
}

/** Opens a web page outside the app. */
export const PageButton = ({ url, size, children }: PageButtonProps) => (
  <Button
    variant="primary"
    size={size}
    rightIcon={size === 'lg' ? <LinkOutFill24Icon color="white" /> : <LinkOutFill18Icon color="white" />}
    onPress={() => followLink({ href: url })}
  >
    {children}
  </Button>
);
