import { toOrderAnswer } from './bookingOrders';

/** An order of a season ticket in the backend's format. Pass only the fields that matter to the test. */
export const seasonTicketOrder = (id: string, product: object = {}, total = 90_000) => ({
  ...toOrderAnswer(id, { total }),
  periodTickets: [
    {
      ...{ operator: 'VOVAV', operatorName: 'Vovav', description: '30 dager', validFrom: '2026-03-05T08:15:00' },
      durationDetails: { duration: 'MONTH' },
      zoneData: { description: 'Sone 1', from: 'Sone 1', to: 'Sone 1' },
      priceOptions: [{ amountInOere: total, details: [{ passengerType: 'ADULT', passengerCategory: 'Voksen' }] }],
      ...product,
    },
  ],
});
