import { countedName } from './startCase';

test.each([
  ['60 minutes', '60 Minutes'],
  ['60 minuten', '60 Minuten'],
  ['10-rittenticket', '10 Rittentickets'],
  ['Ticket for two', 'Tickets For Two'],
  ["Ticket d'un jour", 'Tickets D Un Jour'],
  ['Carte 10 trajets', 'Carte 10 Trajets'],
])('several of %s are read as %s', (name, several) => {
  expect(countedName(name, 2)).toBe(several);
});
