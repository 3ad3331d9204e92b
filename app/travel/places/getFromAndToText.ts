/** The route as every screen writes it. The invisible spaces let a long one break at the dash. */
export const getFromAndToText = ({ from, to }: { from: string; to: string }) => `${from}\u200B–\u200B${to}`;
