import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { errorText } from '@/api/errors';
import type { VehicleType } from '@/api/records';
import { MOTORBIKE_ICON, SCOOTER_ICON } from '@/assets';
import { ChoiceButtons } from '@/components/buttons/ChoiceButtons';
import { UIButton } from '@/components/buttons/UIButton';
import { Field } from '@/components/fields/Field';
import { Image } from '@/components/media/Image';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { Section } from '@/components/page/Section';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';
import { askSignIn, navigate } from '@/shell/navigation';
import { useStillHere } from '@/utils/useStillHere';
import { useStore } from '@/store';
import { isSignedOut } from '@/store/user';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';
import { onWhatsappUpload } from '@/kits/listing/whatsapp/onWhatsappUpload';
import {
  choose,
  createListing,
  findVehicle,
  isChosen,
  isListed,
  nothingChosen,
  numberRules,
  type Vehicle,
} from '@/kits/listing/vehicle';

import { ChecklistDialog } from './ChecklistDialog';
import { ChoiceLists } from './ChoiceLists';
import { styles } from './SellScreen.styles';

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

interface VehicleFormProps {
  /** What the camera has read; "" without it. */
  scanned: string;
  /** The seller has what a listing needs at hand. */
  hasThings: boolean;
  setHasThings: (hasThings: boolean) => void;
  onTyping: (typing: boolean) => void;
}

/** Finds the vehicle by its number, or has the seller pick it from lists, and starts its listing. */
export function VehicleForm({ scanned, hasThings, setHasThings, onTyping }: VehicleFormProps) {
  const user = useStore((state) => state.user.user);
  const mustSignIn = useStore((state) => isSignedOut(state) || (!state.user.user && state.user.failed));
  const number = useField({ ...numberRules, initial: scanned });
  const [vehicleType, setVehicleType] = useState<VehicleType>('car');
  const [byHand, setByHand] = useState(false);
  const [chosen, setChosen] = useState(nothingChosen);
  /** While there is one, it's on view with what its listing needs. */
  const [vehicle, setVehicle] = useState<Vehicle>();
  const isHere = useStillHere();

  const search = useAction(
    async () => {
      const vin = number.value;
      const answer = byHand ? (await isListed(vin)) || chosen : await findVehicle(vin);
      if (!isHere()) return;
      if (answer === true) return errorToast('Car Already in Inventory');
      setVehicle(answer);
      const event = byHand ? { vin } : { vin, vehicleType };
      logEvent(`${SellEvents.SELL_SEARCH_CAR}_mobile_click`, ScreenNames.SELL_VIN_SEARCH, event);
    },
    (error) => {
      if (!isHere()) return;
      if (!byHand) return setByHand(true);
      errorToast(errorText(error, 'error'));
      setVehicle(chosen);
    },
  );

  const upload = useAction(
    async () => {
      if (!user) return errorToast('Need To Login First!');
      const { userId } = user;
      const vin = number.value;
      const carId = await createListing({ vin, userId, vehicleType, chosen: byHand ? chosen : undefined });
      successToast('Vehicle Upload Initiated');
      const event = { userId, vin, vehicleType };
      logEvent(`${SellEvents.SELL_UPLOAD_CAR}_mobile_click`, ScreenNames.SELL_VIN_SEARCH, event);
      return carId;
    },
    (error) => errorToast(errorText(error, 'error')),
    (carId) => {
      if (!carId) return;
      setVehicle(undefined);
      navigate('CarUpload', { carId });
    },
  );

  const busy = search.busy || upload.busy;
  const backToNumber = () => {
    setByHand(false);
    setChosen(nothingChosen);
  };
  const startAnew = () => {
    number.reset('');
    setVehicleType('car');
    backToNumber();
    setVehicle(undefined);
  };

  return (
    <Section style={styles.form}>
      <ChoiceButtons
        look="outlined"
        label="Vehicle type"
        options={vehicleTypes}
        value={vehicleType}
        disabled={busy}
        onChange={(type) => {
          setVehicleType(type);
          setChosen(nothingChosen);
        }}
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
            if (byHand) backToNumber();
            number.input.onChangeText(text);
            const vin = text.toUpperCase();
            if (vin)
              logEvent(`${SellEvents.SELL_VIN_MOBILE}_mobile_click`, ScreenNames.SELL_VIN_SEARCH, { vin });
          }}
          onFocus={() => {
            backToNumber();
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
          vehicleType={vehicleType}
          chosen={chosen}
          disabled={busy}
          onChoose={(change) => setChosen((before) => choose(before, change))}
        />
      )}
      {mustSignIn ? (
        <UIButton text="Login to Continue" size="large" onPress={askSignIn} />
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
        onPress={() => navigate('Scan')}
      />
      <ChecklistDialog
        vehicle={vehicle}
        vehicleType={vehicleType}
        hasThings={hasThings}
        setHasThings={setHasThings}
        uploading={upload.busy}
        onUpload={upload.run}
        onHide={() => setVehicle(undefined)}
        onClose={startAnew}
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
