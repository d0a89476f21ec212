import Ionicons from '@expo/vector-icons/Ionicons';
import { Text, View } from 'react-native';

import { MOTORBIKE_ICON, SCOOTER_ICON } from '@/assets';
import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { Image } from '@/components/media/Image';
import { Section } from '@/components/page/Section';
import { choose, isChosen } from '@/kits/listing/vehicle';
import { onWhatsappUpload } from '@/kits/listing/whatsapp/onWhatsappUpload';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { askSignIn, navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { isSignedOut } from '@/store/user';

import { ChecklistDialog } from './ChecklistDialog';
import { ChoiceLists } from './ChoiceLists';
import { styles } from './SellScreen.styles';
import { useNewListing, type TypeChoice } from './useNewListing';

const vehicleTypes = [
  {
    value: 'car' as const,
    text: 'Car',
    icon: (color: string) => <Ionicons name="car-sport" size={24} color={color} />,
  },
  {
    value: 'bike' as const,
    text: 'Bike',
    icon: (color: string) => <Image source={MOTORBIKE_ICON} tintColor={color} style={styles.icon} />,
  },
  {
    value: 'scooter' as const,
    text: 'Scooter',
    icon: (color: string) => <Image source={SCOOTER_ICON} tintColor={color} style={styles.icon} />,
  },
];

interface VehicleFormProps extends TypeChoice {
  /** What the camera has read; "" without it. */
  scanned: string;
  /** The seller has what a listing needs at hand. */
  hasThings: boolean;
  setHasThings: (hasThings: boolean) => void;
  onTyping: (typing: boolean) => void;
  /** A screen opens from which the user comes back to this form. */
  onComingBack: () => void;
}

/** Finds the vehicle by its number, or has the seller pick it from lists, and starts its listing. */
export function VehicleForm(props: VehicleFormProps) {
  const { scanned, hasThings, setHasThings, onTyping, onComingBack, ...type } = props;
  const user = useStore((state) => state.user.user);
  const mustSignIn = useStore((state) => isSignedOut(state) || (!state.user.user && state.user.failed));
  const form = useNewListing(scanned, type);
  const { number, byHand, chosen, setChosen, search, upload, busy } = form;

  const open = (screen: () => void) => () => {
    onComingBack();
    screen();
  };
  return (
    <Section style={styles.form}>
      <ChoiceButtons
        look="outlined"
        label="Vehicle type"
        options={vehicleTypes}
        value={type.vehicleType}
        disabled={busy}
        onChange={form.chooseType}
      />
      <View>
        <Text style={styles.label}>Vehicle number</Text>
        <Field
          field={number}
          label="Vehicle number"
          placeholder="EX:DLXXXXXXX"
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={10}
          disabled={!user || busy}
          onChangeText={(text) => {
            if (byHand) form.backToNumber();
            number.input.onChangeText(text);
            const vin = text.toUpperCase();
            if (vin)
              logEvent(`${SellEvents.SELL_VIN_MOBILE}_mobile_click`, ScreenNames.SELL_VIN_SEARCH, { vin });
          }}
          onFocus={() => {
            form.backToNumber();
            onTyping(true);
          }}
          onBlur={() => {
            onTyping(false);
            logEvent('textbox_vin_mobile_click', ScreenNames.SELL_VIN_SCAN, { vin: number.value });
          }}
        />
      </View>
      {byHand && (
        <ChoiceLists
          vehicleType={type.vehicleType}
          chosen={chosen}
          disabled={busy}
          onChoose={(change) => setChosen((before) => choose(before, change))}
        />
      )}
      {mustSignIn ? (
        <UIButton text="Login to Continue" size="large" onPress={open(askSignIn)} />
      ) : (
        <UIButton
          text="Search"
          size="large"
          loading={search.busy}
          disabled={!user || busy || !number.value || number.error !== '' || (byHand && !isChosen(chosen))}
          onPress={() => number.check() && search.run()}
        />
      )}
      <Or />
      {user?.role === 'dealer' && (
        <>
          <UIButton
            type="outline"
            size="large"
            text="Upload using"
            aria-label="Upload using WhatsApp"
            icon={<Ionicons name="logo-whatsapp" size={24} color="#25D366" />}
            iconPosition="right"
            buttonStyle={styles.withIcon}
            onPress={onWhatsappUpload}
          />
          <Or />
        </>
      )}
      <UIButton
        type="outline"
        size="large"
        text="Scan Vehicle Number Using Phone"
        onPress={open(() => navigate('Scan'))}
      />
      <ChecklistDialog
        vehicle={form.vehicle}
        vehicleType={type.vehicleType}
        hasThings={hasThings}
        setHasThings={setHasThings}
        uploading={upload.busy}
        onUpload={upload.run}
        onHide={form.hideVehicle}
        onClose={form.startAnew}
      />
    </Section>
  );
}

const Or = () => (
  <View style={styles.or}>
    <View style={styles.line} />
    <Text style={styles.orText}>or</Text>
    <View style={styles.line} />
  </View>
);
