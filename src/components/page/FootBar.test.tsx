import { act, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text, type KeyboardEventName } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { renderScreen } from '@/testing/renderScreen';

import { FootBar } from './FootBar';

test("a bar at the foot keeps clear of the system's own, which the keyboard covers", () => {
  const heard = new Map<KeyboardEventName, () => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    heard.set(name, listener as () => void);
    return { remove: () => heard.delete(name) } as unknown as ReturnType<typeof Keyboard.addListener>;
  });
  renderScreen(() => (
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 34 }}>
      <FootBar>
        <Text>Next</Text>
      </FootBar>
    </SafeAreaInsetsContext>
  ));
  const room = () => StyleSheet.flatten(screen.getByText('Next').parent?.parent?.props.style).paddingBottom;

  const alone = room();
  act(() => heard.get('keyboardDidShow')?.());
  expect(room()).toBe(alone - 34);
  act(() => heard.get('keyboardDidHide')?.());
  expect(room()).toBe(alone);
});
