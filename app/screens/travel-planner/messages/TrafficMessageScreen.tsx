/*
 * Shows travel advice and deviations for a search in one list. The three kinds arrive as separate
 * route parameters, are turned into items of one common shape, and are then drawn by a single
 * component. The subtitle tells the reader which kind a message is, and the severity picks its
 * icon. Nothing is fetched here.
 */
import moment from 'moment-timezone';
import { colors } from '../../../components/colors';
import { Page } from '../../../components/layout/Page';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { InformationFill24Icon, WarningFill24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { TrafficMessagesProps } from '../results/TrafficMessages';
import { trafficMessageTexts as text } from './trafficMessageTexts';

/**
 * The lists have the same shape as the props of the messages in the results, so those can be
 * passed on together with a heading.
 */
type TrafficMessageScreenParams = TrafficMessagesProps & { screenTitle: string };

export function TrafficMessageScreen() {
  const navigation = useNavigation();
  // Everything but the heading is passed on as it is. A list that is missing becomes an empty one
  // in TrafficMessages.
  const { screenTitle, ...messages } = useRouteParams<TrafficMessageScreenParams>();
  return (
    <Page
      header={
        <AppHeader colorScheme="light" showDividerLine onGoBack={navigation.goBack}>
          <AppHeaderTitle variant="sm" colorScheme="light" heading={screenTitle ?? ''} />
        </AppHeader>
      }
      showsVerticalScrollIndicator={false}
    >
      <TrafficMessages {...messages} />
    </Page>
  );
}

/** Urgent messages come first. */
function TrafficMessages({
  travelAdvices = [],
  unexpectedDeviationMessages = [],
  plannedDeviationMessages = [],
}: Partial<TrafficMessagesProps>) {
  // The order of the three spreads is the order on the screen; within each kind, the given order
  // is kept. Travel advice passes on only its title and description, so it never shows a date.
  // Deviations keep their other fields, and since subtitle and severity come after the spread,
  // they replace any that the message has itself.
  const items: TrafficMessageItemProps[] = [
    ...travelAdvices.map(
      ({ title, description }) =>
        ({ title, description, subtitle: text('travel_advice'), severity: 'IMPORTANT' }) as const,
    ),
    ...unexpectedDeviationMessages.map(
      (message) => ({ ...message, subtitle: text('service_disruption'), severity: 'IMPORTANT' }) as const,
    ),
    ...plannedDeviationMessages.map(
      (message) => ({ ...message, subtitle: text('planned_work'), severity: 'INFO' }) as const,
    ),
  ];
  return items.map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and two messages may have one title
    <TrafficMessageItem key={index} {...item} />
  ));
}

interface TrafficMessageItemProps {
  title: string;
  subtitle: string;
  description: string;
  /**
   * Set by the kind of message: planned work is INFO, the other two are IMPORTANT.
   */
  severity: 'IMPORTANT' | 'INFO';
  /**
   * Both times are optional, and each has a line of its own that disappears without it.
   */
  validTo?: string;
  lastUpdated?: string | undefined;
}

/**
 * Converted to Norwegian time whatever zone the phone is in: '2026-12-22T09:00:00Z' is shown as
 * 10:00. Callers check for a missing time first, because moment(undefined) would give the present
 * moment.
 */
const formatDate = (time: string) => getFormattedDate(moment(time).tz('Europe/Oslo'), DateFormat.DateMonthYearTime);

/**
 * The description is drawn as plain text, so markdown in it would show its signs.
 */
const TrafficMessageItem = ({
  title,
  subtitle,
  description,
  severity,
  validTo,
  lastUpdated,
}: TrafficMessageItemProps) => (
  <Box
    flexDirection="row"
    gap={2}
    padding={3}
    borderBottomWidth={1}
    borderStyle="solid"
    style={{ borderColor: colors.black20 }}
  >
    {severity === 'IMPORTANT' ? <WarningFill24Icon /> : <InformationFill24Icon color="ocean" />}
    <Box flex={1} gap={0.5}>
      <Text variant="md" fontWeight="bold" accessibilityRole="header">
        {title}
      </Text>
      <Text variant="xs">{subtitle}</Text>
      <Text variant="md">{description}</Text>
      {validTo && (
        <Text variant="xs">
          {text('valid_to')} {formatDate(validTo)}
        </Text>
      )}
      {lastUpdated && (
        <Text variant="xs">
          {text('last_updated')} {formatDate(lastUpdated)}
        </Text>
      )}
    </Box>
  </Box>
);
