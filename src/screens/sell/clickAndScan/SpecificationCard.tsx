import { Text, View } from 'react-native';

import { CAR_ICON } from '@/assets';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { fullCarTitle } from '@/utils/format';

import { styles } from './ClickAndScan.styles';
import type { Specification } from './vin';

interface SpecificationCardProps {
  specification: Specification;
  uploading: boolean;
  onUpload: () => void;
  onClose: () => void;
}

export function SpecificationCard({ specification, uploading, onUpload, onClose }: SpecificationCardProps) {
  const { success, attributes = {} } = specification;
  return (
    <View style={styles.card}>
      {success ? (
        <>
          <Image source={CAR_ICON} style={styles.icon} contentFit="contain" />
          <Text style={styles.cardText}>{fullCarTitle(attributes)}</Text>
          <UIButton text="Upload" loading={uploading} onPress={onUpload} />
        </>
      ) : (
        <Text style={styles.cardText}>No Car Found!</Text>
      )}
      <CloseMark size={24} style={styles.close} disabled={uploading} onPress={onClose} />
    </View>
  );
}
