import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ListingPicture } from './ListingPicture';

let comeBack = () => {};
jest.mock('@/platform/network', () => ({
  onNetworkBack: (back: () => void) => {
    comeBack = back;
    return () => {};
  },
}));

test('a picture that failed without a network is asked for again with it', () => {
  render(<ListingPicture source="https://media.example/car.jpg" label="A car" />);
  const source = () => screen.getByLabelText('A car').props.source;
  const picture = source();
  fireEvent(screen.getByLabelText('A car'), 'error', { nativeEvent: { error: 'offline' } });
  expect(source()).not.toEqual(picture);
  act(() => comeBack());
  expect(source()).toEqual(picture);
});
