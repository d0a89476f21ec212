import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { holdSender, sendAgain } from '@/api/lostAnswer';
import { api } from '@/api/request';
import { uploadFile } from '@/api/uploads';
import { REPORTS } from '@/kits/certification/useCertification';
import type { PickedFile } from '@/platform/mediaPicker';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { missingIn, photosToStore, photoStored, toReport, type Edit } from './checklist';
import { keepSave, type LoadedChecklist } from './readChecklist';

/** The answers of one visit, and the save that each step makes of all of them. */
export function useChecklist({ car, tabs, start }: LoadedChecklist) {
  const client = useQueryClient();
  const [checklist, setChecklist] = useState(start);
  /** For a save, which outlasts the drawing in which it was started. */
  const latest = useRef(start);
  const [saved, setSaved] = useState(start);
  const [finished, setFinished] = useState(false);
  const [tab, setTab] = useState(tabs[0]!.value);

  const edit = (change: Edit) => {
    latest.current = change(latest.current);
    setChecklist(latest.current);
  };

  /** One after another, those too that are attached meanwhile. Gives how many are still to be stored. */
  async function storePhotos() {
    const failed = new Set<string>();
    const next = () => photosToStore(latest.current).find(({ uri }) => !failed.has(uri));
    for (let photo = next(); photo; photo = next()) {
      const address = await storePhoto(photo, car.vin);
      if (address) edit(photoStored(photo, address));
      else failed.add(photo.uri);
    }
    return failed.size;
  }

  async function sendAll() {
    const lack = missingIn(latest.current, tab);
    if (lack) return errorToast(lack);
    const next = tabs[tabs.findIndex(({ value }) => value === tab) + 1];
    const checkSender = holdSender();
    const missing = await storePhotos();
    checkSender();
    const finishes = !next && missing === 0;

    const sent = latest.current;
    const data = toReport(sent);
    const status = finishes ? 'completed' : undefined;
    const { carId, vin } = car;
    await sendAgain(() => api.post(REPORTS, { carId, vin, data, status }));
    logEvent('submit_conditions_mobile_click', ScreenNames.ADD_CONDITION, { ...data });

    if (missing > 0) {
      errorToast("Couldn't upload all photos. The next save tries again.");
    } else {
      successToast('Conditions Updated !!');
      setSaved(sent);
    }
    if (next) setTab(next.value);
    if (!finishes) return;
    // The car has left one list for another.
    void client.invalidateQueries({ queryKey: ['inventory'] });
    setFinished(true);
  }

  const save = useAction(
    () => {
      const sent = sendAll();
      keepSave(car.carId, sent);
      return sent;
    },
    () => errorToast(SOMETHING_WENT_WRONG),
  );

  return {
    checklist,
    edit,
    tab,
    setTab,
    isLast: tab === tabs.at(-1)?.value,
    isReady: !missingIn(checklist, tab),
    unsaved: checklist !== saved,
    finished,
    saving: save.busy,
    save: save.run,
  };
}

/** The photo's address, or nothing: the answers are worth saving without it. */
async function storePhoto({ uri, name, type }: PickedFile, vin = '') {
  try {
    return await uploadFile({ uri, type, key: `carcertification/${vin}/${Date.now()}${name}` });
  } catch (error) {
    console.warn('A photo of the checklist was not stored:', error);
  }
}
