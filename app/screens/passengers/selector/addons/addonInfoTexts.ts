/*
 * Holds the Norwegian, Swedish and English wording for the luggage rows and for the dialog with
 * the rules. Components ask for a text by key, and the bundle has an entry for each language under
 * it. The region is a separate matter: keys ending in _sweden carry rules for the Swedish region
 * and are themselves written in all three languages. A Norwegian speaker in that region thus reads
 * “Husdyr” from animal_sweden, where the Norwegian region has “Dyr” from animal.
 */
import { buttonWords } from '../../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';

/**
 * Some keys are put together in AddonsInfoModal from an addon type, _train or _bus, and possibly
 * _sweden, so a search for the full key won't find that use. A new type in its loop needs four
 * texts here: both transport modes, with and without the ending. Guide dogs have one text per
 * region for trains and buses together. The rule texts in the dialog are rendered as Markdown, but
 * headlines and the additional_info paragraphs go into a plain Text, where Markdown signs would
 * appear as typed.
 */
export const addonInfoTexts = createTextWithBundle({
  addons: { no: 'Dette har vi med', sv: 'Det här har vi med oss', en: 'What we’re bringing' },
  addons_more_info: {
    no: 'Regler for sykler, vogner og dyr',
    sv: 'Regler för cyklar, vagnar och djur',
    en: 'Rules for bicycles, prams and animals',
  },
  bicycle_on_train: { no: 'Sykkel på toget', sv: 'Cykel på tåget', en: 'Bicycle on the train' },
  additional_info_bicycle: {
    no: 'Det er begrenset plass til sykler, og sykkelen må ha egen billett.',
    sv: 'Det finns begränsat med plats för cyklar, och cykeln behöver en egen biljett.',
    en: 'Space for bicycles is limited, and a bicycle needs its own ticket.',
  },
  additional_info_stroller_paragraph_1: {
    no: 'Barnevogn er gratis å ta med.',
    sv: 'Barnvagnen åker gratis.',
    en: 'Prams and pushchairs travel free.',
  },
  additional_info_stroller_paragraph_2: {
    no: 'Vi viser deg plasser med rom for vognen der toget har det.',
    sv: 'Vi visar platser med utrymme för vagnen där tåget har det.',
    en: 'Where the train has seats with room for it, we’ll show you those.',
  },
  additional_info_wheelchair_paragraph_1: {
    no: 'Rullestol er gratis å ta med. Reiser du i den, trenger du en rullestolplass.',
    sv: 'Rullstolen åker gratis. Reser du i den behöver du en rullstolsplats.',
    en: 'Wheelchairs travel free. If you travel in yours, you need a wheelchair space.',
  },
  additional_info_wheelchair_paragraph_2: {
    no: 'Trenger du hjelp av eller på, må du bestille det før reisen.',
    sv: 'Behöver du hjälp av eller på måste du boka det före resan.',
    en: 'If you need help getting on or off, book it before you travel.',
  },

  ok: buttonWords.ok,
  animal: { no: 'Dyr', sv: 'Djur', en: 'Animals' },
  guide_dog: { no: 'Førerhund', sv: 'Ledarhund', en: 'Guide dog' },

  bicycle_train: {
    no: 'Sykkelen trenger egen billett, og det er begrenset plass. Vi viser deg avgangene som har ledig sykkelplass. En sammenlagt sykkel i veske reiser gratis som håndbagasje.',
    sv: 'Cykeln behöver en egen biljett, och platserna är begränsade. Vi visar avgångarna som har lediga cykelplatser. En hopfälld cykel i väska åker gratis som handbagage.',
    en: 'A bicycle needs its own ticket, and space is limited. We show you the departures that have room. A folded bicycle in a bag travels free as hand luggage.',
  },
  bicycle_bus: {
    no: 'Sykkelen kan bli med når det er plass i bagasjerommet. Du betaler hos sjåføren.',
    sv: 'Cykeln får följa med när det finns plats i bagageutrymmet. Du betalar hos föraren.',
    en: 'You can bring a bicycle when there is room in the luggage hold. You pay the driver.',
  },
  stroller_train: {
    no: 'Barnevogn er gratis. Sett den der det er merket plass, så gangen holdes fri.',
    sv: 'Barnvagnen åker gratis. Ställ den på en markerad plats så att gången hålls fri.',
    en: 'Prams and pushchairs travel free. Leave yours in a marked space so that the aisle stays clear.',
  },
  stroller_bus: {
    no: 'Barnevogn er gratis. På langrutene legges den sammen i bagasjerommet.',
    sv: 'Barnvagnen åker gratis. På långlinjerna fälls den ihop och läggs i bagageutrymmet.',
    en: 'Prams and pushchairs travel free. On long-distance routes they are folded and put in the luggage hold.',
  },
  wheelchair_train: {
    no: 'Rullestolen er gratis. Skal du sitte i den på reisen, må du ha en rullestolplass. Antallet er begrenset, så bestill i god tid.',
    sv: 'Rullstolen åker gratis. Ska du sitta i den under resan behöver du en rullstolsplats. Antalet är begränsat, så boka i god tid.',
    en: 'Wheelchairs travel free. If you stay in yours during the journey, you need a wheelchair space. There are only a few, so book early.',
  },
  wheelchair_bus: {
    no: 'Rullestolen er gratis. Kontakt oss før reisen, så sørger vi for en buss med heis eller rampe.',
    sv: 'Rullstolen åker gratis. Kontakta oss före resan så ordnar vi en buss med lyft eller ramp.',
    en: 'Wheelchairs travel free. Contact us before you travel, and we’ll arrange a bus with a lift or ramp.',
  },
  animal_train: {
    no: 'Små dyr i bur eller veske på fanget reiser gratis. Større dyr trenger billett. Sett deg der dyr er tillatt.',
    sv: 'Små djur i bur eller väska i knät åker gratis. Större djur behöver biljett. Sätt dig där djur är tillåtna.',
    en: 'Small animals in a cage or bag on your lap travel free. Larger ones need a ticket. Please sit where animals are allowed.',
  },
  animal_bus: {
    no: 'Dyr er velkomne når det er plass og ingen om bord er allergiske. Sjåføren avgjør hvor dere kan sitte.',
    sv: 'Djur är välkomna när det finns plats och ingen ombord är allergisk. Föraren avgör var ni kan sitta.',
    en: 'Animals are welcome when there is room and nobody on board has an allergy. The driver decides where you can sit.',
  },
  guide_dog_train_and_bus: {
    no: 'Førerhunder og andre godkjente servicehunder reiser gratis og kan være med deg overalt.',
    sv: 'Ledarhundar och andra godkända assistanshundar åker gratis och får vara med dig överallt.',
    en: 'Guide dogs and other approved assistance dogs travel free and can stay with you everywhere.',
  },

  animal_sweden: { no: 'Husdyr', sv: 'Husdjur', en: 'Pets' },
  bicycle_train_sweden: {
    no: 'Hele sykler kan bare tas med på noen av togene i Sverige. En sammenlagt sykkel i veske reiser gratis som håndbagasje.',
    sv: 'Hela cyklar får bara följa med på vissa av tågen i Sverige. En hopfälld cykel i väska åker gratis som handbagage.',
    en: 'Only some trains in Sweden take whole bicycles. A folded bicycle in a bag travels free as hand luggage.',
  },
  bicycle_bus_sweden: {
    no: 'Spør busselskapet før reisen. Reglene varierer fra rute til rute.',
    sv: 'Fråga bussbolaget före resan. Reglerna skiljer sig mellan linjerna.',
    en: 'Ask the bus company before you travel. The rules differ from route to route.',
  },
  stroller_train_sweden: {
    no: 'Barnevogn er gratis. Legg den sammen når det er fullt om bord.',
    sv: 'Barnvagnen åker gratis. Fäll ihop den när det är fullt ombord.',
    en: 'Prams and pushchairs travel free. Please fold yours when the train is full.',
  },
  stroller_bus_sweden: {
    no: 'Barnevogn er gratis når det er plass i bagasjerommet.',
    sv: 'Barnvagnen åker gratis när det finns plats i bagageutrymmet.',
    en: 'Prams and pushchairs travel free when there is room in the luggage hold.',
  },
  wheelchair_train_sweden: {
    no: 'Rullestolen er gratis. Bestill rullestolplass og eventuell hjelp på stasjonen før reisen.',
    sv: 'Rullstolen åker gratis. Boka rullstolsplats och eventuell ledsagning på stationen före resan.',
    en: 'Wheelchairs travel free. Book a wheelchair space, and any help at the station, before you travel.',
  },
  wheelchair_bus_sweden: {
    no: 'Rullestolen er gratis. Kontakt busselskapet før reisen, så du får en buss som passer.',
    sv: 'Rullstolen åker gratis. Kontakta bussbolaget före resan så att du får en buss som passar.',
    en: 'Wheelchairs travel free. Contact the bus company before you travel to get a suitable bus.',
  },
  animal_train_sweden: {
    no: 'Husdyr reiser på egne plasser der dyr er tillatt. Velg en slik plass når du bestiller.',
    sv: 'Husdjur reser på särskilda platser där djur är tillåtna. Välj en sådan plats när du bokar.',
    en: 'Pets travel in seats set aside for passengers with animals. Choose one of those when you book.',
  },
  animal_bus_sweden: {
    no: 'Små dyr i bur er som regel velkomne. Spør busselskapet om større dyr.',
    sv: 'Små djur i bur är oftast välkomna. Fråga bussbolaget om större djur.',
    en: 'Small animals in a cage are usually welcome. Ask the bus company about larger ones.',
  },
  guide_dog_sweden: {
    no: 'Førerhunder og servicehunder reiser gratis på alle plasser.',
    sv: 'Ledarhundar och assistanshundar åker gratis på alla platser.',
    en: 'Guide dogs and assistance dogs travel free in any seat.',
  },
  read_more_guidelines_info_sweden: {
    no: 'Kjører et annet selskap deler av reisen, gjelder reglene til det selskapet der.',
    sv: 'Kör ett annat bolag en del av resan gäller det bolagets regler där.',
    en: 'If another company runs part of the journey, its own rules apply there.',
  },
});
