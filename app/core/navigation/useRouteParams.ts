import { useRoute } from '@react-navigation/native';

/** The screen's parameters; an empty record if it was opened without any. */
export const useRouteParams = <Params extends object>(): Partial<Params> =>
  (useRoute().params as Params | undefined) ?? {};
