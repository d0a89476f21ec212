import dayjs from 'dayjs';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import type { ContactLead } from '@/api/records';
import { DEFAULT_USER } from '@/assets';
import { TextLink } from '@/components/buttons/TextLink';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { UIModal } from '@/components/overlays/UIModal';
import { openLink } from '@/platform/openLink';
import { Colors, Fonts, Texts } from '@/theme';
import { capitalize } from '@/utils/format';
import { fullName } from '@/utils/names';

interface ContactsWindowProps {
  title: string;
  empty: string;
  contacts: ContactLead[];
  onClose: () => void;
}

/** People who asked about a listing, with a way to ring them. */
export const ContactsWindow = ({ title, empty, contacts, onClose }: ContactsWindowProps) => (
  <UIModal
    aria-label={title}
    visible
    dimmed
    disableBackTouch
    onRequestClose={onClose}
    containerStyle={styles.box}
  >
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <FlatList
      data={contacts}
      keyExtractor={(_, index) => String(index)}
      style={styles.list}
      renderItem={({ item }) => <ContactRow contact={item} />}
      ListEmptyComponent={<Text style={styles.empty}>{empty}</Text>}
    />
    <UIButton text="Close" size="large" onPress={onClose} />
  </UIModal>
);

function ContactRow({ contact }: { contact: ContactLead }) {
  const { number, date } = contact;
  return (
    <View style={styles.row}>
      <Image source={DEFAULT_USER} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>{fullName(contact).split(' ').map(capitalize).join(' ')}</Text>
        {number ? (
          <TextLink style={styles.link} onPress={() => void openLink(`tel:${number}`)}>
            {number}
          </TextLink>
        ) : (
          <Text style={styles.note}>No Contact Available</Text>
        )}
      </View>
      {date !== undefined && <Text style={styles.note}>{dayjs(date).format('DD/MM/YYYY')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '90%', maxHeight: '75%', gap: 12, borderRadius: 16 },
  title: { ...Texts.title, color: Colors.labelColor },
  list: { flexGrow: 0 },
  empty: {
    ...Fonts.fontMedium,
    ...Fonts.sub,
    paddingVertical: 30,
    textAlign: 'center',
    color: Colors.darkText,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  picture: { width: 36, height: 36, borderRadius: 18 },
  texts: { flex: 1 },
  name: { ...Fonts.fontSemiBold, ...Fonts.sub2, color: Colors.darkText },
  link: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.blue, textDecorationLine: 'underline' },
  note: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.lightText },
});
