/** A way between two places, as every screen writes it. A long one may break beside the dash. */
export const getFromAndToText = ({ from, to }: { from: string; to: string }) => `${from}\u200B–\u200B${to}`;
