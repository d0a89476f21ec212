import dayjs from 'dayjs';
import { useState, type CSSProperties } from 'react';

import { Colors } from '@/theme';

import type { DatePressProps } from './DatePress';

const formats = { date: 'YYYY-MM-DD', time: 'HH:mm' };

/**
 * The browser's own date or time input, unseen above what shows the value. A browser doesn't tell when its picker is
 * dismissed: emptying the input is what cancels. Some have no picker for times: there the input itself takes the hours
 * and minutes, and shows while it has the focus.
 */
export function DatePress(props: DatePressProps) {
  const { mode, label, value, minimum, maximum, onOpen, onPick, onCancel } = props;
  const [typing, setTyping] = useState(false);
  const show = () => setTyping(mode === 'time');
  const written = (date?: Date) => (date ? dayjs(date).format(formats[mode]) : undefined);
  const pick = (text: string) => {
    if (text === '') return onCancel?.();
    const day = dayjs(value ?? new Date()).format(formats.date);
    const picked = dayjs(mode === 'date' ? text : `${day}T${text}`);
    // Typed years pass through 0002 and 0020.
    if (picked.isValid() && picked.year() >= 1000) onPick(picked.toDate());
  };
  return (
    <input
      type={mode}
      aria-label={label}
      value={written(value) ?? ''}
      min={mode === 'date' ? written(minimum) : undefined}
      max={mode === 'date' ? written(maximum) : undefined}
      style={typing ? { ...cover, ...shown } : cover}
      onFocus={show}
      onBlur={() => setTyping(false)}
      onClick={({ currentTarget }) => {
        // Safari on a computer doesn't tell of the focus that a mouse gives.
        show();
        onOpen?.();
        // Refused inside frames of another origin; the input can still be typed into.
        try {
          currentTarget.showPicker();
        } catch {
          currentTarget.focus();
        }
      }}
      onChange={({ target }) => pick(target.value)}
    />
  );
}

const cover: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  opacity: 0,
  cursor: 'pointer',
};
const shown: CSSProperties = {
  opacity: 1,
  boxSizing: 'border-box',
  paddingLeft: 8,
  borderRadius: 10,
  background: Colors.white,
  font: '16px Poppins-Regular',
};
