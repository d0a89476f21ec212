import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import type { CarListing, UserAccount } from '@/api/records';
import { HANDED_OVER_IMAGE } from '@/assets';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { Image } from '@/components/media/Image';
import { styles as dialog } from '@/components/overlays/dialog.styles';
import { Overlay } from '@/components/overlays/Overlay';
import { IdentityStep } from '@/kits/identity/steps/IdentityStep';
import { useIdentityCheck } from '@/kits/identity/useIdentityCheck';
import { startPayment } from '@/kits/plans/startPayment';
import { Colors, Texts } from '@/theme';
import { capitalize, carTitle } from '@/utils/format';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import type { BadgeOffer } from './badgeOffers';
import { Badges } from './Badges';

interface CarSubmitModalProps {
  visible: boolean;
  /** With what was paid for it meanwhile. */
  product: CarListing & { invoiceId?: string };
  user: UserAccount;
  onClose: () => void;
  /** To the seller's vehicles. */
  onLeave: () => void;
}

/** After a submission: the listing waits for its approval, and can be promoted meanwhile. */
export function CarSubmitModal({ visible, product, user, onClose, onLeave }: CarSubmitModalProps) {
  const [isVerifying, setIsVerifying] = useState(false);
  const check = useIdentityCheck(() => setIsVerifying(false));
  // Whoever proves it here is shown that it worked.
  const [wasVerified] = useState(user.userVerified);
  const [selected, setSelected] = useState<BadgeOffer['type'] | undefined>('boost');
  const paying = useAction(
    async () => {
      if (selected) await startPayment({ type: selected, carId: product.carId });
    },
    (error) => errorToast(errorText(error, 'error')),
  );
  const close = () => {
    if (paying.busy) return;
    onClose();
    setSelected(undefined);
    setIsVerifying(false);
  };

  return (
    <Overlay aria-label="Listing submitted" animationType="fade" visible={visible} onRequestClose={close}>
      <View style={dialog.backdrop}>
        <ScrollView style={dialog.card} contentContainerStyle={dialog.content}>
          {isVerifying && <IdentityStep check={check} setSkipVerification={() => setIsVerifying(false)} />}
          {!isVerifying && product.invoiceId && <ThankYou onContinue={onLeave} />}
          {!isVerifying && !product.invoiceId && (
            <>
              <Text role="heading" style={dialog.title}>
                Waiting For Approval
              </Text>
              <Text style={styles.question}>Looking For Quick Sale ?</Text>
              <Text style={styles.text}>
                vantrel assists sellers to get more prospects by adding our badges
              </Text>
              <Summary car={product} />
              {!wasVerified && (
                <>
                  <Text style={styles.text}>
                    Verify yourself for buyers to see you&apos;re a verified seller.
                  </Text>
                  <UIButton
                    text={user.userVerified ? 'Verified' : 'Verify Now'}
                    kind={user.userVerified ? 'success' : undefined}
                    done={user.userVerified}
                    onPress={() => setIsVerifying(true)}
                  />
                </>
              )}
              <Badges
                car={product}
                selected={selected}
                onSelect={setSelected}
                paying={paying}
                onLeave={onLeave}
              />
            </>
          )}
          <CloseMark size={26} disabled={paying.busy} style={styles.close} onPress={close} />
        </ScrollView>
      </View>
    </Overlay>
  );
}

function Summary({ car }: { car: CarListing }) {
  const { attributes = {}, bidsEnabled, bidsStartingPrice, price } = car;
  const { odometer = '', fuel_type = '', transmission = '' } = attributes;
  return (
    <PictureRow source={car.thumbnail} title={carTitle(attributes)}>
      <RowLine icon="speedometer-outline">{odometer} Km</RowLine>
      <RowLine>{[fuel_type, transmission].filter(Boolean).map(capitalize).join(' · ')}</RowLine>
      <RowLine strong>Rs. {(bidsEnabled ? bidsStartingPrice : price?.buy_now_price) ?? ''}</RowLine>
    </PictureRow>
  );
}

const ThankYou = ({ onContinue }: { onContinue: () => void }) => (
  <>
    <Text role="heading" style={dialog.title}>
      Thank you for submitting your car
    </Text>
    <Text style={styles.text}>
      Your Car Review is being reviewed by vantrel. We will notify you when the review is complete.
    </Text>
    <Image source={HANDED_OVER_IMAGE} style={styles.thanks} contentFit="contain" />
    <UIButton text="Continue" size="large" onPress={onContinue} />
  </>
);

const styles = StyleSheet.create({
  question: { ...Texts.heading, color: Colors.orange },
  text: { ...Texts.text, color: Colors.lightText },
  thanks: { height: 180 },
  close: { position: 'absolute', top: 16, right: 16 },
});
