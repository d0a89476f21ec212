import type { ServiceListing } from '@/api/records';
import { serviceStatus } from '@/api/updateListing';
import type { SubmissionState } from '@/kits/listing/SubmissionBox';

/** Where a service stands on its way online. */
export function reviewState({ visible, status }: ServiceListing): SubmissionState | undefined {
  if (visible) return 'APPROVED';
  return status === serviceStatus.submission ? 'REVIEW_IN_PROGRESS' : undefined;
}
