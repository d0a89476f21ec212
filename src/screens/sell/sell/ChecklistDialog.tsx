import Ionicons from '@expo/vector-icons/Ionicons';
import { ScrollView, Text, View } from 'react-native';

import type { VehicleType } from '@/api/records';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { UICheckbox } from '@/components/fields/UICheckbox';
import { Image } from '@/components/media/Image';
import { CustomUIModal } from '@/components/overlays/CustomUIModal';
import { brandLogo, type Vehicle } from '@/kits/listing/vehicle';
import { Colors } from '@/theme';
import { fullCarTitle } from '@/utils/format';

import { styles } from './ChecklistDialog.styles';

const things = ['Vehicle Details', 'High-Quality Images of the Car', 'Payments For Faster Sale'];

interface ChecklistDialogProps {
  vehicle?: Vehicle;
  vehicleType: VehicleType;
  hasThings: boolean;
  setHasThings: (hasThings: boolean) => void;
  uploading: boolean;
  onUpload: () => void;
  /** Back: the form stays as it is. */
  onHide: () => void;
  /** The cross: another vehicle is wanted. */
  onClose: () => void;
}

/** The vehicle that was found, and what the seller needs at hand before its listing starts. */
export function ChecklistDialog(props: ChecklistDialogProps) {
  const { vehicle, vehicleType, hasThings, setHasThings, uploading, onUpload, onHide, onClose } = props;
  if (!vehicle) return null;
  return (
    <CustomUIModal
      aria-label="Before you list your vehicle"
      dealWithOutBuy
      modalVisible
      setModalVisible={onHide}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={brandLogo(vehicle, vehicleType)} style={styles.logo} contentFit="contain" />
        <Text role="heading" style={styles.title}>
          {fullCarTitle(vehicle)}
        </Text>
        {things.map((thing) => (
          <View key={thing} style={styles.thing}>
            <Ionicons
              name={hasThings ? 'checkmark-circle' : 'information-circle'}
              size={22}
              color={hasThings ? Colors.green : Colors.yellow}
            />
            <Text style={styles.thingText}>{thing}</Text>
          </View>
        ))}
        <UICheckbox
          checked={hasThings}
          title="Make sure you have the following things ready before uploading your car"
          containerStyle={styles.box}
          titleStyle={styles.boxText}
          onPress={() => setHasThings(!hasThings)}
        />
        <UIButton
          text="Upload"
          size="large"
          loading={uploading}
          disabled={uploading || !hasThings}
          onPress={onUpload}
        />
        <Text style={styles.note}>
          {`Vantrel uses a third-party data provider to verify your ${vehicleType} ownership and history before approving your listing.`}
        </Text>
      </ScrollView>
      <CloseMark size={24} style={styles.close} disabled={uploading} onPress={onClose} />
    </CustomUIModal>
  );
}
