import type { Fields } from './http/fields';
import { refuse } from './http/refusal';
import type { User } from './records';

/** Lenders and insurers want pictures of both identity cards, once for all requests. */
export function keepDocuments(user: User, body: Fields) {
  if (user.loanDocs) return;
  const [panCard, aadharCard] = [body.text('panCard'), body.text('aadharCard')];
  if (!panCard || !aadharCard) refuse(400, 'All Documents are Required');
  Object.assign(user, { panCard, aadharCard, loanDocs: true });
}
