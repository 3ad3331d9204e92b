import { renderWithApp } from '../../testing/renderWithApp';
import { AnimatedBackground, activeTicketAnimation, TicketAnimationView } from './ticketAnimations';

jest.mock('../../platform/useIsMotionReduced', () => ({ useIsMotionReduced: () => true }));

test('animates tickets even if the phone reduces motion', async () => {
  const { toJSON } = await renderWithApp(
    <>
      <TicketAnimationView animation={activeTicketAnimation} />
      <AnimatedBackground backgroundColor="red" speed={500} />
    </>,
  );
  expect(JSON.stringify(toJSON()).match(/"animationDuration":\d+/g)).toHaveLength(2);
});
