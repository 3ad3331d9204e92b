import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModalBasic } from '../../../components/dialogs/FullScreenModalBasic';
import { contentWidth } from '../../../components/layout/contentWidth';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { LinkOutFill18Icon, LinkOutFill24Icon } from '../../../design-system/icons';
import { followLink } from '../../../design-system/Link';
import { useTheme } from '../../../design-system/OrbelProvider';

interface CompensationModalProps {
  isVisible: boolean;
  onClose: () => void;
  children?: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
}

/** The frame of what tells where to ask for compensation. */
export function CompensationModal({ isVisible, onClose, children, footer }: CompensationModalProps) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const { spacing } = useTheme();
  return (
    <FullScreenModalBasic
      isVisible={isVisible}
      onClose={onClose}
      style={{ paddingTop: Math.max(top, spacing[2]), paddingLeft: left, paddingRight: right }}
    >
      <Box alignItems="flex-end" paddingHorizontal={2}>
        <CloseButton size="sm" color="darkGrey" onPress={onClose} />
      </Box>
      <ScrollView contentContainerStyle={[contentWidth, { padding: spacing[3], gap: spacing[3] }]}>
        {children}
      </ScrollView>
      {footer ? (
        <Box paddingHorizontal={3} paddingTop={2} style={[contentWidth, { paddingBottom: bottom || spacing[3] }]}>
          {footer}
        </Box>
      ) : null}
    </FullScreenModalBasic>
  );
}

interface PageButtonProps {
  url: string;
  size: 'sm' | 'lg';
  children: string;
}

/** Leads out of the app. */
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
