import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const deleteProfileTexts = createTextWithBundle({
  consequence_of_deletion: {
    no: 'Dette skjer når du sletter profilen',
    sv: 'Det här händer när du raderar profilen',
    en: 'What happens when you delete your profile',
  },
  deleting_your_profile: {
    no: 'Vi sletter opplysningene dine og alt du har lagret, som favoritter, steder og medreisende.',
    sv: 'Vi raderar dina uppgifter och allt som du har sparat, till exempel favoriter, platser och medresenärer.',
    en: 'We delete your details and everything you’ve saved, such as favourites, places and fellow travellers.',
  },
  what_happens_after_deletion: { no: 'Dette skjer etterpå', sv: 'Det här händer sedan', en: 'What happens next' },
  automatic_logout: {
    no: 'Du blir logget ut av appen med en gang.',
    sv: 'Du loggas ut ur appen direkt.',
    en: 'You’re logged out of the app straight away.',
  },
  before_deletion: {
    no: 'Før du bestemmer deg',
    sv: 'Innan du bestämmer dig',
    en: 'Before you decide',
  },
  we_will_briefly_summarize: {
    no: 'Her er det viktigste, kort oppsummert. Kryss av for hvert punkt for å gå videre.',
    sv: 'Här är det viktigaste i korthet. Kryssa i varje punkt för att gå vidare.',
    en: 'Here’s a short summary of what matters most. Tick each point to continue.',
  },
  i_will_no_longer_be_able_to_log_in: {
    no: 'Jeg kan ikke lenger logge inn med denne profilen.',
    sv: 'Jag kan inte längre logga in med den här profilen.',
    en: 'I’ll no longer be able to log in with this profile.',
  },
  some_of_my_data_may_not_be_deleted_immediately: {
    no: 'Noen av opplysningene mine blir kanskje ikke slettet med en gang.',
    sv: 'En del av mina uppgifter kanske inte raderas direkt.',
    en: 'Some of my data may not be deleted immediately.',
  },
  i_understand_that_my_decision_is_final: {
    no: 'Jeg forstår at valget er endelig og ikke kan angres.',
    sv: 'Jag förstår att beslutet är slutgiltigt och inte går att ångra.',
    en: 'I understand that my decision is final and can’t be undone.',
  },
  if_i_delete_my_account: {
    no: 'Hvis jeg sletter profilen, mister jeg tilgangen til billettene og kvitteringene mine i appen.',
    sv: 'Om jag raderar profilen förlorar jag åtkomsten till mina biljetter och kvitton i appen.',
    en: 'If I delete my profile, I’ll lose access to my tickets and receipts in the app.',
  },
  signed_out: {
    no: 'Du er logget ut. Logg inn for å slette profilen din.',
    sv: 'Du är utloggad. Logga in för att radera din profil.',
    en: 'You’re logged out. Log in to delete your profile.',
  },
  delete_my_profile: { no: 'Slett profilen min', sv: 'Radera min profil', en: 'Delete my profile' },
  something_wrong: {
    no: 'Vi fikk ikke slettet profilen din. Prøv igjen.',
    sv: 'Vi kunde inte radera din profil. Försök igen.',
    en: 'We couldn’t delete your profile. Please try again.',
  },
});
