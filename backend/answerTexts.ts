/** Swedish and English translations of the backend's Norwegian texts. Each {} stands for a name or a number. */
export const answerTexts: Record<string, { sv: string; en: string }> = {
  // Tickets and who travels with them
  Lavpris: { sv: 'Lågpris', en: 'Low fare' },
  Fleksibel: { sv: 'Flexibel', en: 'Flexible' },
  Flexbillett: { sv: 'Flexbiljett', en: 'Flex ticket' },
  Fullfleks: { sv: 'Fullflex', en: 'Full flex' },
  'Kan endres': { sv: 'Kan ändras', en: 'Can be changed' },
  'Kan ikke endres': { sv: 'Kan inte ändras', en: 'Can’t be changed' },
  'Kan refunderes': { sv: 'Kan återbetalas', en: 'Can be refunded' },
  'Kan ikke refunderes': { sv: 'Kan inte återbetalas', en: 'Can’t be refunded' },
  'Spar {} kr med Lavpris på hele reisen': {
    sv: 'Spara {} kr med Lågpris på hela resan',
    en: 'Save NOK {} with low fares all the way',
  },
  Voksen: { sv: 'Vuxen', en: 'Adult' },
  Barn: { sv: 'Barn', en: 'Child' },
  Honnør: { sv: 'Senior', en: 'Senior' },
  Militær: { sv: 'Militär', en: 'Military' },
  '1 voksen': { sv: '1 vuxen', en: '1 adult' },
  Enkeltbillett: { sv: 'Enkelbiljett', en: 'Single ticket' },
  '30-dagersbillett': { sv: '30-dagarsbiljett', en: '30-day ticket' },
  '24-timersbillett': { sv: '24-timmarsbiljett', en: '24-hour ticket' },
  'Brakar, sone {}': { sv: 'Brakar, zon {}', en: 'Brakar, zone {}' },
  'Sone {}': { sv: 'Zon {}', en: 'Zone {}' },
  'Vovav Sone {}': { sv: 'Vovav zon {}', en: 'Vovav Zone {}' },
  'Billetten gjelder på buss, trikk, T-bane, båt og tog i sonene.': {
    sv: 'Biljetten gäller på buss, spårvagn, tunnelbana, båt och tåg i zonerna.',
    en: 'The ticket is valid on buses, trams, the metro, boats and trains in the zones.',
  },
  'Billett: {}': { sv: 'Biljett: {}', en: 'Ticket: {}' },

  // Places on board
  'Sete {}': { sv: 'Plats {}', en: 'Seat {}' },
  'Setet er tatt': { sv: 'Platsen är upptagen', en: 'The seat is taken' },
  Sitteplass: { sv: 'Sittplats', en: 'Seat' },
  'Vanlig sete': { sv: 'Vanlig sittplats', en: 'Standard seat' },
  Komfort: { sv: 'Komfort', en: 'Comfort' },
  'Bedre plass, stille vogn og gratis kaffe': {
    sv: 'Mer plats, tyst vagn och gratis kaffe',
    en: 'More room, a quiet carriage and free coffee',
  },
  'Inntil {} kg': { sv: 'Högst {} kg', en: 'Up to {} kg' },
  Kafé: { sv: 'Kafé', en: 'Café' },
  'Varm mat, smørbrød og drikke om bord.': {
    sv: 'Varm mat, smörgåsar och dryck ombord.',
    en: 'Hot food, sandwiches and drinks on board.',
  },
  'Gratis wifi': { sv: 'Gratis wifi', en: 'Free wifi' },
  'Koble deg til nettet «Tavo» fra setet ditt.': {
    sv: 'Anslut till nätet ”Tavo” från din plats.',
    en: 'Join the network “Tavo” from your seat.',
  },
  Sykkel: { sv: 'Cykel', en: 'Bicycle' },
  'Sykkelen din kan være med når du kjøper billett til den.': {
    sv: 'Din cykel får följa med när du köper biljett till den.',
    en: 'Your bicycle can come along with a ticket of its own.',
  },
  Stillevogn: { sv: 'Tyst vagn', en: 'Quiet carriage' },
  'En vogn uten telefonsamtaler og musikk.': {
    sv: 'En vagn utan telefonsamtal och musik.',
    en: 'A carriage without phone calls and music.',
  },
  Rullestolplass: { sv: 'Rullstolsplats', en: 'Wheelchair space' },
  'Egen plass med heis og tilpasset toalett.': {
    sv: 'Egen plats med lift och anpassad toalett.',
    en: 'A space of its own, with a lift and an adapted toilet.',
  },

  // Add-ons and night trains
  '{} Ekstra bagasje': { sv: '{} Extra bagage', en: '{} Extra luggage' },
  '{} Sykkelplass': { sv: '{} Cykelplats', en: '{} Bicycle space' },
  'Ekstra bagasje': { sv: 'Extra bagage', en: 'Extra luggage' },
  'Ett kolli til, inntil 30 kg.': { sv: 'Ett kolli till, högst 30 kg.', en: 'One more piece, up to 30 kg.' },
  'Pute og pledd': { sv: 'Kudde och pläd', en: 'Pillow and blanket' },
  'Selges bare på nattog': { sv: 'Säljs bara på nattåg', en: 'Sold on night trains only' },
  'Ski eller brett': { sv: 'Skidor eller bräda', en: 'Skis or board' },
  'Sykkelen henger bak på bussen.': {
    sv: 'Cykeln hänger bak på bussen.',
    en: 'The bicycle hangs on the back of the bus.',
  },
  Sykkelplass: { sv: 'Cykelplats', en: 'Bicycle space' },
  'Tillegget finnes ikke på denne avgangen': {
    sv: 'Tillägget finns inte på den här avgången',
    en: 'The add-on isn’t available on this departure',
  },
  'Utsolgt på denne avgangen': { sv: 'Slutsålt på den här avgången', en: 'Sold out on this departure' },
  'Det er ikke flere igjen av {}': { sv: 'Det finns inga fler kvar av {}', en: 'There is no more left of {}' },
  'Det er ikke så mange kupeer igjen': {
    sv: 'Det finns inte så många kupéer kvar',
    en: 'There aren’t that many compartments left',
  },
  'Egen sovekupé': { sv: 'Egen sovkupé', en: 'Own sleeping compartment' },
  Seng: { sv: 'Säng', en: 'Bed' },
  'Seng i delt kupé': { sv: 'Säng i delad kupé', en: 'Bed in a shared compartment' },
  'To senger, håndkle og vann': { sv: 'Två sängar, handduk och vatten', en: 'Two beds, towels and water' },
  'Tre senger, håndkle og vann': { sv: 'Tre sängar, handduk och vatten', en: 'Three beds, towels and water' },
  'Hvem vil du dele med?': { sv: 'Vem vill du dela med?', en: 'Who do you want to share with?' },
  'Hvor som helst': { sv: 'Var som helst', en: 'Anywhere' },
  'Med kvinner': { sv: 'Med kvinnor', en: 'With women' },
  'Med menn': { sv: 'Med män', en: 'With men' },
  Nederst: { sv: 'Nederst', en: 'Lower bed' },
  Øverst: { sv: 'Överst', en: 'Upper bed' },
  'Inntil 300 kg': { sv: 'Högst 300 kg', en: 'Up to 300 kg' },
  'Inntil 350 kg': { sv: 'Högst 350 kg', en: 'Up to 350 kg' },
  Ansatt: { sv: 'Anställd', en: 'Employee' },
  Student: { sv: 'Student', en: 'Student' },
  Ungdom: { sv: 'Ungdom', en: 'Youth' },
  'Alle fra og med 20 år.': { sv: 'Alla från och med 20 år.', en: 'Everybody from the age of 20.' },
  'Alle til og med 19 år.': { sv: 'Alla till och med 19 år.', en: 'Everybody up to the age of 19.' },
  'Studenter med gyldig studentbevis.': {
    sv: 'Studenter med giltigt studentbevis.',
    en: 'Students with a valid student card.',
  },
  'Flexbillett {} reiser': { sv: 'Flexbiljett {} resor', en: 'Flex ticket, {} trips' },
  '{} reiser': { sv: '{} resor', en: '{} trips' },
  'Bruk flexbilletten': { sv: 'Använd flexbiljetten', en: 'Use flex ticket' },
  'Flexbilletten gjelder ikke her': { sv: 'Flexbiljetten gäller inte här', en: 'Your flex ticket isn’t valid here' },

  // Where vehicles stop and how they run
  Norge: { sv: 'Norge', en: 'Norway' },
  Sverige: { sv: 'Sverige', en: 'Sweden' },
  'Spor {}': { sv: 'Spår {}', en: 'Track {}' },
  Bussholdeplass: { sv: 'Busshållplats', en: 'Bus stop' },
  'fra bussholdeplassen ved stasjonen': {
    sv: 'från busshållplatsen vid stationen',
    en: 'from the bus stop at the station',
  },
  'T-bane': { sv: 'T-bana', en: 'Metro' },
  Trikkeholdeplass: { sv: 'Spårvagnshållplats', en: 'Tram stop' },
  Kai: { sv: 'Kaj', en: 'Quay' },
  'Toget har ikke startet ennå': { sv: 'Tåget har inte avgått än', en: 'The train hasn’t left yet' },
  'Toget er framme': { sv: 'Tåget är framme', en: 'The train has arrived' },
  'Kjørte fra {}, i rute': { sv: 'Avgick från {}, i tid', en: 'Left {}, on time' },
  'Kjørte fra {}, {} min forsinket': { sv: 'Avgick från {}, {} min sen', en: 'Left {}, {} min late' },
  Innstilt: { sv: 'Inställd', en: 'Cancelled' },
  '{} er innstilt på grunn av mangel på personell.': {
    sv: '{} är inställd på grund av personalbrist.',
    en: '{} is cancelled for lack of staff.',
  },
  'Ta neste avgang. Billetten din gjelder også der.': {
    sv: 'Ta nästa avgång. Din biljett gäller även där.',
    en: 'Take the next departure. Your ticket is valid there, too.',
  },
  'Buss for tog': { sv: 'Buss för tåg', en: 'Replacement bus' },
  'Det går buss for tog på grunn av arbeid på sporet.': {
    sv: 'Buss ersätter tåget på grund av spårarbete.',
    en: 'A bus runs in place of the train because of work on the track.',
  },
  Forsinket: { sv: 'Försenad', en: 'Delayed' },
  'Toget er {} min forsinket.': { sv: 'Tåget är {} min försenat.', en: 'The train is {} min late.' },
  'Ventet på kryssende tog.': { sv: 'Väntade på mötande tåg.', en: 'Waited for an oncoming train.' },
  'Bare {} min på å bytte': { sv: 'Bara {} min på dig att byta', en: 'Only {} min to change' },
  'Blir du forsinket, kan du ta neste avgang med samme billett. Vil du ha bedre tid, **velg en annen avgang**.': {
    sv: 'Blir du försenad kan du ta nästa avgång med samma biljett. Vill du ha mer tid, **välj en annan avgång**.',
    en: 'If you are late, take the next departure with the same ticket. For more time, **choose another departure**.',
  },
  'Du har {} min på å bytte': { sv: 'Du har {} min på dig att byta', en: 'You have {} min to change' },
  'Se på tavlene på stasjonen hvilket spor du skal til. Sporet kan bli endret.': {
    sv: 'Se på skyltarna på stationen vilket spår du ska till. Spåret kan ändras.',
    en: 'The boards at the station show your track. It may change.',
  },

  // Notices
  'Mange skal ut og reise i jula': { sv: 'Många reser i jul', en: 'Many travel at Christmas' },
  'Kjøp billett i god tid, så er du sikret plass. Flere tog og busser er fulle rundt julaften og nyttår.': {
    sv: 'Köp biljett i god tid så får du säkert plats. Flera tåg och bussar är fulla kring julafton och nyår.',
    en: 'Buy your ticket early to be sure of a seat. Several trains and buses are full around Christmas and New Year.',
  },
  'Sommer på sporet': { sv: 'Sommar på spåret', en: 'Summer on the tracks' },
  'Om sommeren blir det arbeidet mye på jernbanen. Søk opp reisen din på nytt dagen før du skal reise.': {
    sv: 'På sommaren pågår många arbeten på järnvägen. Sök din resa igen dagen innan du ska åka.',
    en: 'There is much work on the railway in summer. Search for your journey again the day before you leave.',
  },
  'Klokka stilles i natt': { sv: 'Klockan ställs om i natt', en: 'The clocks change tonight' },
  'Tidene i søket er riktige, men se etter at klokka di også er stilt før du går hjemmefra.': {
    sv: 'Tiderna i sökningen stämmer, men kontrollera att din klocka också är omställd innan du går hemifrån.',
    en: 'The times of the search are right. See that your own clock is, too, before you leave home.',
  },
  'Forsinkelser og innstillinger på {}': {
    sv: 'Förseningar och inställda avgångar på {}',
    en: 'Delays and cancellations on {}',
  },
  'Avganger på {} er forsinket eller innstilt. Følg med på reisen din her i appen.': {
    sv: 'Avgångar på {} är försenade eller inställda. Följ din resa här i appen.',
    en: 'Departures on {} are delayed or cancelled. Follow your journey here in the app.',
  },
  'Færre tog i påsken': { sv: 'Färre tåg i påsk', en: 'Fewer trains at Easter' },
  'Det er arbeid på sporet flere steder i landet i påsken. Søk opp reisen din i god tid.': {
    sv: 'Det är spårarbeten på flera håll i landet i påsk. Sök din resa i god tid.',
    en: 'There is work on the tracks in several places at Easter. Search for your journey in good time.',
  },
  'Færre tog på grunn av snø': { sv: 'Färre tåg på grund av snö', en: 'Fewer trains because of snow' },
  'Det kan bli forsinkelser og innstilte tog **nord for Sundsvall** til og med i morgen.': {
    sv: 'Det kan bli förseningar och inställda tåg **norr om Sundsvall** till och med i morgon.',
    en: 'Trains **north of Sundsvall** may be late or cancelled until tomorrow.',
  },
  'Buss for tog på Østfoldbanen': { sv: 'Buss ersätter tåg på Østfoldbanen', en: 'Buses for trains on Østfoldbanen' },
  'Det går buss for tog mellom **Ski** og **Moss** på grunn av arbeid på sporet. Beregn 20 minutter ekstra. [Se hvor bussene stopper]({})':
    {
      sv: 'Buss ersätter tåg mellan **Ski** och **Moss** på grund av spårarbete. Räkna med 20 minuter extra. [Se var bussarna stannar]({})',
      en: 'Buses run for trains between **Ski** and **Moss** because of work on the track. Allow 20 minutes more. [See where the buses stop]({})',
    },
  'Billetten din gjelder også på bussen': {
    sv: 'Din biljett gäller även på bussen',
    en: 'Your ticket is valid on the bus, too',
  },
  'Togbilletten gjelder på alle busser som kjører for tog.': {
    sv: 'Tågbiljetten gäller på alla ersättningsbussar.',
    en: 'Train tickets are valid on all replacement buses.',
  },

  // What can't be bought or done
  'Avgangen er innstilt': { sv: 'Avgången är inställd', en: 'The departure is cancelled' },
  'Velg en annen avgang.': { sv: 'Välj en annan avgång.', en: 'Choose another departure.' },
  'Selges ikke her': { sv: 'Säljs inte här', en: 'Not sold here' },
  'Kjøp billetten hos {}.': { sv: 'Köp biljetten hos {}.', en: 'Buy the ticket from {}.' },
  'Avgangen har gått. Gå tilbake og velg en ny.': {
    sv: 'Avgången har gått. Gå tillbaka och välj en ny.',
    en: 'The departure has left. Go back and choose another one.',
  },
  'Avgangen er utsolgt': { sv: 'Avgången är slutsåld', en: 'The departure is sold out' },
  'Logg inn først': { sv: 'Logga in först', en: 'Log in first' },
  'Prisen finnes ikke lenger. Søk på nytt.': {
    sv: 'Priset finns inte längre. Sök igen.',
    en: 'This price is gone. Search again.',
  },
  'Tilleggene finnes ikke på denne avgangen': {
    sv: 'Tilläggen finns inte på den här avgången',
    en: 'These extras aren’t available on this departure',
  },
  'Bestillingen er betalt': { sv: 'Beställningen är betald', en: 'The order is paid' },
  'Bestillingen må betales': { sv: 'Beställningen måste betalas', en: 'The order must be paid' },
  'Bestillingen finnes ikke': { sv: 'Beställningen finns inte', en: 'There is no such order' },
  'Bestillingen er utløpt. Start på nytt.': {
    sv: 'Beställningen har gått ut. Börja om.',
    en: 'The order has expired. Start again.',
  },
  'Betalingen finnes ikke': { sv: 'Betalningen finns inte', en: 'There is no such payment' },
  'Vi finner ikke bestillingen': { sv: 'Vi hittar inte beställningen', en: 'We can’t find the order' },
  'Vi finner ikke billetten': { sv: 'Vi hittar inte biljetten', en: 'We can’t find the ticket' },
  'Vi finner ikke reisen': { sv: 'Vi hittar inte resan', en: 'We can’t find the trip' },
  'Vi finner ingen billett med denne koden': {
    sv: 'Vi hittar ingen biljett med den här koden',
    en: 'We find no ticket with this code',
  },
  'En annen reisende har allerede hentet billetten': {
    sv: 'En annan resenär har redan hämtat biljetten',
    en: 'Another traveller has fetched the ticket already',
  },
  'Billetten kan ikke lenger hentes': {
    sv: 'Biljetten kan inte längre hämtas',
    en: 'The ticket can no longer be fetched',
  },
  'Billetten kan ikke avbestilles': { sv: 'Biljetten kan inte avbokas', en: 'The ticket can’t be cancelled' },
  'Billetten gjelder ikke lenger': { sv: 'Biljetten gäller inte längre', en: 'The ticket is no longer valid' },
  'Billetten kan ikke lenger flyttes': {
    sv: 'Biljetten kan inte längre flyttas',
    en: 'The ticket can no longer be moved',
  },
  'Når du flytter billetten hit, kan du ikke lenger vise den på den andre telefonen.': {
    sv: 'När du flyttar biljetten hit kan du inte längre visa den på den andra telefonen.',
    en: 'Once you move the ticket here, the other phone can no longer show it.',
  },
  'Du kan bytte til en annen avgang frem til toget går.': {
    sv: 'Du kan byta till en annan avgång fram till att tåget går.',
    en: 'You can change to another departure until the train leaves.',
  },
  'Reisen kan ikke avbestilles': { sv: 'Resan kan inte avbokas', en: 'The trip can’t be cancelled' },
  'Du kan avbestille frem til avgang. Pengene kommer tilbake på samme måte som du betalte.': {
    sv: 'Du kan avboka fram till avgång. Pengarna kommer tillbaka på samma sätt som du betalade.',
    en: 'You can cancel until departure. The money comes back the way you paid.',
  },
  'Du kan avbestille frem til billetten begynner å gjelde. Pengene kommer tilbake på samme måte som du betalte.': {
    sv: 'Du kan avboka fram till att biljetten börjar gälla. Pengarna kommer tillbaka på samma sätt som du betalade.',
    en: 'You can cancel until the ticket becomes valid. The money comes back the way you paid.',
  },
  'Pengene er på vei. Det kan ta noen dager før du ser dem på kontoen.': {
    sv: 'Pengarna är på väg. Det kan ta några dagar innan du ser dem på kontot.',
    en: 'The money is on its way. It may take some days to reach your account.',
  },
  'Herfra går det verken tog eller buss. Velg en stasjon eller en holdeplass.': {
    sv: 'Härifrån går varken tåg eller buss. Välj en station eller en hållplats.',
    en: 'No train or bus leaves from here. Choose a station or a stop.',
  },

  // Payment
  Betalingskort: { sv: 'Betalkort', en: 'Payment card' },
  Kortbetaling: { sv: 'Kortbetalning', en: 'Card payment' },
  Kort: { sv: 'Kort', en: 'Card' },
  'Nytt kort': { sv: 'Nytt kort', en: 'New card' },
  'Banken din': { sv: 'Din bank', en: 'Your bank' },
  Gavekort: { sv: 'Presentkort', en: 'Gift card' },
  'Gavekortet kan ikke brukes': { sv: 'Presentkortet kan inte användas', en: 'The gift card can’t be used' },
  'Vi finner ikke gavekortet. Sjekk koden.': {
    sv: 'Vi hittar inte presentkortet. Kontrollera koden.',
    en: 'We can’t find the gift card. Check the code.',
  },
  'Kortet ble ikke godkjent': { sv: 'Kortet godkändes inte', en: 'The card wasn’t approved' },
  'Kortet finnes ikke': { sv: 'Kortet finns inte', en: 'There is no such card' },
  'Her prøves betalingen. Ingen penger flyttes.': {
    sv: 'Här provas betalningen. Inga pengar flyttas.',
    en: 'This tries out the payment. No money is moved.',
  },
  Godkjenn: { sv: 'Godkänn', en: 'Approve' },
  Avbryt: { sv: 'Avbryt', en: 'Cancel' },
  'Godkjenn uten å si fra': { sv: 'Godkänn utan att säga till', en: 'Approve without telling' },
  'Betalingen gikk ikke gjennom.': { sv: 'Betalningen gick inte igenom.', en: 'The payment didn’t go through.' },
  Betalt: { sv: 'Betalt', en: 'Paid' },
  Avbrutt: { sv: 'Avbrutet', en: 'Cancelled' },

  // Consents
  'Ja takk, jeg vil ha tilbud og nyheter fra selskapene i Tavogruppen på e-post, SMS og i appen.': {
    sv: 'Ja tack, jag vill ha erbjudanden och nyheter från bolagen i Tavogruppen via e-post, SMS och i appen.',
    en: 'Yes please, I want offers and news from the companies of the Tavo Group by email, SMS and in the app.',
  },
  'Tavogruppen består av Tavo Tog, Tavo Buss og Tavo Sverige. Du kan når som helst ombestemme deg, her i appen eller med lenken i hver e-post.':
    {
      sv: 'Tavogruppen består av Tavo Tog, Tavo Buss och Tavo Sverige. Du kan när som helst ändra dig, här i appen eller med länken i varje e-post.',
      en: 'The Tavo Group consists of Tavo Tog, Tavo Buss and Tavo Sverige. You can change your mind at any time, here in the app or with the link in each email.',
    },
  'Tavogruppen består av': { sv: 'Tavogruppen består av', en: 'The Tavo Group consists of' },
  'Tavo Tog, Tavo Buss og Tavo Sverige': {
    sv: 'Tavo Tog, Tavo Buss och Tavo Sverige',
    en: 'Tavo Tog, Tavo Buss and Tavo Sverige',
  },
  'Les mer i personvernerklæringen.': {
    sv: 'Läs mer i integritetspolicyn.',
    en: 'Read more in the privacy policy.',
  },
  'Informasjonen kan tilpasses deg.': {
    sv: 'Informationen kan anpassas till dig.',
    en: 'The information can be adapted to you.',
  },
  'Du kan når som helst ombestemme deg.': {
    sv: 'Du kan när som helst ändra dig.',
    en: 'You can change your mind at any time.',
  },
  '[RE10] fra Oslo S er 9 minutter forsinket.': {
    sv: '[RE10] från Oslo S är 9 minuter försenad.',
    en: '[RE10] from Oslo S is 9 minutes late.',
  },
  'R12 har færre vogner enn vanlig i dag.': {
    sv: 'R12 har färre vagnar än vanligt idag.',
    en: 'R12 has fewer carriages than usual today.',
  },
  'F6 til Trondheim går fra spor 12.': {
    sv: 'F6 till Trondheim går från spår 12.',
    en: 'F6 to Trondheim leaves from platform 12.',
  },
  'Jeg vil svare på spørreundersøkelser.': { sv: 'Jag vill svara på enkäter.', en: 'I want to answer surveys.' },
  'Svarene brukes til å gjøre reisene bedre.': {
    sv: 'Svaren används för att göra resorna bättre.',
    en: 'The answers help to make journeys better.',
  },

  // Claims
  'Saken finnes allerede': { sv: 'Ärendet finns redan', en: 'There is such a case already' },
  // Local operators and their tickets
  'kollektivtrafikk i Oslo og Akershus': {
    sv: 'kollektivtrafik i Oslo och Akershus',
    en: 'public transport in Oslo and Akershus',
  },
  'kollektivtrafikk i Vestland': { sv: 'kollektivtrafik i Vestland', en: 'public transport in Vestland' },
  'kollektivtrafikk i Rogaland': { sv: 'kollektivtrafik i Rogaland', en: 'public transport in Rogaland' },
  'kollektivtrafikk i Buskerud': { sv: 'kollektivtrafik i Buskerud', en: 'public transport in Buskerud' },
  'Buss, trikk, T-bane, båt og tog i Oslo og Akershus.': {
    sv: 'Buss, spårvagn, tunnelbana, båt och tåg i Oslo och Akershus.',
    en: 'Buses, trams, metro, boats and trains in Oslo and Akershus.',
  },
  'Buss, bybane og båt i Bergen og resten av Vestland.': {
    sv: 'Buss, spårväg och båt i Bergen och resten av Vestland.',
    en: 'Buses, light rail and boats in Bergen and the rest of Vestland.',
  },
  'Buss, båt og tog på Nord-Jæren og i resten av Rogaland.': {
    sv: 'Buss, båt och tåg på Nord-Jæren och i resten av Rogaland.',
    en: 'Buses, boats and trains on Nord-Jæren and in the rest of Rogaland.',
  },
  'Buss i Drammen, Kongsberg og resten av Buskerud.': {
    sv: 'Buss i Drammen, Kongsberg och resten av Buskerud.',
    en: 'Buses in Drammen, Kongsberg and the rest of Buskerud.',
  },
  'Du kan bytte så mange ganger du vil så lenge billetten er gyldig.': {
    sv: 'Du kan byta så många gånger du vill så länge biljetten gäller.',
    en: 'You can change as often as you like while the ticket is valid.',
  },
  'Fra 18 år': { sv: 'Från 18 år', en: 'From 18 years' },
  'Alle fra og med 18 år.': { sv: 'Alla från och med 18 år.', en: 'Everyone from the age of 18.' },
  '6–17 år': { sv: '6–17 år', en: '6–17 years' },
  'Barn fra og med 6 til og med 17 år. Barn under 6 år reiser gratis.': {
    sv: 'Barn från och med 6 till och med 17 år. Barn under 6 år reser gratis.',
    en: 'Children from 6 to 17 years. Children under 6 travel free.',
  },
  'Fra 67 år': { sv: 'Från 67 år', en: 'From 67 years' },
  'Alle fra og med 67 år, og deg som har honnørkort.': {
    sv: 'Alla från och med 67 år, och du som har honnörkort.',
    en: 'Everyone from the age of 67, and holders of a concession card.',
  },
  Legitimasjon: { sv: 'Legitimation', en: 'Proof of age' },
  'Ta med legitimasjon når du reiser med rabatt.': {
    sv: 'Ta med legitimation när du reser med rabatt.',
    en: 'Bring proof of your age when you travel at a discount.',
  },
  'Reiser du gjennom {}?': { sv: 'Reser du genom {}?', en: 'Are you travelling through {}?' },
  'Billetten selges ikke til alle disse reisende': {
    sv: 'Biljetten säljs inte till alla dessa resenärer',
    en: 'The ticket isn’t sold to all these travellers',
  },
  'Selskapet selger ingen billetter her': {
    sv: 'Bolaget säljer inga biljetter här',
    en: 'The company sells no tickets here',
  },
  // Feedback
  'Hva synes du om appen?': { sv: 'Vad tycker du om appen?', en: 'What do you think of the app?' },
  'Hva gikk galt?': { sv: 'Vad gick fel?', en: 'What went wrong?' },
  'Hva kan bli bedre?': { sv: 'Vad kan bli bättre?', en: 'What could be better?' },
  'Hva liker du best?': { sv: 'Vad gillar du mest?', en: 'What do you like best?' },
  'Fortell oss': { sv: 'Berätta för oss', en: 'Tell us' },
  Reisesøket: { sv: 'Resesökningen', en: 'The journey search' },
  Kjøpet: { sv: 'Köpet', en: 'The purchase' },
  Billetten: { sv: 'Biljetten', en: 'The ticket' },
  'Noe annet': { sv: 'Något annat', en: 'Something else' },
  // Taxis
  Sen: { sv: 'Sen', en: 'Late' },
  'Kjørte en omvei': { sv: 'Körde en omväg', en: 'Took a detour' },
  'Skitten bil': { sv: 'Smutsig bil', en: 'Dirty car' },
  'Uhyggelig kjøring': { sv: 'Otrygg körning', en: 'Unsafe driving' },
  Annet: { sv: 'Annat', en: 'Other' },
  'Tilbudet gjelder ikke deg': { sv: 'Erbjudandet gäller inte dig', en: 'The offer isn’t for you' },
  'Prisen er for gammel': { sv: 'Priset är för gammalt', en: 'The price is too old' },
  'Turen finnes ikke': { sv: 'Resan finns inte', en: 'There is no such ride' },

  // Season tickets
  '{}-dagersbillett': { sv: '{}-dagarsbiljett', en: '{}-day ticket' },
  'Under 30 år': { sv: 'Under 30 år', en: 'Under 30 years' },
  'Studenter under 30 år med gyldig studentbevis.': {
    sv: 'Studenter under 30 år med giltigt studentkort.',
    en: 'Students under 30 with a valid student card.',
  },
  'Ansatt i Tavo': { sv: 'Anställd i Tavo', en: 'Employed by Tavo' },
  'For ansatte i Tavo.': { sv: 'För anställda i Tavo.', en: 'For employees of Tavo.' },
  'Fast sete på toget': { sv: 'Fast plats på tåget', en: 'A fixed seat on the train' },
  'Gjelder bare på toget': { sv: 'Gäller bara på tåget', en: 'Valid on the train only' },
  'Reiser du videre med buss, trikk eller T-bane, trenger du en egen billett for det.': {
    sv: 'Reser du vidare med buss, spårvagn eller tunnelbana behöver du en egen biljett för det.',
    en: 'If you travel on by bus, tram or metro, you need a ticket of its own for that.',
  },
  'Gjelder i {}': { sv: 'Gäller i {}', en: 'Valid in {}' },
  'Du kan reise så mye du vil i disse sonene så lenge billetten er gyldig.': {
    sv: 'Du kan resa så mycket du vill i de här zonerna så länge biljetten gäller.',
    en: 'You can travel as much as you like in these zones while the ticket is valid.',
  },
  'Holdeplassen finnes ikke': { sv: 'Hållplatsen finns inte', en: 'There is no such stop' },
  'Bestillingen har ingen periodebillett': {
    sv: 'Beställningen har ingen periodbiljett',
    en: 'The order has no season ticket',
  },

  // Discount periods
  'Perioden finnes ikke': { sv: 'Perioden finns inte', en: 'There is no such period' },
  'Perioden kan ikke flyttes flere ganger': {
    sv: 'Perioden kan inte flyttas fler gånger',
    en: 'The period can’t be moved again',
  },

  // Seats with a season ticket
  'Stasjonen finnes ikke': { sv: 'Stationen finns inte', en: 'There is no such station' },
  'Vi finner ikke avgangen': { sv: 'Vi hittar inte avgången', en: 'We can’t find the departure' },
  'Du kan ikke reservere flere seter på denne reisen': {
    sv: 'Du kan inte boka fler platser på den här resan',
    en: 'You can’t reserve more seats on this journey',
  },
  'Reservasjonen finnes ikke': { sv: 'Bokningen finns inte', en: 'There is no such reservation' },
  'Toget har gått, så setet kan ikke avbestilles': {
    sv: 'Tåget har gått, så platsen kan inte avbokas',
    en: 'The train has left, so the seat can’t be cancelled',
  },
  'To seter om dagen': { sv: 'Två platser om dagen', en: 'Two seats a day' },
  'Med periodebilletten kan du reservere ett sete i hver retning hver dag, opptil en uke frem i tid.': {
    sv: 'Med periodbiljetten kan du boka en plats i varje riktning varje dag, upp till en vecka i förväg.',
    en: 'With the season ticket you can reserve one seat in each direction every day, up to a week ahead.',
  },
  'Avbestill i tide': { sv: 'Avboka i tid', en: 'Cancel in time' },
  'Du kan avbestille frem til toget går. Da kan andre bruke setet.': {
    sv: 'Du kan avboka fram till att tåget går. Då kan andra använda platsen.',
    en: 'You can cancel until the train leaves. Then others can use the seat.',
  },
  'Reserver sete på toget med periodebilletten din.': {
    sv: 'Boka plats på tåget med din periodbiljett.',
    en: 'Reserve a seat on the train with your season ticket.',
  },
  'Plass på bussen': { sv: 'Plats på bussen', en: 'A spot on the bus' },
  'Med periodebilletten reserverer du plass på hver buss som du reiser med. Det koster ingenting.': {
    sv: 'Med periodbiljetten bokar du plats på varje buss som du reser med. Det kostar ingenting.',
    en: 'With the season ticket you reserve a spot on each bus that you travel by. It costs nothing.',
  },

  // Spots with a bus season ticket
  Plassreservasjon: { sv: 'Platsbokning', en: 'Spot reservation' },
  '30-dagersbillett buss': { sv: '30-dagarsbiljett buss', en: '30-day bus ticket' },
  'Du har allerede reservert plass i denne retningen denne dagen': {
    sv: 'Du har redan bokat en plats i den här riktningen den här dagen',
    en: 'You have already reserved a spot in this direction on this day',
  },
  // Newspapers and audio
  'Dagens avis': { sv: 'Dagens tidning', en: 'Today’s newspaper' },
  Reisemagasin: { sv: 'Resemagasin', en: 'Travel magazine' },
  Lydbok: { sv: 'Ljudbok', en: 'Audiobook' },
  Podkast: { sv: 'Podd', en: 'Podcast' },
};
