const accounts = [
  ['buyer@example.com', 'buys: verified, with offers, bids and orders'],
  ['guest9000000002@example.com', 'new: opens every "first time" form'],
  ['seller@example.com', 'sells privately'],
  ['dealer@example.com', 'dealer with a plan'],
  ['smalldealer@example.com', 'dealer without a paid plan'],
  ['provider@example.com', 'offers car services'],
  ['agent@example.com', 'field sales agent'],
  ['certifier@example.com', 'certifies cars'],
  ['ops@example.com', 'procures cars'],
  ['lender@example.com', 'answers loan requests'],
];

export function printAddresses(port: number) {
  console.log(`
Vantrel is at http://localhost:${port} (local server on ${port + 1})

Demo accounts, all with the password Vantrel@123:
${accounts.map(([email, does]) => `  ${email!.padEnd(30)} ${does}`).join('\n')}
By phone: 9000000001 and up, code 1234. A new number signs up.
`);
}
