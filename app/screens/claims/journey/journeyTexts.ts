import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { claimRules } from '../claimRules';

const { mostPhotos, megabytesOfPhoto } = claimRules;
const select_option = { no: 'Velg et alternativ', sv: 'Välj ett alternativ', en: 'Choose an option' };

export const didYouArriveTexts = createTextWithBundle({
  page_title: {
    no: 'Kom du fram til stasjonen du skulle til?',
    sv: 'Kom du fram till stationen du skulle till?',
    en: 'Did you arrive at the intended station?',
  },
  explanation: {
    no: 'Velg ja hvis du kom fram til stasjonen, enten med et senere tog eller på en annen måte, som med taxi.',
    sv: 'Välj ja om du kom fram till stationen, antingen med ett senare tåg eller på annat sätt, till exempel med taxi.',
    en: 'Choose yes if you arrived at the station either by a later train or by another means of transport, such as a taxi.',
  },
  yes_arrived: {
    no: 'Ja, jeg kom fram til stasjonen',
    sv: 'Ja, jag kom fram till stationen',
    en: 'Yes, I arrived at the station',
  },
  no_didnt_travel: { no: 'Nei, jeg reiste ikke', sv: 'Nej, jag reste inte', en: 'No, I did not travel' },
  no_cancelled: {
    no: 'Nei, jeg avbrøt reisen underveis',
    sv: 'Nej, jag avbröt resan på vägen',
    en: 'No, I interrupted my journey while underway',
  },
  proceed: buttonWords.continue,
  select_option,
});

export const didYouHaveExpensesTexts = createTextWithBundle({
  page_title: {
    no: 'Hadde du ekstra utgifter?',
    sv: 'Hade du extra utgifter?',
    en: 'Did you have any additional expenses?',
  },
  explanation: {
    no: 'Ekstra utgifter kan for eksempel være taxi, annen transport eller overnatting som du trengte for å fullføre reisen.',
    sv: 'Extra utgifter kan till exempel vara taxi, annan transport eller övernattning som du behövde för att slutföra resan.',
    en: 'Examples of additional expenses include a taxi, other means of transport or accommodation required to complete your journey.',
  },
  yes: { no: 'Ja, jeg hadde ekstra utgifter', sv: 'Ja, jag hade extra utgifter', en: 'Yes, I had additional expenses' },
  no: {
    no: 'Nei, jeg hadde ingen ekstra utgifter',
    sv: 'Nej, jag hade inga extra utgifter',
    en: 'No, I had no additional expenses',
  },
  proceed: buttonWords.continue,
  select_option,
});

export const uploadExpensesTexts = createTextWithBundle({
  page_title_mandatory: { no: 'Last opp dokumentasjon', sv: 'Ladda upp underlag', en: 'Upload documentation' },
  page_title_non_mandatory: { no: 'Har du vedlegg?', sv: 'Har du bilagor?', en: 'Do you have attachments?' },
  explanation_mandatory: {
    no: 'Her kan du laste opp dokumentasjon på de ekstra utgiftene du hadde på reisen, for eksempel bilde av en taxikvittering.',
    sv: 'Här kan du ladda upp underlag för de extra utgifter du hade på resan, till exempel en bild av ett taxikvitto.',
    en: 'You can upload documentation of your additional expenses related to your travel here, e.g. photo of a taxi receipt.',
  },
  explanation_non_mandatory: {
    no: 'Hvis du har vedlegg, kan du laste dem opp her.',
    sv: 'Om du har bilagor kan du ladda upp dem här.',
    en: 'If you have any attachments, you can upload them here.',
  },
  explanation_part2: {
    no: `Du kan laste opp inntil ${mostPhotos} bildefiler. Hver fil kan være på inntil ${megabytesOfPhoto} MB.`,
    sv: `Du kan ladda upp högst ${mostPhotos} bildfiler. Varje fil får vara högst ${megabytesOfPhoto} MB.`,
    en: `You can upload up to ${mostPhotos} photo files. Max file size is ${megabytesOfPhoto} MB.`,
  },
  add_image: { no: 'Legg til fil', sv: 'Lägg till fil', en: 'Add file' },
  add_another_image: { no: 'Legg til ny fil', sv: 'Lägg till ny fil', en: 'Add new file' },
  delete_image: { no: 'Slett fil', sv: 'Ta bort fil', en: 'Delete file' },
  you_added: { no: 'Du har lastet opp', sv: 'Du har laddat upp', en: 'You have uploaded' },
  file: { no: 'fil', sv: 'fil', en: 'file' },
  files: { no: 'filer', sv: 'filer', en: 'files' },
  at_least_one: { no: 'Last opp minst ett bilde', sv: 'Ladda upp minst en bild', en: 'Upload at least one image' },
  something_wrong: {
    no: 'Noe gikk galt da bildet skulle lastes opp',
    sv: 'Något gick fel när bilden skulle laddas upp',
    en: 'Something went wrong during the image upload',
  },
  proceed: buttonWords.continue,
});

export const describeTexts = createTextWithBundle({
  page_title: {
    no: 'Beskriv kort årsaken til de ekstra utgiftene',
    sv: 'Beskriv kort orsaken till de extra utgifterna',
    en: 'Please briefly describe the cause of the additional expenses',
  },
  explanation: {
    no: 'Ikke del sensitive opplysninger her, som opplysninger om helse. Vi spør om dem senere hvis vi trenger dem.',
    sv: 'Dela inga känsliga uppgifter här, till exempel om hälsa. Vi frågar om dem senare om det behövs.',
    en: 'Please do not share any sensitive information here, such as medical details. We will ask for this later if necessary.',
  },
  write_here: { no: 'Skriv her', sv: 'Skriv här', en: 'Write here' },
  fill_out: { no: 'Fyll ut feltet over', sv: 'Fyll i fältet ovan', en: 'Fill out the field above' },
  proceed: buttonWords.continue,
});
