/*
 * Lists a user's insurance requests and takes in new ones. A request is stored as the last step,
 * after the number plate, the document and the vehicle lookup, so a call refused on the way adds
 * none.
 */
import { randomUUID } from 'node:crypto';

import { vehicleNumberError } from '../../src/utils/validators';
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { dataOwner } from '../http/rules';
import { keepDocuments } from '../identityDocuments';
import { vehicleWith } from '../registrations';

export const insuranceFamily = family('message', (_anyone, signedIn) => {
  signedIn.get('insurance', (call) => {
    const { email } = dataOwner(call, call.query.text('user'));
    return call.world.insurances.filter(({ userEmail }) => userEmail === email);
  });

  signedIn.post('insurance', ({ world, user, body }) => {
    const numberPlate = body.text('numberPlate');
    const wrong = vehicleNumberError(numberPlate);
    if (wrong) refuse(400, wrong);
    const rc = body.text('rc') || refuse(400, 'All Documents are Required');
    keepDocuments(user, body);
    // These values are copied into the request, which later shows them without another lookup.
    const { thumbnail, year, make, model } = vehicleWith(world, numberPlate);
    world.insurances.unshift({
      id: randomUUID(),
      userEmail: user.email,
      rc,
      numberPlate,
      date: world.now(),
      thumbnail,
      attributes: { year, make, model },
    });
  });
});
