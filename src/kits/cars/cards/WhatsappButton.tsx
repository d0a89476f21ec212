import Ionicons from '@expo/vector-icons/Ionicons';

import { CardButton } from '@/components/buttons/CardButton';
import { styles } from '@/components/buttons/CardButton.styles';
import { shareCarOnWhatsapp } from '@/shell/shareOnWhatsapp';
import { Colors } from '@/theme';
import type { SharedCar } from '@/utils/shareLinks';
import { useAction } from '@/utils/useAction';

/** Shares the car; when WhatsApp doesn't take it, only the console is told. */
export function WhatsappButton({ car }: { car: SharedCar }) {
  const share = useAction(shareCarOnWhatsapp, (error) => console.warn('wp error:', error));
  return (
    <CardButton
      label="Share on WhatsApp"
      busy={share.busy}
      style={styles.whatsapp}
      onPress={() => share.run(car)}
    >
      <Ionicons name="logo-whatsapp" size={18} color={Colors.white} />
    </CardButton>
  );
}
