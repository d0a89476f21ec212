import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { CustomInput } from '@/components/fields/CustomInput';
import { FieldError } from '@/components/fields/Field';
import { ForUser } from '@/components/states/ForUser';
import { Page } from '@/shell/Page';
import { Colors, Fonts, Shadows, Texts } from '@/theme';
import { rule, useField } from '@/utils/useField';
import { vehicleNumberError } from '@/utils/validators';

import { Article } from '../page/Article';
import { Banner } from '../page/Banner';
import { LoginButton } from '../page/LoginButton';
import { article } from './article';
import { useLookup } from './useLookup';
import { usePaidDetails } from './usePaidDetails';

const numberRules = {
  keeps: (text: string) => text.toUpperCase(),
  typed: (text: string) => vehicleNumberError(text.toUpperCase()),
  sent: (text: string) => rule('Vehicle Number is required')(text) || vehicleNumberError(text),
};

/** Finds out what the registration office knows about a vehicle. */
export function RTO() {
  const number = useField(numberRules);
  const lookup = useLookup(() => number.reset());
  usePaidDetails();
  return (
    <Page title="RTO Check" from="Back" showNotifications={false}>
      <Banner file="assets/rto/banner.jpg" ratio={2.3} />
      <View style={styles.card}>
        <View>
          <Text style={styles.offer}>First RC details free</Text>
          <Text style={styles.offer}>
            Then just <Text style={styles.price}>₹10</Text> per use!
          </Text>
        </View>
        <View>
          <CustomInput
            placeholder="Enter Vehicle Number"
            autoCapitalize="characters"
            autoCorrect={false}
            maxLength={10}
            {...number.input}
          />
          <FieldError text={number.error} style={styles.error} />
        </View>
        <ForUser signedOut={<LoginButton />}>
          {() => (
            <UIButton
              text="Get Vehicle Details"
              type="secondary"
              size="large"
              loading={lookup.busy}
              onPress={() => number.check() && lookup.run(number.value)}
            />
          )}
        </ForUser>
      </View>
      <View style={[styles.card, styles.article]}>
        <Article chapters={article} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 16, backgroundColor: Colors.primary_Color, ...Shadows.card },
  offer: { ...Texts.title, textAlign: 'center', color: Colors.white },
  price: { ...Fonts.fontBold, fontSize: 26, lineHeight: 36, color: Colors.yellow },
  // On the dark card.
  error: { color: Colors.redAlert },
  article: { backgroundColor: Colors.white },
});
