import { useState } from 'react';
import { type AlertProps, BaseAlert } from './BaseAlert';
import { Box } from './Box';
import { alertColors } from './base/alertVariants';
import { PressArea } from './base/PressArea';
import { useHasLargeText } from './base/useTextGrowth';
import { ExpandableBox } from './ExpandableBox';
import { DropdownDownFill18Icon, DropdownUpFill18Icon } from './icons';
import { getAlertBody } from './StaticAlert';

interface ExpandableAlertProps extends AlertProps {
  defaultExpanded?: boolean;
  onToggle?: (isExpanded: boolean) => void;
}

/**
 * A message box that opens and closes wherever it is pressed. For screen readers and the keyboard its heading is the
 * button, so that links in the body stay within reach.
 */
export function ExpandableAlert({
  variant,
  heading,
  leftIcon,
  children,
  defaultExpanded = false,
  onToggle,
  ...props
}: ExpandableAlertProps) {
  const [isExpanded, setIsExpanded] = useState(defaultExpanded);
  // A few large words fill a line: what matters may stand in the next one.
  const hasLargeText = useHasLargeText();
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onToggle?.(!isExpanded);
  };
  return (
    <Box {...props}>
      <PressArea onPress={toggle} accessible={false} radius="sm">
        {(isPressed) => (
          <BaseAlert
            variant={variant}
            {...(leftIcon !== undefined && { leftIcon })}
            {...(isPressed && variant && { backgroundColor: alertColors[variant]?.pressed })}
            heading={heading}
            headingProps={{
              accessibilityRole: 'button',
              'aria-expanded': isExpanded,
              accessibilityActions: [{ name: 'activate' }],
              onAccessibilityAction: toggle,
              numberOfLines: isExpanded || hasLargeText ? undefined : 1,
            }}
            hasMarginBottom={isExpanded}
            rightIcon={isExpanded ? <DropdownUpFill18Icon /> : <DropdownDownFill18Icon />}
          >
            <ExpandableBox isExpanded={isExpanded}>
              <Box>{getAlertBody(children)}</Box>
            </ExpandableBox>
          </BaseAlert>
        )}
      </PressArea>
    </Box>
  );
}
