import { randomUUID } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import { mayChange } from '../http/rules';
import type { Car, Lead } from '../records';
import { findCar, titleOf } from '../views/cars';
import { notifySeller } from '../world';

export const leadsFamily = family('Message', (_anyone, signedIn) => {
  signedIn.post('car/direct-deal', (call) => {
    const { world, user, body } = call;
    const car = findCar(world, body.text('carId')) ?? refuse(404, 'Car not found');
    if (body.text('type') === 'add_lead') {
      mayChange(user, car.seller_id);
      if (!/^[6-9]\d{9}$/.test(body.text('number'))) refuse(400, 'Invalid mobile number');
      addLead(call, car, { number: body.text('number') }, body.text('note'));
      return;
    }
    // Car pages send it whenever somebody wants to reach the seller, the seller included.
    const { userId, firstName, lastName, number } = user;
    const known = world.leads.some((lead) => lead.carId === car.carId && lead.buyer.number === number);
    if (known || car.seller_id === userId) return;
    const { id } = addLead(call, car, { firstName, lastName, number });
    notifySeller(world, car, 'New lead', `Somebody is interested in your ${titleOf(car)}.`, {
      type: 'lead',
      id,
    });
  });

  signedIn.get('car/direct-deal', ({ world, user, query }) => {
    const car = findCar(world, query.text('carId')) ?? refuse(404, 'Car not found');
    mayChange(user, car.seller_id);
    const leads = world.leads.filter(({ carId }) => carId === car.carId);
    return { list: leads.map(({ buyer, date }) => ({ ...buyer, date })) };
  });
});

function addLead({ world }: SignedCall, { carId }: Car, buyer: Lead['buyer'], note = ''): Lead {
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
