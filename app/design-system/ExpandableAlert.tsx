import { useState } from 'react';
import { type AlertProps, BaseAlert } from './BaseAlert';
import { Box } from './Box';
import { alertColors } from './base/alertVariants';
import { PressArea } from './base/PressArea';
import { ExpandableBox } from './ExpandableBox';
import { DropdownDownFill18Icon, DropdownUpFill18Icon } from './icons';
import { getAlertBody } from './StaticAlert';
import { Text } from './Text';

interface ExpandableAlertProps extends AlertProps {
  defaultExpanded?: boolean;
  onToggle?: (isExpanded: boolean) => void;
}

/** A message box that opens and closes wherever it is pressed. */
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
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onToggle?.(!isExpanded);
  };
  return (
    <Box {...props}>
      <PressArea onPress={toggle} accessibilityState={{ expanded: isExpanded }} radius="sm">
        {(isPressed) => (
          <BaseAlert
            variant={variant}
            {...(leftIcon !== undefined && { leftIcon })}
            {...(isPressed && variant && { backgroundColor: alertColors[variant]?.pressed })}
            heading={
              <Text variant="sm" fontWeight="700" numberOfLines={isExpanded ? undefined : 1}>
                {heading}
              </Text>
            }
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
