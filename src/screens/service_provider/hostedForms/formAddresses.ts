import { WEB_APP_URL } from '@/config';
import { readSiteAddress } from '@/utils/site';

/** The site's own forms for a service: how they are opened, and what the address tells that a form has moved on to. */

const EDIT = 'service/service-edit';
const ADD = 'services/mobile-add';
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/** Holds the user's token, so it's never logged. */
export const editFormUrl = (id: string, userId: string, token: string) =>
  `${WEB_APP_URL}${EDIT}/${encodeURIComponent(id)}?${new URLSearchParams({ userId, token })}`;

export const addFormUrl = (category: string, email: string) =>
  `${WEB_APP_URL}${ADD}?${new URLSearchParams({ id: category, userId: email })}`;

/** Any other page of the site comes after the form. */
export function hasLeftEditForm(address: string) {
  const path = readSiteAddress(address)?.pathname;
  return path !== undefined && !path.includes(EDIT);
}

/** The listing that the add form has made. */
export function newServiceId(address: string) {
  const path = readSiteAddress(address)?.pathname ?? '';
  const id = path.split('/')[3] ?? '';
  return UUID.test(id) && !path.includes(ADD) ? id : undefined;
}
