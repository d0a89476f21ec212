import type { UnknownAction } from '@reduxjs/toolkit';

import { errorText, required } from '@/api/errors';
import { listOf, number, record, text, type Found } from '@/api/fields';
import { api } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';

import { action } from './action';
import { every, newest, type TaskTools } from './tasks';

const entry = record({ orderId: text, status: number });
type Entry = Found<typeof entry>;
interface Flags {
  loading?: boolean;
  showList?: boolean;
  success?: boolean;
  error?: string | boolean;
}
type Report<List extends string> = Flags & Record<List, Entry[]>;

/** Dealer reports: nine slices of one make. Below the helpers, every line is one report, or one of its tasks. */
const responses = (stem: string) => ({
  response: action(`${stem}_RESPONSE`, (response: Entry[]) => ({ response })),
  failed: action(`${stem}_FAILED`, (error?: string) => ({ error })),
});
const fetching = <Args extends unknown[], Fields extends object>(
  stem: string,
  fields: (...args: Args) => Fields,
) => ({
  request: action(`${stem}_REQUEST`, fields),
  ...responses(stem),
});
const updating = (stem: string) => ({
  request: action(`${stem}_REQUEST`, (orderId: string, data: Entry) => ({ orderId, data })),
  response: action(`${stem}_RESPONSE`, (orderId: string, response: Entry) => ({ orderId, response })),
  failed: action(`${stem}_FAILED`, (error?: string) => ({ error })),
});

const byDates = (fromDate: unknown, toDate: unknown, data: unknown) => ({ fromDate, toDate, data });
const byVin = (vin: string) => ({ vin });
const byData = (data: unknown) => ({ data });

const getUserReports = fetching('GET_USER_REPORTS', byData);
const updateReports = updating('UPDATE_USER_REPORTS');
export const updateSearchReports = action('UPDATE_SEARCH_REPORTS', (data: Entry[]) => ({ data }));
const getUserSoldReport = fetching('GET_USER_SOLD_REPORT', byDates);
const updateSoldReport = updating('UPDATE_USER_SOLD_REPORT');
const searchSoldReport = fetching('SEARCH_SOLD_REPORT', byVin);
const getUserWishlistReport = fetching('GET_USER_WISHLIST_REPORT', byDates);
const updateWishlistReport = updating('UPDATE_USER_WISHLIST_REPORT');
const searchWishlistReport = fetching('SEARCH_WISHLIST_REPORT', byVin);
const getVehicleWorklistReport = fetching('GET_VEHICLE_WORKLIST_REPORT', byDates);
const getVehicleOnlinelistReport = fetching('GET_VEHICLE_ONLINELIST_REPORT', byDates);
const getSaleSummary = fetching('GET_SALE_SUMMARY', byDates);
const getSaleVehiclesSummary = fetching('GET_SALE_VEHICLES_SUMMARY', (carids: string[], data: unknown) => ({
  carids,
  data,
}));
const getQualityControllistReport = fetching('GET_QUALITY_CONTROLLIST_REPORT', byDates);
const getUserPreSoldReport = fetching('GET_USER_PRE_SOLD_REPORT', byDates);
const addLoanDetails = fetching('ADD_LOAN_DETAILS', byData);

export const {
  request: getUserReportsRequest,
  response: getUserReportsResponse,
  failed: getUserReportsFailed,
} = getUserReports;
export const {
  request: updateReportsRequest,
  response: updateReportsResponse,
  failed: updateReportsFailed,
} = updateReports;
export const {
  request: getUserSoldReportRequest,
  response: getUserSoldReportResponse,
  failed: getUserSoldReportFailed,
} = getUserSoldReport;
export const {
  request: updateSoldReportRequest,
  response: updateSoldReportResponse,
  failed: updateSoldReportFailed,
} = updateSoldReport;
export const {
  request: searchSoldReportRequest,
  response: searchSoldReportResponse,
  failed: searchSoldReportFailed,
} = searchSoldReport;
export const {
  request: getUserWishlistReportRequest,
  response: getUserWishlistReportResponse,
  failed: getUserWishlistReportFailed,
} = getUserWishlistReport;
export const {
  request: updateWishlistReportRequest,
  response: updateWishlistReportResponse,
  failed: updateWishlistReportFailed,
} = updateWishlistReport;
export const {
  request: searchWishlistReportRequest,
  response: searchWishlistReportResponse,
  failed: searchWishlistReportFailed,
} = searchWishlistReport;
export const {
  request: getVehicleWorklistReportRequest,
  response: getVehicleWorklistReportResponse,
  failed: getVehicleWorklistReportFailed,
} = getVehicleWorklistReport;
export const {
  request: getVehicleOnlinelistReportRequest,
  response: getVehicleOnlinelistReportResponse,
  failed: getVehicleOnlinelistReportFailed,
} = getVehicleOnlinelistReport;
export const {
  request: getSaleSummaryRequest,
  response: getSaleSummaryResponse,
  failed: getSaleSummaryFailed,
} = getSaleSummary;
export const {
  request: getSaleVehiclesSummaryRequest,
  response: getSaleVehiclesSummaryResponse,
  failed: getSaleVehiclesSummaryFailed,
} = getSaleVehiclesSummary;
export const {
  request: getQualityControllistReportRequest,
  response: getQualityControllistReportResponse,
  failed: getQualityControllistReportFailed,
} = getQualityControllistReport;
export const {
  request: getUserPreSoldReportRequest,
  response: getUserPreSoldReportResponse,
  failed: getUserPreSoldReportFailed,
} = getUserPreSoldReport;
export const {
  request: addLoanDetailsRequest,
  response: addLoanDetailsResponse,
  failed: addLoanDetailsFailed,
} = addLoanDetails;

