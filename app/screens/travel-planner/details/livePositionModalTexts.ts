/** Used in the details of both found and bought journeys. */
export const livePositionModalTexts = {
  live_position_modal_header: {
    no: 'Se hvor toget er',
    sv: 'Se var tåget är',
    en: 'See where the train is',
  },
  live_position_modal_text: {
    no: 'Nå kan du følge toget ditt på kartet mens det er på vei.',
    sv: 'Nu kan du följa ditt tåg på kartan medan det är på väg.',
    en: 'You can now follow your train on the map while it is on its way.',
  },
  live_position_modal_yes_button: { no: 'Vis i kart', sv: 'Visa på kartan', en: 'Show on map' },
  live_position_modal_no_button: { no: 'Ikke nå', sv: 'Inte nu', en: 'Not now' },
};
