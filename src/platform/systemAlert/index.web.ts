import type { SystemAlert } from './types';

export const systemAlert: SystemAlert = (title, message, choice) => {
  const text = message ? `${title}\n\n${message}` : title;
  if (!choice) window.alert(text);
  else if (window.confirm(text)) choice.onAccept();
  else choice.onDeny?.();
};
