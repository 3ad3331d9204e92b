/** An order holds all wishes about a place: a new one takes the place of the one of its kind only. */
export const replaceWish = <Wish extends { optionType: string }>(wishes: Wish[], wish: Wish): Wish[] => [
  ...wishes.filter(({ optionType }) => optionType !== wish.optionType),
  wish,
];
