import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { ChannelSettings } from './ChannelSettings';

test('each switch stands for itself, the one for the whole channel too', () => {
  const route = { key: 'SMS', name: 'SMS', params: undefined as never } as const;
  renderScreen(() => <ChannelSettings route={route} navigation={{} as never} />);
  const switches = screen.getAllByRole('switch');

  fireEvent.press(screen.getByRole('switch', { name: 'Enable SMS Notifications' }));
  fireEvent.press(screen.getAllByRole('switch', { name: 'Next Steps' })[1]!);
  const on = screen.getAllByRole('switch', { checked: true });
  expect(on.map((one) => switches.indexOf(one))).toEqual([0, switches.length - 1]);
});
