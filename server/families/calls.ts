import { family } from '../http/family';
import { refuse } from '../http/refusal';

const reasons = ['directDeal', 'offer', 'test_drive', 'sale_car', 'procurement'];

/** Nobody is really called: the log of requests shows who would have been. */
export const callsFamily = family('message', (_anyone, signedIn) => {
  signedIn.post('call/voice/crm', ({ body }) => {
    if (!reasons.includes(body.text('type'))) refuse(400, 'Unknown kind of call');
    if (!body.text('agentNumber')) refuse(400, 'Your phone number is missing');
  });

  signedIn.get('whatsapp/callback', ({ query }) => {
    if (!query.text('phoneNumber')) refuse(400, 'Your phone number is missing');
  });
});
