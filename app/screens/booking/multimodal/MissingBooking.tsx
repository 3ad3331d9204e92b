import { useEffect, useEffectEvent } from 'react';
import { Page } from '../../../components/layout/Page';
import { useLeaveWithoutOrder } from './useLeaveWithoutOrder';

/** In place of a step whose order has gone, such as after a sign-out. */
export function MissingBooking() {
  const exitBooking = useEffectEvent(useLeaveWithoutOrder());
  useEffect(() => exitBooking(), []);
  return <Page />;
}
