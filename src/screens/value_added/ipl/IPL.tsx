import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Failed } from '@/components/states/Failed';
import { ForUser } from '@/components/states/ForUser';
import { copyText } from '@/platform/clipboard';
import { shareText } from '@/platform/share';
import { Page } from '@/shell/Page';
import { useStore } from '@/store';
import { Colors, Fonts, Texts } from '@/theme';
import { formatCurrency } from '@/utils/format';

import { Banner } from '../page/Banner';
import { LoginButton } from '../page/LoginButton';
import { Claim } from './Claim';
import { instructions, invitation } from './texts';
import { ProgressBar } from './ProgressBar';
import { rewardsFor } from './rewards';
import { usePromotion } from './usePromotion';

/** Rewards users for the cars that others list with their code. */
export function IPL() {
  const user = useStore((state) => state.user.user);
  const { code, count, tiers, isUnknown, refresh } = usePromotion(user);
  const { reward, topReward, target, progress } = rewardsFor(count, tiers);
  const isClaimed = Boolean(user?.upiId);
  return (
    <Page title="Match Ticket" from="Back" showNotifications={false} onRefresh={refresh}>
      <View>
        <Banner file="assets/homepage/banners/match_bannerv1.jpg" />
        <CardButton
          label="Share"
          style={styles.share}
          onPress={() => shareText({ message: invitation(code) }).catch(console.warn)}
        >
          <Ionicons name="share-social" size={20} color={Colors.labelColor} />
        </CardButton>
      </View>
      {user && <Code code={code} />}
      <Text style={styles.text}>Please upload more cars and win Match tickets.</Text>
      {isUnknown ? (
        <Failed onRetry={refresh} />
      ) : (
        <>
          <View style={styles.bar}>
            <Text style={styles.label}>No. Of Cars Uploaded</Text>
            <ProgressBar count={count} target={target} progress={progress} isClaimed={isClaimed} />
          </View>
          {isClaimed ? (
            <Text style={styles.won}>Won: {formatCurrency(reward)}</Text>
          ) : (
            <View style={styles.balance}>
              <Text style={styles.label}>Balance: {formatCurrency(reward)}</Text>
              <Text style={styles.label}>Max: {formatCurrency(topReward)}</Text>
            </View>
          )}
        </>
      )}
      <ForUser signedOut={<LoginButton text="Login to Continue" />}>
        {(account) => <Claim user={account} reward={reward} />}
      </ForUser>
      <View style={styles.instructions}>
        <Text role="heading" style={styles.heading}>
          Instructions
        </Text>
        {instructions.map(([title, text], index) => (
          <Text key={title} style={styles.text}>
            {index + 1}. <Text style={Fonts.fontSemiBold}>{title}</Text>: {text}
          </Text>
        ))}
      </View>
    </Page>
  );
}

function Code({ code }: { code: string }) {
  const [isCopied, setIsCopied] = useState(false);
  const copy = async () => {
    await copyText(code);
    setIsCopied(true);
  };
  return (
    <View style={styles.code}>
      <Text style={styles.heading}>Promo Code: {code}</Text>
      {code !== '' && (
        <TextLink style={styles.copy} onPress={() => copy().catch(console.warn)}>
          {isCopied ? 'Copied' : 'Copy'}
        </TextLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  share: { position: 'absolute', top: 0, right: 0, backgroundColor: Colors.white },
  code: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  copy: { ...Texts.row, ...Fonts.fontMedium },
  heading: { ...Texts.title, color: Colors.labelColor },
  text: { ...Texts.text, color: Colors.darkText },
  bar: { gap: 12 },
  label: { ...Texts.heading, color: Colors.darkText },
  balance: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  won: { ...Fonts.fontBold, fontSize: 26, lineHeight: 38, textAlign: 'center', color: Colors.green },
  instructions: { gap: 12 },
});
