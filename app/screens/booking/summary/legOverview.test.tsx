import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { OriginalLeg } from '../../../travel/legs/OriginalItinerary';
import { getFilteredModeWithOperator, LegsHeaderItem, LegsHeaderItemCompact } from './LegsHeaderItem';

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
});

const createLeg = (mode: string, operator: string, line = mode) =>
  ({
    id: `${mode} ${operator} ${line}`,
    mode,
    subMode: 'NONE',
    departureScheduled: '2026-12-22T09:05:00+01:00',
    arrivalScheduled: '2026-12-22T10:40:00+01:00',
    operator: { id: '1', name: operator },
    line: { name: line, colour: '#123456', textColour: '' },
    from: { displayName: `${line} start` },
    to: { displayName: `${line} end` },
  }) as unknown as OriginalLeg;

const walk = { id: 'walk', mode: 'WALK', subMode: 'NONE' } as unknown as OriginalLeg;
const train = createLeg('TRAIN', 'Tavo');
const bus = createLeg('BUS', 'Nor');

test.each([
  [[train, createLeg('TRAIN', 'Tavo', 'R2')], 'Tog med Tavo'],
  [[train, walk, bus], 'Tog med Tavo og Buss med Nor'],
  [[train, bus, createLeg('METRO', 'Ruter')], 'Tog med Tavo, Buss med Nor og T-bane med Ruter'],
])('names each operator once (case %#)', (legs, expected) => expect(getFilteredModeWithOperator(legs)).toBe(expected));

test('a screen reader reads the header as one text', async () => {
  const { getByLabelText } = await renderWithApp(<LegsHeaderItem legs={[train, bus]} />);
  getByLabelText('Fra TRAIN start til BUS end. Tog med Tavo og Buss med Nor. tirsdag 22. des. kl. 09:05 – 10:40.');
});

test('shows the timeline only with several segments, and highlights the current one', async () => {
  const [outward, back] = [[train], [bus]] as [[OriginalLeg], [OriginalLeg]];
  const { queryByText, getByText, rerender } = await renderWithApp(
    <LegsHeaderItemCompact legs={outward} legsPerSegments={[outward]} />,
  );
  const hidden = { includeHiddenElements: true };
  expect(queryByText('TRAIN', hidden)).toBeNull();
  await rerender(<LegsHeaderItemCompact legs={back} legsPerSegments={[outward, back]} />);
  const getOpacity = (line: string) => {
    let element = getByText(line, hidden).parent;
    while (element && !element.props['aria-hidden']) element = element.parent;
    return element?.props.style.opacity;
  };
  expect([getOpacity('TRAIN'), getOpacity('BUS')]).toEqual([0.65, 1]);
});
