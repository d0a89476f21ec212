import { addFormUrl, editFormUrl, hasLeftEditForm, newServiceId } from './formAddresses';

const SITE = 'http://localhost:4001';
const ID = '5e000000-0000-4000-8000-000000000001';

test('what a form is opened with arrives as it is', () => {
  const edit = new URL(editFormUrl('a/b', 'u&1', 'x+y=='));
  expect([edit.pathname, ...edit.searchParams.values()]).toEqual([
    '/service/service-edit/a%2Fb',
    'u&1',
    'x+y==',
  ]);
  expect([...new URL(addFormUrl('c1', 'a+b@example.com')).searchParams.values()]).toEqual([
    'c1',
    'a+b@example.com',
  ]);
});

test.each([
  [`${SITE}/services/list`, true],
  [`${SITE}/`, true],
  [`${SITE}/service/service-edit/${ID}?step=2#prices`, false],
  ['https://elsewhere.example/services/list', false],
  ['about:blank', false],
])('%s ends the edit form: %s', (address, left) => expect(hasLeftEditForm(address)).toBe(left));

test.each([
  [`${SITE}/services/new/${ID}?from=app`, ID],
  [`${SITE}/services/mobile-add/${ID}`, undefined],
  [`${SITE}/services/new`, undefined],
  [`${SITE}/services/new/thanks`, undefined],
  [`https://elsewhere.example/services/new/${ID}`, undefined],
])('%s tells of the new service %s', (address, id) => expect(newServiceId(address)).toBe(id));
