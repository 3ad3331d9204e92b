import { getSales } from '../orders/orderStore.ts';
import type { Handler, Routes } from '../router.ts';

const TEXTS = {
  no: {
    car: 'Vogn',
    seat: 'Sete',
    taken: 'opptatt',
    choose: 'Velg plass',
    empty: 'Ingen seter å velge',
    front: 'Foran',
  },
  en: {
    car: 'Carriage',
    seat: 'Seat',
    taken: 'taken',
    choose: 'Choose seat',
    empty: 'No seats to choose',
    front: 'Front',
  },
};

const STYLE = `
  body { font: 16px system-ui, sans-serif; margin: 0; padding: 16px 16px 96px; color: #1d1d1b; background: #f3f5f5; }
  main { max-width: 340px; margin: auto; }
  h2 { font-size: 18px; margin: 16px 0 8px; }
  section { background: #fff; border-radius: 24px; padding: 16px; display: grid; gap: 8px;
    grid-template-columns: 1fr 1fr 24px 1fr 1fr; }
  section button:nth-of-type(4n + 3) { grid-column: 4; }
  button { font: inherit; border: 1px solid #00685e; border-radius: 8px; min-height: 44px; background: #fff; color: #003b36; }
  button[aria-pressed=true] { background: #00685e; color: #fff; font-weight: bold; }
  button:disabled { background: #dfe3e3; border-color: #dfe3e3; color: #5a6060; }
  footer { position: fixed; inset: auto 0 0 0; padding: 16px; background: #fff; text-align: center; }
  footer button { width: 100%; max-width: 340px; border-radius: 24px; background: #00685e; color: #fff; }`;

/** Runs in the browser. It waits until the app sends the parameters that say which train or bus to show. */
const SCRIPT = `
  const show = async (params) => {
    const post = (message) => setTimeout(() => window.postMessage(JSON.stringify(message)));
    if (fault === 'silent') return;
    if (fault === 'error') return post({ ok: false, type: 'ERROR', error: {} });
    if (fault === 'errorWithMessage') {
      const json = { message: 'Vognen er tatt ut av toget' };
      return post({ ok: false, type: 'ERROR', error: { json }, json });
    }
    if (fault === 'noJson') return setTimeout(() => window.postMessage('Feil'));
    if (fault === 'reload' && !sessionStorage.seatMapReloaded) {
      sessionStorage.seatMapReloaded = 'yes';
      return location.reload();
    }
    const ask = async (path, body) => {
      const headers = { 'Content-Type': 'application/json', Authorization: 'Bearer ' + params.accessToken };
      const answer = await fetch(path, { method: 'POST', headers, body: JSON.stringify(body) });
      const json = await answer.json();
      if (!answer.ok) throw json;
      return json;
    };
    const fail = (json) => post({ ok: false, type: 'ERROR', error: { json }, json });
    const found = await ask('/seat/map', params).catch(fail);
    if (!found) return;
    const key = ({ carNumber = 0, seatNumber }) => carNumber + ' ' + seatNumber;
    const count = params.numberOfTravellers || found.count;
    let chosen = (params.preselected || found.held).map(key)
      .flatMap((one) => found.seats.filter((seat) => key(seat) === one));
    const toTrainSeat = ({ carNumber, seatNumber }) => ({ carNumber, seatNumber, carType: '', compartmentNumber: 0 });
    const toBusSeat = ({ seatNumber, price = 0 }) => (
      { seatNumber: seatNumber.slice(0, -1), seatLetter: seatNumber.slice(-1), price: { value: price } });
    const buttons = new Map();
    const mark = () => buttons.forEach((button, seat) => button.setAttribute('aria-pressed', chosen.includes(seat)));
    const choose = (seat) => {
      chosen = chosen.includes(seat) ? chosen.filter((one) => one !== seat) : [...chosen, seat].slice(-count);
      mark();
      post(isBus
        ? { type: 'UPDATE-SEAT', seats: chosen.map(toBusSeat) }
        : { ok: true, seatUpdate: true, selectedSeats: chosen.map(toTrainSeat) });
    };
    const main = document.querySelector('main');
    main.replaceChildren();
    if (found.seats.length === 0) main.textContent = texts.empty;
    for (const [car, seats] of Map.groupBy(found.seats, ({ carNumber }) => carNumber)) {
      const heading = document.createElement('h2');
      heading.textContent = car ? texts.car + ' ' + car : texts.front;
      const section = document.createElement('section');
      for (const seat of seats) {
        const button = document.createElement('button');
        button.textContent = seat.seatNumber;
        button.disabled = seat.isTaken;
        const place = (car ? texts.car + ' ' + car + ', ' : '') + texts.seat.toLowerCase() + ' ' + seat.seatNumber;
        button.setAttribute('aria-label', place + (seat.isTaken ? ', ' + texts.taken : ''));
        button.onclick = () => choose(seat);
        buttons.set(seat, button);
        section.append(button);
      }
      main.append(heading, section);
    }
    mark();
    const confirm = document.querySelector('footer button');
    confirm.hidden = found.seats.length === 0;
    confirm.onclick = async () => {
      if (!isBus) return post({ ok: true, seatUpdate: false, selectedSeats: chosen.map(toTrainSeat) });
      const isStored = await ask('/seat/map/bus-seats', { ...params, seats: chosen }).catch(fail);
      if (isStored) post({ type: 'SUCCESS' });
    };
  };
  document.addEventListener('message', ({ data }) => show(JSON.parse(data)));`;

/** Stands in for the operator's seat maps. */
const showSeatMap =
  (language: 'no' | 'en'): Handler =>
  ({ world, url, request }) => {
    const { seatMapFault } = getSales(world);
    if (seatMapFault === 'otherOrigin') {
      const [, port] = request.headers.host?.split(':') ?? [];
      return { status: 302, headers: { Location: `http://127.0.0.2:${port}/website/` } };
    }
    const texts = TEXTS[language];
    const settings = { texts, fault: seatMapFault, isBus: url.searchParams.get('mode') === 'bus' };
    return {
      html: `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${texts.choose}</title>
<link rel="icon" href="data:,">
<style>${STYLE}</style>
<main></main>
<footer><button hidden>${texts.choose}</button></footer>
<script>
  const { texts, fault, isBus } = ${JSON.stringify(settings)};${SCRIPT}
</script>
</html>`,
    };
  };

export const seatMapPageRoutes: Routes = {
  'GET /website/native-app/seat-app-integration': showSeatMap('no'),
  'GET /website/en/native-app/seat-app-integration': showSeatMap('en'),
};
