import { payInTab } from './phonePe.web';
import { systemAlert } from './systemAlert';

jest.mock('./systemAlert', () => ({ systemAlert: jest.fn() }));

test.each([
  ['opens at once', [true], '', true],
  ['opens from a press where the browser wants one', [false, true], 'Go on to the payment', true],
  ['stays closed for who changes their mind', [false], 'Cancel', false],
])("a browser's page to pay on %s", async (_, allowed, pressed, opened) => {
  const answers = [...allowed];
  const open = jest.fn(() => (answers.shift() ? {} : null));
  Object.assign(global, { window: Object.assign(global.window ?? {}, { open }) });
  jest.mocked(systemAlert).mockResolvedValue(pressed);
  expect(await payInTab('https://pay.example.com/1')).toBe(opened);
  expect(open).toHaveBeenCalledTimes(allowed.length);
  expect(open).toHaveBeenLastCalledWith('https://pay.example.com/1', 'payment');
});
