/*
 * Collects notes and pictures on vehicles, one record for each vehicle number and kind of lead.
 * Staff read records and add notes, while uploads add pictures; both meet in leadOn, which finds a
 * record or creates it. A note needs the id of its record, so the GET that returns it comes first.
 */
import { randomUUID } from 'node:crypto';

import { vehicleNumberError } from '../../src/utils/validators';
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { dataOwner, requireStaff } from '../http/rules';
import type { VehicleLead, VehicleLeadType } from '../records';
import type { World } from '../world';

const kinds: VehicleLeadType[] = ['procurement', 'offer', 'test_drive'];

export const vehicleLeadsFamily = family('message', (_anyone, signedIn) => {
  signedIn.get('leads', ({ world, user, query }) => {
    requireStaff(user);
    // Kind and number are checked before leadOn, because reading creates the record when there is
    // none.
    const kind = kinds.find((name) => name === query.text('leadType')) ?? refuse(400, 'Unknown kind of lead');
    // Upper case as in the upload below; leadOn compares exactly, and another spelling would start
    // a second record.
    const vin = query.text('vin').toUpperCase() || refuse(400, 'Enter the vehicle number');
    return leadOn(world, vin, kind);
  });

  signedIn.patch('leads', ({ world, user, query, body }) => {
    requireStaff(user);
    const lead =
      world.vehicleLeads.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Lead not found');
    const note = body.text('note') || refuse(400, 'Please enter note');
    lead.notes.push({ note, date: world.now() });
  });
});

export const vehicleUploadFamily = family('error', (_anyone, signedIn) => {
  signedIn.post('leads/add', (call) => {
    const { world, body } = call;
    dataOwner(call, body.text('email'));
    const vin = body.text('vin').toUpperCase();
    // A wrong number has to stop here, before leadOn creates records for it.
    const wrong = vehicleNumberError(vin);
    if (wrong) refuse(400, wrong);
    const images = body.records('images').map((image) => ({ url: image.text('url') }));
    // The pictures go to all three kinds, after those already there: two pictures make six
    // entries. The records share the image objects, so changing one in place would show in all
    // three.
    for (const kind of kinds) leadOn(world, vin, kind).images.push(...images);
  });
});

/** Nobody starts such a record by hand: it has to be there for the first note. */
function leadOn(world: World, vin: string, leadType: VehicleLeadType): VehicleLead {
  // Number and kind together are the key; looking them up before adding keeps each pair single.
  const known = world.vehicleLeads.find((lead) => lead.vin === vin && lead.leadType === leadType);
  if (known) return known;
  const lead = { id: randomUUID(), vin, leadType, notes: [], images: [] };
  world.vehicleLeads.push(lead);
  return lead;
}
