import { requiredText } from '@/api/errors';
import { api, type Query } from '@/api/request';
import { getBlob } from '@/platform/files';
import { saveAndOpen } from '@/platform/saveAndOpen';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

const TYPE = 'application/pdf';

interface Pdf {
  /** Answers with the document as base64 text. */
  path: string;
  query: Query;
  /** Without its ending. */
  name: string;
}

/** Has the server write a document, keeps it on the device and opens it. */
export function usePdf(failed: string) {
  const load = async ({ path, query }: Pdf) =>
    getBlob(`data:${TYPE};base64,${requiredText(await api.get(path, query))}`);
  return useAction(
    (pdf: Pdf) => saveAndOpen({ name: `${pdf.name}.pdf`, type: TYPE, load: () => load(pdf) }),
    () => errorToast(failed),
  );
}
