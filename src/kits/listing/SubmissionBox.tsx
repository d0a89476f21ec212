import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Colors, Texts } from '@/theme';
import type { submissionState } from '@/utils/listingStatus';

export type SubmissionState = NonNullable<ReturnType<typeof submissionState>>;

interface Look {
  action?: 'Submit' | 'Resubmit' | 'View Listing';
  color: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  text: string;
}

const looks: Record<SubmissionState, Look> = {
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
  state?: SubmissionState;
  /** Without it there is nothing to press while the listing isn't online. */
  onSubmit?: () => void;
  onView: () => void;
}

/** How far a listing is on its way online, and what its owner can do about it. */
export function SubmissionBox({ state = 'SUBMISSION_REQUIRED', onSubmit, onView }: SubmissionBoxProps) {
  const { color, icon, title, text, action } = looks[state];
  const press = action === 'View Listing' ? onView : onSubmit;
  return (
    <View style={[styles.box, { backgroundColor: color }]}>
      <Ionicons name={icon} size={30} color={Colors.white} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      {action && press && (
        <UIButton text={action} size="small" containerStyle={styles.button} onPress={press} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: 12, padding: 14, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  title: { ...Texts.heading, color: Colors.white },
  text: { ...Texts.note, color: Colors.white },
  button: { width: 'auto', borderWidth: 1, borderColor: Colors.white, backgroundColor: 'transparent' },
});
