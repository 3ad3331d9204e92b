/*
 * Draws an alert that opens and closes at a press, with two nested press areas: one around the
 * whole alert and one around the heading. Both call the same toggle and both give the alert its
 * pressed colour. The open state also decides the chevron, the bottom margin and whether the
 * heading is cut to one line.
 */
import { useState } from 'react';
import { type AlertProps, BaseAlert } from './BaseAlert';
import { Box } from './Box';
import { alertColors } from './base/alertVariants';
import { PressArea } from './base/PressArea';
import { ExpandableBox } from './ExpandableBox';
import { DropdownDownFill18Icon, DropdownUpFill18Icon } from './icons';
import { getAlertBody } from './StaticAlert';

interface ExpandableAlertProps extends AlertProps {
  /**
   * Only the starting state. The alert keeps its own state afterwards, so later changes of this
   * prop have no effect.
   */
  defaultExpanded?: boolean;
  onToggle?: (isExpanded: boolean) => void;
}

/**
 * A message box that opens and closes wherever it is pressed. Only its heading is a button for screen readers, which
 * keeps links in the body accessible. It needs a view: iPhones press a text where it was before scrolling.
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
  // The inner press area takes the touch, so the outer one doesn't report it as pressed. This flag
  // gives the alert the same colour then.
  const [isHeadingPressed, setIsHeadingPressed] = useState(false);
  const toggle = () => {
    setIsExpanded(!isExpanded);
    // `isExpanded` still has the value of this render: a closed alert both sets and reports
    // `true`.
    onToggle?.(!isExpanded);
  };
  return (
    <Box {...props}>
      <PressArea onPress={toggle} accessible={false} radius="sm">
        {(isPressed) => (
          <BaseAlert
            variant={variant}
            {...(leftIcon !== undefined && { leftIcon })}
            {...((isPressed || isHeadingPressed) && variant && { backgroundColor: alertColors[variant]?.pressed })}
            heading={heading}
            headingLines={isExpanded ? undefined : 1}
            wrapHeading={(text) => (
              <PressArea
                accessibilityRole="button"
                accessibilityState={{ expanded: isExpanded }}
                onPress={toggle}
                onPressIn={() => setIsHeadingPressed(true)}
                onPressOut={() => setIsHeadingPressed(false)}
                radius="xs"
              >
                {text}
              </PressArea>
            )}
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
