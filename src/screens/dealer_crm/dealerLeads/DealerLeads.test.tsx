import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/shell/navigation';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { leadId } from '../../../../server/seeds/ids';
import { LeadDetails } from '../leadDetails/LeadDetails';
import { DealerLeads } from './DealerLeads';

const { network, answer } = useLocalServer();
afterEach(() => signOut());

const sent = (call: string) => network.requests.filter((request) => request.startsWith(call));

test('a lead whose answer gets lost is added once, for the dealer whose leads are listed', async () => {
  await signIn('agent@example.com');
  renderScreen(DealerLeads, { dealerId: '1004' });
  expect(await screen.findByText('Number Of Leads: 6')).toBeTruthy();

  press('Add Lead');
  type('Search Your Car...', 'Sparo');
  press('Search');
  await findAndPress('Select Car', 'combobox');
  await findAndPress(/2016 Maruti Sparo/);
  type('Enter User Phone Number', '9123456789');
  type('Enter User Phone Number', '91234x');
  expect(screen.getByLabelText('Enter User Phone Number').props.value).toBe('9123456789');
  type('Add Note', 'Rang this morning');

  await answer('POST car/direct-deal', 0, {}, 1, true);
  // The button that opened the form lies beneath it.
  await act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Add Lead' })[1]!));
  expect(await screen.findByText('Lead Added Successfully')).toBeTruthy();
  expect(await screen.findByText('Number Of Leads: 7')).toBeTruthy();
  expect(sent('POST car/direct-deal')).toHaveLength(1);
});

test('a note whose answer gets lost is written once, and a refused one keeps its text', async () => {
  await signIn('agent@example.com');
  renderScreen(LeadDetails, { id: leadId(1) });
  await findAndPress('Add Note');
  press('Save');
  expect(screen.getByText('Text is required')).toBeTruthy();
  type('Type Here...', 'Wants it by Friday');
  await answer('PATCH car/direct-deal', 400, {});
  press('Save');
  expect(await screen.findByText("Couldn't add note")).toBeTruthy();

  await answer('PATCH car/direct-deal', 0, {}, 1, true);
  await findAndPress('Save');
  expect(await screen.findByText('Added Notes to lead')).toBeTruthy();
  expect(await screen.findAllByText('Wants it by Friday')).toHaveLength(1);
  expect(sent('PATCH')).toHaveLength(2);
});

test('the notification of a new lead renews the list that is open already', async () => {
  await signIn('dealer@example.com');
  renderScreen(DealerLeads, {});
  await screen.findByText(/Number Of Leads/);
  const searches = () => sent('POST reports/directDeal/search').length;
  expect(searches()).toBe(1);
  await act(async () => navigationRef.dispatch(CommonActions.navigate('Tested', { index: 0 })));
  await waitFor(() => expect(searches()).toBe(2));
});
