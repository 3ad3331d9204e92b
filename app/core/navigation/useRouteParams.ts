import { useRoute } from '@react-navigation/native';

/** The parameters that the screen was opened with; a screen opened without any gets an empty record. */
export const useRouteParams = <Params extends object>(): Partial<Params> =>
  (useRoute().params as Params | undefined) ?? {};
