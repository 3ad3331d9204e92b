import useSWR from 'swr';
import { useUserId } from '../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../design-system/Box';
import { ContentLoader } from '../../design-system/ContentLoader';
import { CanopyOutline30Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { fetchUserCo2e, getSavedKilograms } from '../../travel/canopy/co2/co2e';
import { co2eTexts } from '../../travel/canopy/co2/co2eTexts';
import { EmissionComparison, getKilogramText } from '../../travel/canopy/co2/EmissionComparison';
import { CanopyPage } from './CanopyPage';
import { canopyTexts as text } from './canopyTexts';
import { NotLoaded } from './NotLoaded';

/** The emissions saved by all of the traveller's trips. */
export function EnvironmentScreen() {
  const userId = useUserId();
  const { data, error, isValidating, mutate } = useSWR(
    userId && ['co2e-of-user', userId],
    () => fetchUserCo2e(userId ?? ''),
    {
      suspense: false,
      shouldRetryOnError: false,
      revalidateOnMount: true,
    },
  );
  const saved = data && getSavedKilograms(data);
  if (!data && userId) {
    const hasFailed = error !== undefined && !isValidating;
    const reload = () => mutate().catch(doNothingAndReturnUndefined);
    return (
      <CanopyPage>
        {hasFailed ? <NotLoaded onRetry={reload} /> : <ContentLoader flex={1} justifyContent="center" />}
      </CanopyPage>
    );
  }
  return (
    <CanopyPage>
      <Box alignItems="center" gap={1} backgroundColor="green.50" borderRadius="md" padding={3}>
        <CanopyOutline30Icon width={68} height={68} color="coralGreen" />
        {saved ? (
          <Text variant="lg" textAlign="center">
            <Text variant="2xl" fontWeight="bold">{`${getKilogramText(saved)}\n`}</Text>
            {text('has_saved')}
          </Text>
        ) : (
          <Text variant="md" textAlign="center">
            {text('no_trips')}
          </Text>
        )}
      </Box>
      {data && saved ? (
        <>
          <EmissionComparison own={data.own} car={data.car} />
          <Text variant="sm">{text('number_of_trips')(data.numberOfTrips)}</Text>
          <Text variant="sm">{co2eTexts('explanation')}</Text>
        </>
      ) : null}
    </CanopyPage>
  );
}
