import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { errorText, required } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { agreement } from '@/api/records/checkout';
import { publicApi } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { useExitQuestion } from '@/components/overlays/useExitQuestion';
import { END_SPACE } from '@/components/page/floating';
import { HtmlBox } from '@/components/page/HtmlBox';
import { StepBar, type StepExit } from '@/components/page/StepBar';
import { Loaded } from '@/components/states/Loaded';
import { BUY_TERMS_ID } from '@/config';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import { Colors, Shadows, Texts } from '@/theme';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { exitQuestion } from '../exitQuestion';
import { signAgreement } from './signAgreement';

async function getTerms() {
  // Without the reader of such texts there would be nothing to see, and yet something to sign.
  const [{ Item }] = await Promise.all([
    publicApi.get('agreement/doc', { id: BUY_TERMS_ID }),
    import('@/utils/html'),
  ]);
  const terms = required(agreement(Item));
  required(terms.content || undefined);
  return terms;
}

interface TermsProps {
  user: UserAccount;
  vin: string;
  carId: string;
  /** What follows the signature is under way. */
  loading: boolean;
  nextStep: (documents: unknown) => void;
  /** Without it, signing buys the car. */
  exit?: StepExit;
}

/** The purchase terms, which the buyer reads, accepts and signs. */
export function TermsAndCondtions({ user, vin, carId, loading, nextStep, exit }: TermsProps) {
  const isModal = !exit;
  const { height } = useWindowDimensions();
  const terms = useQuery({ queryKey: ['purchase terms'], queryFn: getTerms });
  const [accepted, setAccepted] = useState(false);
  const [signature, setSignature] = useState('');
  const [signing, setSigning] = useState(false);

  const sign = useAction(
    async () =>
      signAgreement({ agreement: required(terms.data), signature, userId: user.userId, vin, carId }),
    (error) => errorToast(errorText(error, 'Error')),
    // What follows may be the purchase: nobody who has left wants it.
    nextStep,
  );
  const busy = sign.busy || loading;
  // Once the car is bought, nobody is held back.
  const { sheet } = useExitQuestion(signature !== '' && !busy, exit ? undefined : exitQuestion);
  const ready = accepted && signature !== '' && terms.data !== undefined;

  return (
    <View style={styles.page}>
      <ScrollView scrollEnabled={!signing} contentContainerStyle={styles.content}>
        <View style={[styles.card, { height: height * (isModal ? 0.75 : 0.8) }]}>
          <ScrollView
            nestedScrollEnabled
            tabIndex={0}
            style={styles.terms}
            contentContainerStyle={styles.text}
          >
            <Text role="heading" style={styles.heading}>
              Terms and Conditions
            </Text>
            <Loaded query={terms}>{({ content }) => <HtmlBox html={content} />}</Loaded>
          </ScrollView>
          <UICheckbox
            checked={accepted}
            disabled={busy}
            title="By checking this box you agree to our Terms of Service and Privacy Policy."
            titleStyle={styles.accept}
            onPress={() => setAccepted(!accepted)}
          />
          <SignatureBlock
            signature={signature}
            disabled={busy}
            onChange={setSignature}
            onSigning={setSigning}
          />
          {isModal && (
            <UIButton
              text="Sign & Buy"
              type="secondary"
              size="large"
              loading={busy}
              disabled={!ready || busy}
              onPress={() => sign.run()}
            />
          )}
        </View>
      </ScrollView>
      {sheet}
      {exit && (
        <StepBar
          action="Sign"
          ready={ready}
          unsaved={signature !== ''}
          disabled={!ready}
          loading={busy}
          onAction={() => sign.run()}
          exit={exit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16, paddingBottom: END_SPACE },
  card: {
    minHeight: 520,
    gap: 14,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  terms: { flex: 1, borderWidth: 1, borderColor: Colors.borderColor, borderRadius: 8 },
  text: { gap: 8, padding: 12 },
  heading: { ...Texts.title, color: Colors.labelColor },
  accept: Texts.note,
});
