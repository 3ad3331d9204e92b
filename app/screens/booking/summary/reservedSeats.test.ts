import type { BookedSeat } from '../../../travel/orders/journeyRecords';
import { isSingleLegBergensbanen, sortByDepartureAscending } from './bookedLegs';
import { getReservedSeats } from './reservedSeats';

/** "3/21" is seat 21 in car 3, "5/12b" a place for a bicycle, "1/8f" seat 8 on floor 1 of a bus, "/8f" in one without floors. */
const toSeats = (text: string) =>
  text.split(' ').map((one) => {
    const [, place, seatNumber, kind] = /^(\d*)\/(\d+)(.?)$/.exec(one) ?? [];
    if (kind === 'f') return { type: 'BUS', seatFloorNumber: place, seatNumber };
    return { type: 'TRAIN', carNumber: place, seatNumber, accommodationType: kind === 'b' ? 'BIKE' : 'SEAT' };
  }) as BookedSeat[];

const BERGEN_LINE = 'QRG:Line:41';

test.each([
  ['3/21 5/12b 3/22', 'TRAIN', undefined, ['Vogn 5, sykkelplass', 'Vogn 3, sete 21, 22']],
  ['3/21 5/12b 3/22', 'TRAIN', BERGEN_LINE, ['Vogn 5, sykkelplass 12', 'Vogn 3, sete 21, 22']],
  ['3/21 5/12b 3/1b', 'TRAIN', undefined, ['Vogn 5, sykkelplass', 'Vogn 3, sykkelplass', 'Vogn 3, sete 21']],
  ['1/8f', 'BUS', undefined, ['Etasje 1, sete 8']],
  ['/8f', 'BUS', undefined, ['Sete 8']],
])('describes the seats %s on a %s of line %s', (seats, mode, serviceLineId, texts) => {
  expect(getReservedSeats(toSeats(seats), { legMetadata: { mode, line: { serviceLineId } } })).toEqual(texts);
});

test('recognises the Bergen Line only on journeys of one leg, and sorts legs by departure', () => {
  const leg = { originalLeg: { mode: 'TRAIN', line: { serviceLineId: BERGEN_LINE } } } as never;
  expect([[leg], [leg, leg], undefined].map(isSingleLegBergensbanen)).toEqual([true, false, false]);
  const [early, late] = ['2026-12-22T10:00:00+01:00', '2026-12-22T09:30:00Z'];
  expect([sortByDepartureAscending(early, late), sortByDepartureAscending(late, early)]).toEqual([-1, 1]);
  expect(sortByDepartureAscending(undefined, early)).toBe(0);
});
