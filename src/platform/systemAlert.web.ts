import { enqueueAlert } from './alerts';

export const systemAlert = (title: string, message = '', buttons: readonly string[] = ['OK']) =>
  enqueueAlert({ title, message, buttons });
