/** An order takes all wishes for a place at once, so a new wish only replaces the one of its own type. */
export const replaceWish = <Wish extends { optionType: string }>(wishes: Wish[], wish: Wish): Wish[] => [
  ...wishes.filter(({ optionType }) => optionType !== wish.optionType),
  wish,
];
