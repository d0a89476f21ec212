import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { ContactLead } from '@/api/records';
import { contactLeads } from '@/api/records/leads';
import { api } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { ContactsWindow } from '@/kits/contact/ContactsWindow';
import { Colors, Shadows } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

interface OptionsPanelProps {
  carId: string;
  state: { sold?: boolean; visible?: boolean; status: string };
  onEdit: () => void;
  onOffers: () => void;
  onSold: () => void;
  onClose: () => void;
}

/** What else can be done about a car; it lies over the card. Buyers who arrive after it was closed aren't shown. */
export function OptionsPanel({ carId, state, ...press }: OptionsPanelProps) {
  const { sold = false, visible = false, status } = state;
  const [contacts, setContacts] = useState<ContactLead[]>();
  const buyers = useAction(
    async () => required(contactLeads((await api.get('car/direct-deal', { carId })).list)),
    () => errorToast(SOMETHING_WENT_WRONG),
    setContacts,
  );
  const accepted = status === 'CAR_BID_ACCEPTED';
  const expired = status === 'CAR_BID_EXPIRED';
  return (
    <View style={styles.panel}>
      {!sold && !visible && !accepted && (
        <UIButton text="Edit Listing" type="outline" size="small" disabled={expired} onPress={press.onEdit} />
      )}
      <UIButton text="View Offers" type="outline" size="small" onPress={press.onOffers} />
      {!sold && (visible || accepted || expired) && (
        <UIButton
          text="Already Sold?"
          size="small"
          containerStyle={styles.sold}
          textStyle={styles.darkText}
          onPress={press.onSold}
        />
      )}
      {visible && (
        <UIButton
          text="Buyers"
          size="small"
          containerStyle={styles.buyers}
          textStyle={styles.darkText}
          loading={buyers.busy}
          onPress={() => buyers.run()}
        />
      )}
      {contacts && (
        <ContactsWindow
          title="Buyers List"
          empty="No Buyers Found"
          contacts={contacts}
          onClose={press.onClose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 6, padding: 8, borderRadius: 10, backgroundColor: Colors.white, ...Shadows.dialog },
  sold: { backgroundColor: Colors.yellowDark },
  buyers: { backgroundColor: Colors.yellow },
  darkText: { color: Colors.black },
});
