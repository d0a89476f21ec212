import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { sendAndLook } from '@/api/lostAnswer';
import { showTaken } from '@/api/queryClient';
import type { LoanRequest, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { logEvent, ScreenNames, useLoadEvent } from '@/shell/analytics';
import { errorToast, successToast } from '@/utils/toasts';
import { useRowAction } from '@/utils/useRowAction';

import { BuyerWindow } from './BuyerWindow';
import { DocumentsWindow } from './DocumentsWindow';
import { LoanCard } from './LoanCard';
import { getrequestedLoans } from './loanRequests';

const FAILED = 'Something went erong';

const log = (event: string, fields?: object) => logEvent(event, ScreenNames.MY_VEHICLES_LOANS, { ...fields });

/** Requests for a loan on a car: a lender decides about them, everybody else follows how theirs stand. */
export function Loans({ user }: { user: UserAccount }) {
  const queryKey = ['loan requests', user.userId];
  const requests = useQuery({
    queryKey,
    queryFn: () => getrequestedLoans(user),
    meta: { errorToast: FAILED },
  });
  useRefetchOnFocus(requests.refetch);
  useLoadEvent(requests.data !== undefined, 'get_loans_mobile', ScreenNames.MY_VEHICLES_LOANS);

  const updateLoanRequest = useRowAction(
    async ({ id, eligible }: { id: string; eligible: boolean }) => {
      const isTaken = async () =>
        (await requests.refetch()).data?.some(
          (request) => request.id === id && request.eligible === eligible,
        );
      await sendAndLook(() => api.patch('loans', { id, eligible }), isTaken);
      await showTaken<LoanRequest[]>(queryKey, (list) =>
        list.map((request) => (request.id === id ? { ...request, eligible } : request)),
      );
      successToast(`Successfully ${eligible ? 'accepted' : 'rejected'} the request`);
      void log('update_loan_mobile_click', { id, eligible });
    },
    () => errorToast(FAILED),
  );

  const [open, setOpen] = useState<{ window: 'buyer' | 'papers'; request: LoanRequest }>();
  const getbuyer = (request: LoanRequest) => {
    setOpen({ window: 'buyer', request });
    void log('get_buyer_mobile_click');
  };
  const close = (event: string) => () => {
    setOpen(undefined);
    void log(event);
  };

  return (
    <>
      <RowList
        data={requests.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <LoanCard
            request={item}
            lender={
              user.role === 'loan' && {
                busy: updateLoanRequest.isBusy(item.id),
                onDecide: (eligible) => updateLoanRequest.run({ id: item.id, eligible }),
                onBuyer: () => getbuyer(item),
                onDocuments: () => setOpen({ window: 'papers', request: item }),
              }
            }
          />
        )}
        contentContainerStyle={styles.list}
        refreshControl={<PullToRefresh onRefresh={requests.refetch} />}
        ListEmptyComponent={
          <Loaded query={requests} empty="No Loans Found">
            {() => null}
          </Loaded>
        }
      />
      {open?.window === 'buyer' && (
        <BuyerWindow buyer={open.request} onClose={close('close_buyer_mobile_click')} />
      )}
      {open?.window === 'papers' && (
        <DocumentsWindow request={open.request} onClose={close('close_loan_docs_mobile_click')} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: END_SPACE } });
