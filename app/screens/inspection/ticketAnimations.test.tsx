import { renderWithApp } from '../../testing/renderWithApp';
import { AnimatedBackground, activeTicketAnimation, TicketAnimationView } from './ticketAnimations';

jest.mock('../../platform/useIsMotionReduced', () => ({ useIsMotionReduced: () => true }));

test('a ticket moves also where the phone moves as little as it can', async () => {
  const { toJSON } = await renderWithApp(
    <>
      <TicketAnimationView animation={activeTicketAnimation} />
      <AnimatedBackground backgroundColor="red" speed={500} />
    </>,
  );
  expect(JSON.stringify(toJSON()).match(/"animationDuration":\d+/g)).toHaveLength(2);
});
