/** Words about refunds that ticket screens also use. */
export const refundWords = {
  refund_conditions: { no: 'Vilkår for refusjon', sv: 'Villkor för återbetalning', en: 'Refund conditions' },
  apply_for_refund: { no: 'Søk om prisavslag', sv: 'Ansök om prisreduktion', en: 'Apply for a refund' },
};
