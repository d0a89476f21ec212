interface Person {
  firstName?: string;
  lastName?: string;
}

/** As much of the name as is known, which may be nothing. */
export const knownName = ({ firstName, lastName }: Person = {}) =>
  [firstName, lastName].filter(Boolean).join(' ');

/** The first name and, where there is one, the last. */
export const personName = (person?: Person) => (person?.firstName ? knownName(person) : 'Guest');

export const initials = (person?: Person) =>
  person?.firstName ? person.firstName.charAt(0) + (person.lastName ?? '').charAt(0) : 'G';

/** For lists of contacts, which name only those who gave both names. */
export const fullName = ({ firstName, lastName }: Person) =>
  firstName && lastName ? `${firstName} ${lastName}` : 'User';

/** For the other side of a deal, who may have given no name yet. */
export const nameOrPhone = (person?: Person, phone = '') => knownName(person) || phone;
