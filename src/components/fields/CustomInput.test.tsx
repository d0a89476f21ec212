/*
 * Tests the field's fill, first through `fieldLook` alone and then through a rendered
 * `CustomInput`, and the eye that uncovers a hidden text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomInput } from './CustomInput';
import { fieldLook } from './CustomInput.styles';

/**
 * Each case overrides only the flags it names.
 */
const empty = { error: false, focused: false, filled: false, bgWhite: false, backgroundColor: '#F2F2F2' };

// The rows follow the order of precedence, and the upper ones set lower flags too, so swapping two
// checks in `fieldLook` fails here.
test.each([
  ['an error, whatever else holds', { error: true, focused: true, filled: true, bgWhite: true }, '#FFEBEB'],
  ['focus', { focused: true, filled: true }, '#FFF'],
  ['a text', { filled: true, bgWhite: true }, '#DFDFDF'],
  ['a white field', { bgWhite: true }, '#ffffff'],
  ['nothing', {}, '#F2F2F2'],
])('the fill shows %s', (_, state, fill) => {
  expect(fieldLook({ ...empty, ...state }).backgroundColor).toBe(fill);
});

/**
 * Holds the text, as the field reads its `value` at each focus to learn whether it is filled.
 */
function NameField() {
  const [name, setName] = useState('');
  return <CustomInput placeholder="Name" value={name} onChangeText={setName} />;
}

test('a field looks filled only from the next focus on', () => {
  render(<NameField />);
  const field = screen.getByLabelText('Name');
  // The fill is on the outer row, not on the input itself.
  const fill = () => StyleSheet.flatten(screen.root.props.style).backgroundColor;

  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'Asha');
  fireEvent(field, 'blur');
  // The value was still empty at the first focus, so the blur brings back the default fill.
  expect(fill()).toBe('#F2F2F2');

  fireEvent(field, 'focus');
  fireEvent(field, 'blur');
  expect(fill()).toBe('#DFDFDF');
});

test('the eye shows a hidden text', () => {
  render(<CustomInput placeholder="PIN" secureTextEntry isPassword value="1234" />);
  const field = screen.getByLabelText('PIN');
  expect(field.props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Show text' }));
  expect(field.props.secureTextEntry).toBe(false);
});
