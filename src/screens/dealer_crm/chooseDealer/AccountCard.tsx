import { StyleSheet, Text, View } from 'react-native';

import type { UserSearchHit } from '@/api/records';
import { NO_USER_IMAGE } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { Colors, Fonts, Shadows } from '@/theme';
import { knownName } from '@/utils/names';

interface AccountCardProps {
  account: UserSearchHit['_source'];
  onChoose: () => void;
}

export const AccountCard = ({ account, onChoose }: AccountCardProps) => {
  const { address, city, state, zipCode } = account;
  const place = [address, city, state, zipCode].filter(Boolean).join(' ');
  return (
    <View style={styles.card}>
      <Image source={account.image || NO_USER_IMAGE} style={styles.picture} />
      <View style={styles.texts}>
        <Line label="Name:" text={knownName(account) || 'N/A'} />
        <Line label="Email:" text={account.email} />
        <Line label="Location:" text={place || 'N/A'} />
        <Line label="Role:" text={account.role} />
        <UIButton text="Login as Dealer" type="secondary" size="small" onPress={onChoose} />
      </View>
    </View>
  );
};

const Line = ({ label, text }: { label: string; text?: string }) => (
  <Text style={styles.text}>
    <Text style={styles.label}>{label}</Text> {text}
  </Text>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 14,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  picture: { width: 80, height: 80, borderRadius: 40 },
  texts: { flex: 1, gap: 4 },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.darkText },
  label: Fonts.fontSemiBold,
});
