import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { navigate } from '@/shell/navigation';
import { Colors, Texts } from '@/theme';
import { submissionState } from '@/utils/listingStatus';

type State = NonNullable<ReturnType<typeof submissionState>>;

interface Look {
  action?: 'Submit' | 'Resubmit' | 'View Listing';
  color: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  text: string;
}

const looks: Record<State, Look> = {
  REVIEW_IN_PROGRESS: {
    color: Colors.skyBlue,
    icon: 'refresh-circle',
    title: 'Review in Progress',
    text: 'This vehicle being reviewed by vantrel. We will notify you when the review is complete.',
  },
  FOUND_A_PROBLEM: {
    action: 'Resubmit',
    color: Colors.lightRed,
    icon: 'alert-circle',
    title: 'We found a problem',
    text: 'We found a problem during review. Instructions for addressing this issue have been sent to you.',
  },
  APPROVED: {
    action: 'View Listing',
    color: Colors.green,
    icon: 'checkmark-circle',
    title: 'Approved and Listed',
    text: 'Congratulations! You vehicle has been approved and listed on vantrel.',
  },
  SUBMISSION_REQUIRED: {
    action: 'Submit',
    color: Colors.purple,
    icon: 'checkmark',
    title: 'Submission Required',
    text: 'All information must be reviewed before listed on vantrel.',
  },
};

interface SubmissionBoxProps {
  listing: CarListing;
  onSubmit: () => void;
}

/** How far a listing is on its way online, and what its seller can do about it. */
export function SubmissionBox({ listing, onSubmit }: SubmissionBoxProps) {
  const look = looks[submissionState(listing, true) ?? 'SUBMISSION_REQUIRED'];
  const { color, icon, title, text, action } = look;
  const press = () => (action === 'View Listing' ? navigate('Car', { carId: listing.carId }) : onSubmit());
  return (
    <View style={[styles.box, { backgroundColor: color }]}>
      <Ionicons name={icon} size={30} color={Colors.white} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      {action && <UIButton text={action} size="small" containerStyle={styles.button} onPress={press} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: 12, padding: 14, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  title: { ...Texts.heading, color: Colors.white },
  text: { ...Texts.note, color: Colors.white },
  button: { borderWidth: 1, borderColor: Colors.white, backgroundColor: 'transparent' },
});
