/** Nothing of somebody who has given one name only. */
export const getFullName = (person?: { firstName?: string; lastName?: string }): string =>
  person?.firstName && person.lastName ? `${person.firstName} ${person.lastName}` : '';
