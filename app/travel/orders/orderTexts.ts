import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const refusedChangeTexts = createTextWithBundle({
  payment_open: {
    no: 'Betalingen er ikke avklart ennå',
    sv: 'Betalningen är inte klar ännu',
    en: 'The payment isn’t settled yet',
  },
  payment_open_advice: {
    no: 'Du kan ikke endre bestillingen så lenge den kan bli betalt. Avvis betalingen i appen eller banken du betaler med, eller start et nytt kjøp.',
    sv: 'Du kan inte ändra beställningen så länge den kan bli betald. Avvisa betalningen i appen eller banken du betalar med, eller börja ett nytt köp.',
    en: 'You can’t change the order while it may still be paid. Decline the payment in the app or bank you’re paying with, or begin a new purchase.',
  },
  order_open: {
    no: 'Vi vet ikke om bestillingen gikk gjennom',
    sv: 'Vi vet inte om beställningen gick igenom',
    en: 'We don’t know whether the order went through',
  },
  order_open_advice: {
    no: 'Du kan ikke endre den før vi vet det. Den koster ingenting, så prøv å bestille igjen når du har nett, eller start et nytt kjøp.',
    sv: 'Du kan inte ändra den förrän vi vet det. Den kostar ingenting, så försök beställa igen när du har nät, eller börja ett nytt köp.',
    en: 'You can’t change it until we know. It costs nothing, so try to order again when you’re online, or begin a new purchase.',
  },
  ended: { no: 'Bestillingen er utløpt', sv: 'Beställningen har gått ut', en: 'The order has expired' },
  ended_advice: {
    no: 'Start kjøpet på nytt for å få billett.',
    sv: 'Börja om med köpet för att få en biljett.',
    en: 'Start the purchase again to get a ticket.',
  },
});

export const orderTexts = createTextWithBundle({
  get_order_failed_generic_message: {
    no: 'Vi fikk ikke oppdatert bestillingen. Prøv igjen.',
    sv: 'Vi kunde inte uppdatera beställningen. Försök igen.',
    en: 'We could not update the order. Try again.',
  },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  create_order: {
    no: 'Noe gikk galt da vi skulle lage din ordre. Vennligst prøv igjen.',
    sv: 'Något gick fel när vi skulle spara din order. Vänligen försök igen.',
    en: 'Something went wrong when we tried to create your order. Please try again.',
  },
  update_order: {
    no: 'Noe gikk galt da vi skulle oppdatere din ordre. Vennligst prøv igjen.',
    sv: 'Något gick fel när vi skulle uppdatera din order. Vänligen försök igen.',
    en: 'Something went wrong when we tried to update your order. Please try again.',
  },
  payment: {
    no: 'Noe gikk galt under betaling. Vennligst prøv igjen.',
    sv: 'Något gick fel under betalningen. Vänligen försök igen.',
    en: 'Something went wrong during the payment. Please try again.',
  },
});
