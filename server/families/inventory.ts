import { family, type Call } from '../http/family';
import { models, type Model } from '../seeds/catalogue';

/** The choice lists of whoever enters a vehicle by hand. */
export const inventoryFamily = family('error', (anyone) => {
  anyone.post('inventory/makes', (call) =>
    choices(
      'makes',
      matching(call, 'vehicleType').map(({ make }) => make),
    ),
  );
  anyone.post('inventory/models', (call) =>
    choices(
      'models',
      matching(call, 'vehicleType', 'make').map(({ model }) => model),
    ),
  );
  anyone.post('inventory/versions', (call) =>
    choices(
      'versions',
      matching(call, 'vehicleType', 'make', 'model').flatMap(({ versions }) => versions),
    ),
  );
});

const choices = (name: string, keys: string[]) => ({
  body: { aggregations: { [name]: { buckets: [...new Set(keys)].map((key) => ({ key })) } } },
});

/** An empty make or model matches none: the app asks before anything is chosen. */
const matching = ({ body }: Call, ...fields: ('vehicleType' | 'make' | 'model')[]): Model[] =>
  models.filter((entry) =>
    fields.every((field) => entry[field].toLowerCase() === body.text(field).toLowerCase()),
  );
