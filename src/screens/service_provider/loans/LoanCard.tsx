import type { LoanRequest } from '@/api/records';
import { ActionCard, type CardAction } from '@/components/lists/ActionCard';
import { RowLine } from '@/components/lists/PictureRow';
import { DecisionTag } from '@/components/page/DecisionTag';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { carTitle, formatCurrency } from '@/utils/format';
import { carPrice } from '@/utils/prices';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import { isClosed } from './loanRequests';

interface Lender {
  /** A decision is being sent. */
  busy: boolean;
  onDecide: (eligible: boolean) => void;
  onBuyer: () => void;
  onDocuments: () => void;
}

interface LoanCardProps {
  request: LoanRequest;
  /** What a lender can do; others see how the request stands. */
  lender: Lender | false;
}

export function LoanCard({ request, lender }: LoanCardProps) {
  const { carId, thumbnail, attributes, amount = 0, date } = request;
  const price = carPrice(request);
  const open = () => {
    navigate('Car', { carId, screen: 'Loans' });
    void logEvent('view_loan_car_mobile_click', ScreenNames.MY_VEHICLES_LOANS, { carId });
  };
  return (
    <ActionCard
      title={carTitle(attributes)}
      source={thumbnail}
      onPress={open}
      actions={lender ? actionsOf(request, lender) : []}
    >
      <RowLine>Car Amount: {price ? formatCurrency(price) : '-'}</RowLine>
      <RowLine strong>Loan Amount: {formatCurrency(amount)}</RowLine>
      {date !== undefined && (
        <RowLine icon="calendar-outline">
          {getFullDate(date)} {formatAMPM(date)}
        </RowLine>
      )}
      {!lender && <DecisionTag accepted={request.eligible} />}
    </ActionCard>
  );
}

/** A decision can be changed at any time, until the car is gone. */
function actionsOf(request: LoanRequest, { busy, onDecide, onBuyer, onDocuments }: Lender): CardAction[] {
  const { eligible } = request;
  const closed = isClosed(request);
  const locked = closed || busy;
  return [
    {
      text: eligible ? 'Accepted' : 'Accept',
      icon: 'checkmark-circle',
      color: eligible ? Colors.green : undefined,
      disabled: locked,
      onPress: () => onDecide(true),
    },
    {
      text: eligible === false ? 'Rejected' : 'Reject',
      icon: 'close-circle',
      color: eligible === false ? Colors.lightRed : undefined,
      disabled: locked,
      onPress: () => onDecide(false),
    },
    { text: 'Buyer', icon: 'person-circle', disabled: closed, onPress: onBuyer },
    { text: 'View Docs', icon: 'folder-open', onPress: onDocuments },
  ];
}
