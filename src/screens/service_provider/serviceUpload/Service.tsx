import { ScrollView, StyleSheet } from 'react-native';

import type { ServiceListing } from '@/api/records';
import { END_SPACE } from '@/components/page/floating';
import { SubmissionBox } from '@/kits/listing/SubmissionBox';
import { ServiceBody } from '@/kits/services/page/ServiceBody';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';

import { reviewState } from './reviewState';

/** A service as buyers will see it, for its provider, who has submitted it by then. */
export function Service({ service }: { service: ServiceListing }) {
  useRegisterScreen(ScreenNames.SERVICE_SERVICE_DETAIL);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <SubmissionBox
        state={reviewState(service)}
        onView={() => navigate('ServiceDetails', { id: service.id })}
      />
      <ServiceBody service={service} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: END_SPACE, backgroundColor: Colors.white },
});
