import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';

import { DropDown } from '../fields/DropDown';
import { CustomUIModal, type CustomUIModalHandle } from './CustomUIModal';
import { Overlay } from './Overlay';
import { PermissionModal } from './PermissionModal';
import { PhotoPickerSheet } from './PhotoPickerSheet';
import type { SheetHandle } from './Sheet';
import { UIModal } from './UIModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { disableBackTouch: false, closes: 1 },
  { disableBackTouch: true, closes: 0 },
])('UIModal: a press beside the card, disableBackTouch $disableBackTouch', ({ disableBackTouch, closes }) => {
  const onRequestClose = jest.fn();
  render(
    <UIModal aria-label="Card" visible disableBackTouch={disableBackTouch} onRequestClose={onRequestClose} />,
  );
  const background = screen.getByTestId('modal-background');
  if (background.props.onStartShouldSetResponder()) fireEvent(background, 'responderRelease', {});
  expect(onRequestClose).toHaveBeenCalledTimes(closes);

  press('Close');
  expect(onRequestClose).toHaveBeenCalledTimes(closes + 1);
});

test('an overlay never lies over another screen, and is there again on the way back', () => {
  const Car = ({ route, navigation }: NativeStackScreenProps<Record<string, { name: string }>>) => (
    <Overlay aria-label="Card">
      <Text onPress={() => navigation.push('Tested', { name: 'Second' })}>{route.params.name}</Text>
      <Text onPress={() => navigation.goBack()}>Back</Text>
    </Overlay>
  );
  renderScreen(Car, { name: 'First' });
  fireEvent.press(screen.getByText('First'));
  screen.getByText('Second');
  expect(screen.queryByText('First')).toBeNull();
  fireEvent.press(screen.getByText('Back'));
  screen.getByText('First');
});

test.each([
  { stays: false, does: 'leaves the screen' },
  { stays: true, does: 'only closes it' },
])('Back on "Allow Access" $does', ({ stays }) => {
  const onClose = jest.fn();
  const Map = () => <PermissionModal stays={stays} errorCode="LOCATION_NOT_ENABLED" onClose={onClose} />;
  renderScreen(Map, {}, 'Home');
  fireEvent(screen.getByText('Allow Access'), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(stays ? 1 : 0);
  expect(screen.queryByText('Allow Access') !== null).toBe(stays);
});

test('CustomUIModal slides away before it tells that it is closed', () => {
  const modal = createRef<CustomUIModalHandle>();
  const setModalVisible = jest.fn();
  render(
    <CustomUIModal aria-label="Card" ref={modal} modalVisible setModalVisible={setModalVisible}>
      <Text>Offer</Text>
    </CustomUIModal>,
  );
  act(() => jest.advanceTimersByTime(400));
  modal.current?.closeModal();
  expect(setModalVisible).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(400));
  expect(setModalVisible).toHaveBeenCalledWith(false);
});

test('PhotoPickerSheet asks for videos and stays open', () => {
  const sheet = createRef<SheetHandle>();
  const calls: string[] = [];
  const call = (name: string) => () => calls.push(name);
  render(
    <PhotoPickerSheet
      ref={sheet}
      isVideo
      takeButtonText="Take Video"
      takePhoto={call('takePhoto')}
      takeVideo={call('takeVideo')}
      pickVideoFromGallery={call('pickVideo')}
      closeSheet={call('close')}
    />,
  );
  act(() => sheet.current?.present());
  ['Take Video', 'Choose from library', 'Cancel'].forEach((name) => press(name));
  expect(calls).toEqual(['takeVideo', 'pickVideo', 'close']);
  screen.getByRole('button', { name: 'Cancel' });
});

test('DropDown hands over the chosen value as an updater and closes', () => {
  const setOpen = jest.fn();
  const setValue = jest.fn();
  const items = [
    { label: 'Sedan', value: 'sedan' },
    { label: 'SUV', value: 'suv' },
  ];
  render(<DropDown open items={items} value="suv" setOpen={setOpen} setValue={setValue} />);
  fireEvent.press(screen.getByRole('radio', { name: 'Sedan' }));
  expect(setValue.mock.lastCall[0]()).toBe('sedan');
  expect(setOpen).toHaveBeenCalledWith(false);
});
