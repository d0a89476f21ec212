import { StyleSheet, Text } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

const labels: Partial<Record<string, string>> = {
  SERVICE_COMPLETED: 'Completed',
  SCHEDULE_PENDING_SERVICE: 'Schedule Pending',
  OTP_VERIFIED: 'Otp Verified',
  OTP_GENERATED: 'Otp Generated',
  ORDER_SCHEDULED: 'Order Scheduled',
};

/** A code without a label is one already. */
export const getStatus = (status = '') => labels[status] ?? status;

/** How far an order of a car or a service has come. */
export function OrderStatus({ status }: { status?: string }) {
  const label = getStatus(status);
  return <Text style={[styles.pill, label === 'Completed' && styles.completed]}>{label}</Text>;
}

const styles = StyleSheet.create({
  pill: {
    ...Texts.fine,
    ...Fonts.fontMedium,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.black,
    backgroundColor: Colors.yellowAlert,
  },
  completed: { color: Colors.white, backgroundColor: Colors.lightGreen },
});
