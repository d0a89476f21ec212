import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { UserAccount } from '@/api/records';
import { INSURER_ONE, INSURER_TWO } from '@/assets';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { ForUser } from '@/components/states/ForUser';
import { Page } from '@/shell/Page';
import { Colors, Shadows, Texts } from '@/theme';

import { Article } from '../page/Article';
import { Banner } from '../page/Banner';
import { LoginButton } from '../page/LoginButton';
import { openOwnList } from '../page/openOwnList';
import { article } from './article';
import { InsuranceModal } from './InsuranceModal';
import { useApplication } from './useApplication';

const partners = [
  { name: 'Partner 1', logo: INSURER_ONE },
  { name: 'Partner 2', logo: INSURER_TWO },
];

export const Insurance = () => (
  <Page title="Car Insurance" from="Back" showNotifications={false}>
    <Banner file="assets/homepage/banners/insurance.jpg" />
    <Text style={styles.claim}>Claim the perfect insurance for your vehicle.</Text>
    <ForUser signedOut={<LoginButton />}>{(user) => <Offer user={user} />}</ForUser>
    <Text role="heading" style={styles.heading}>
      Motor Insurance Partners
    </Text>
    <View style={styles.partners}>
      {partners.map(({ name, logo }) => (
        <View key={name} style={styles.partner}>
          <Image source={logo} style={styles.logo} contentFit="contain" />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
    <Article chapters={article} />
  </Page>
);

/** What the user has put into the form stays there until the page is left. */
function Offer({ user }: { user: UserAccount }) {
  const [isOpen, setIsOpen] = useState(false);
  const application = useApplication(user, () => setIsOpen(false));
  return (
    <>
      <ButtonPair>
        <UIButton text="Get Insurance" size="large" onPress={() => setIsOpen(true)} />
        <UIButton
          text="My Insurances"
          type="secondary"
          size="large"
          onPress={() => openOwnList('InsuranceList')}
        />
      </ButtonPair>
      {isOpen && <InsuranceModal application={application} onClose={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  claim: { ...Texts.heading, textAlign: 'center', color: Colors.labelColor },
  heading: { ...Texts.title, color: Colors.labelColor },
  partners: { flexDirection: 'row', gap: 12 },
  partner: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  logo: { width: '100%', height: 60 },
  name: { ...Texts.note, color: Colors.lightText },
});
