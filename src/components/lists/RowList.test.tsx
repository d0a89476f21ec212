import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { RowList } from './RowList';

const names = ['Sparo', null, 'Nexon'];
const list = (rows: (string | null)[]) => (
  <RowList data={rows} renderItem={({ item }) => <Text>{item!.toUpperCase()}</Text>} />
);

test('a row that fails leaves the others alone, and shows once its record is sound', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(list(names));
  const shown = () => screen.getAllByText(/./).map(({ props }) => props.children);
  expect(shown()).toEqual(['SPARO', 'Something went wrong', 'NEXON']);

  screen.rerender(list(['Sparo', 'Kiva', 'Nexon']));
  expect(shown()).toEqual(['SPARO', 'KIVA', 'NEXON']);
});