type Fetching = ReturnType<typeof responses> & { request: { match: (received: unknown) => boolean } };
interface Families {
  get: Fetching;
  update?: ReturnType<typeof updating>;
  search?: Fetching;
}

function report<List extends string>(list: List, { get, update, search }: Families) {
  const initialState = {
    loading: false,
    showList: false,
    success: false,
    error: false,
    [list]: [],
  } as Report<List>;
  return (state: Report<List> | undefined = initialState, received: UnknownAction): Report<List> => {
    if (get.request.match(received)) return { ...state, loading: true, error: '' };
    if (get.response.match(received))
      return { ...state, loading: false, success: true, [list]: received.response };
    if (get.failed.match(received)) return { ...state, loading: false, success: true };
    if (update?.response.match(received)) {
      const { orderId, response } = received;
      const entries = state[list].map((entry) => (entry.orderId === orderId ? response : entry));
      return { ...state, error: '', [list]: entries };
    }
    if (update?.failed.match(received)) return { ...state, error: received.error };
    if (search?.request.match(received)) return { ...state, loading: true };
    if (search?.response.match(received))
      return { ...state, loading: false, error: '', [list]: received.response };
    if (search?.failed.match(received)) return { ...state, loading: false, error: received.error };
    return state;
  };
}

const allReports = report('reports', { get: getUserReports, update: updateReports });
export const reportSlices = {
  reports: (state: Report<'reports'> | undefined, received: UnknownAction) =>
    updateSearchReports.match(received) ? { reports: received.data } : allReports(state, received),
  soldreport: report('soldreportdata', {
    get: getUserSoldReport,
    update: updateSoldReport,
    search: searchSoldReport,
  }),
  wishlistreport: report('wishlistdata', {
    get: getUserWishlistReport,
    update: updateWishlistReport,
    search: searchWishlistReport,
  }),
  VehicleWorklist: report('vehicleWorklistdata', { get: getVehicleWorklistReport }),
  VehicleOnlinelist: report('vehicleonlinedata', { get: getVehicleOnlinelistReport }),
  SaleSummary: report('salesummarydata', { get: getSaleSummary }),
  SaleVehiclesSummary: report('salesummaryvehiclesdata', { get: getSaleVehiclesSummary }),
  QualityControlList: report('qualitylistdata', { get: getQualityControllistReport }),
  PreSoldReport: report('presoldreportdata', { get: getUserPreSoldReport }),
};

for (const { response } of [updateReports, updateSoldReport, updateWishlistReport]) {
  every(response, { run: () => successToast('Order Updated Successfully') });
}

const isOnline = ({ status }: Entry) => status === 22 || status === 23;

/** Columns: the report, its path, its name in the failure text, which entries it shows. */
const fetches = [
  [getUserReports, 'soldreport.json', 'Reports'],
  [getUserSoldReport, 'reports/soldreport', 'SoldReport'],
  [getUserWishlistReport, 'reports/wishlist', 'WishlistReport'],
  [
    getVehicleWorklistReport,
    'reports/vehicleworklist',
    'Vehicle Work list',
    (entry: Entry) => !isOnline(entry),
  ],
  [getVehicleOnlinelistReport, 'reports/vehicleonlinelist', 'Vehicle Online list', isOnline],
  [getSaleSummary, 'reports/salesummary', 'Sale Summary'],
  [getQualityControllistReport, 'reports/qualitylist', 'Quality Control list'],
  [getUserPreSoldReport, 'reports/presoldreport', 'PreSoldReport'],
] as const;

const readEntries = (list: unknown) => required(listOf(entry)(list));

const store = async (
  { response }: Fetching,
  entries: Promise<unknown>,
  { dispatch, wait }: TaskTools,
  shown: (entry: Entry) => boolean = () => true,
) => dispatch(response(readEntries(await wait(entries)).filter(shown)));

const failWith =
  ({ failed }: Fetching, name: string) =>
  (_: unknown, { dispatch }: TaskTools) => {
    dispatch(failed());
    errorToast(`Couldn't get ${name}`);
  };

for (const [family, path, name, shown] of fetches) {
  newest(family.request, {
    run: (_, tools) => store(family, api.get(path), tools, shown),
    failed: failWith(family, name),
  });
}

newest(getSaleVehiclesSummary.request, {
  run: ({ carids }, tools) =>
    store(getSaleVehiclesSummary, api.post('reports/salesummary', { carids }), tools),
  failed: failWith(getSaleVehiclesSummary, 'Sale Summary'),
});

for (const [family, path] of [
  [searchSoldReport, 'reports/soldreport/search'],
  [searchWishlistReport, 'reports/wishlistreport/search'],
] as const) {
  newest(family.request, {
    run: async ({ vin }, tools) => {
      await store(
        family,
        api.get(path, { vin }).then(({ Item }) => Item),
        tools,
      );
      successToast('Search Response populated successfully');
    },
    failed: (_, { dispatch }, error) => {
      errorToast(errorText(error, 'error'));
      dispatch(family.failed());
    },
  });
}

newest(addLoanDetails.request, {
  run: async ({ data }, { dispatch, wait }) => {
    dispatch(addLoanDetails.response(readEntries(await wait(api.post('loanapplication', data)))));
    successToast('Loan Details Added Successfully');
  },
  failed: () => errorToast("Couldn't get loan details response"),
});
