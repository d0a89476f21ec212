/*
 * Records who is interested in a car and lets its seller follow up. Leads come from two sources, a
 * number the seller types in or a signed-in user who asks for the car, and both go through
 * addLead, which puts the newest first in world.leads. Calls about one car or one lead pass the
 * car's seller_id to mayChange, while the search and the PDF get their seller from dataOwner and
 * share leadsOf.
 */
import { randomUUID } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import { dataOwner, mayChange, page } from '../http/rules';
import { pdfReply } from '../orders/pdf';
import type { Car, Lead } from '../records';
import { findCar, titleOf } from '../views/cars';
import { leadHit, leadsOf, shownLead } from '../views/leads';
import { notifySeller } from '../world';

export const leadsFamily = family('Message', (_anyone, signedIn) => {
  signedIn.post('car/direct-deal', (call) => {
    const { world, user, body } = call;
    const car = findCar(world, body.text('carId')) ?? refuse(404, 'Car not found');
    if (body.text('type') === 'add_lead') {
      mayChange(user, car.seller_id);
      // Exactly ten digits, the first from 6 to 9; a country code or a space in front is refused.
      if (!/^[6-9]\d{9}$/.test(body.text('number'))) refuse(400, 'Invalid mobile number');
      addLead(call, car, { number: body.text('number') }, body.text('note'));
      return;
    }
    // Car pages send it whenever somebody wants to reach the seller, the seller included.
    const { userId, firstName, lastName, number } = user;
    // Compared by phone number, so a lead the seller typed in counts too. Asking again then
    // succeeds without a second lead or notice.
    const known = world.leads.some((lead) => lead.carId === car.carId && lead.buyer.number === number);
    if (known || car.seller_id === userId) return;
    const { id } = addLead(call, car, { firstName, lastName, number });
    notifySeller(world, car, 'New lead', `Somebody is interested in your ${titleOf(car)}.`, {
      type: 'lead',
      id,
    });
  });

  signedIn.get('car/direct-deal', (call) => {
    const { world, user, query } = call;
    // An id takes precedence over a carId and returns that single lead.
    if (query.has('id')) return shownLead(world, ownLead(call));
    const car = findCar(world, query.text('carId')) ?? refuse(404, 'Car not found');
    mayChange(user, car.seller_id);
    const leads = world.leads.filter(({ carId }) => carId === car.carId);
    return { list: leads.map(({ buyer, date }) => ({ ...buyer, date })) };
  });

  signedIn.patch('car/direct-deal', (call) => {
    const { world, body } = call;
    const lead = ownLead(call);
    // One request changes one thing: when a note is present, a status sent along with it is
    // ignored.
    if (body.has('note')) {
      const note = body.text('note') || refuse(400, 'Text is required');
      lead.notes.push({ note, date: world.now(), type: 'seller' });
    } else {
      lead.status = statuses.find((name) => name === body.text('status')) ?? refuse(400, 'Unknown status');
    }
  });

  signedIn.get('car/direct-deal/pdf', (call) => {
    const { world, query } = call;
    const seller = dataOwner(call, query.text('sellerId'));
    return pdfReply(['Leads', ...leadsOf(world, seller, query).map((lead) => leadLine(call, lead))]);
  });
});

export const leadSearchFamily = family('message', (_anyone, signedIn) => {
  signedIn.post('reports/directDeal/search', (call) => {
    const { world, body } = call;
    const leads = leadsOf(world, dataOwner(call, body.text('sellerId')), body);
    // The count covers all leads found, not just the page, so the app can tell how many pages
    // there are.
    return { list: page(leads, body).map((lead) => leadHit(world, lead)), count: leads.length };
  });
});

const statuses = ['green', 'yellow', 'red'] as const;

function ownLead({ world, user, query }: SignedCall): Lead {
  const lead = world.leads.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Lead not found');
  // If the car no longer exists, mayChange gets an empty text in place of a seller's id.
  mayChange(user, findCar(world, lead.carId)?.seller_id ?? '');
  return lead;
}

/** Agents call buyers through the server and never see their numbers. */
function leadLine({ world, user }: SignedCall, { carId, date, buyer, status }: Lead) {
  const car = findCar(world, carId);
  const number = user.role === 'sales_field' ? '' : buyer.number;
  const name = [buyer.firstName, buyer.lastName].filter(Boolean).join(' ');
  // Empty parts are dropped before joining, so a lead without a name leaves no stray comma.
  return [new Date(date).toDateString(), name, number, car && titleOf(car), statusWords[status]]
    .filter(Boolean)
    .join(', ');
}

const statusWords = { green: 'good', yellow: 'possible', red: 'needs attention' };

function addLead({ world }: SignedCall, { carId }: Car, buyer: Lead['buyer'], note = ''): Lead {
  // Read once, so that the lead and its first note carry the same time.
  const date = world.now();
  const lead: Lead = {
    id: randomUUID(),
    leadType: 'direct',
    date,
    status: 'red',
    carId,
    buyer,
    notes: note ? [{ note, date, type: 'seller' }] : [],
    callList: [],
    whatsappList: [],
  };
  world.leads.unshift(lead);
  return lead;
}
