import { html } from 'hono/html';
import { toQR } from 'toqr';

/** Draws a text as a QR code with a single path. */
export function qrCode(text: string) {
  const dots = toQR(text);
  const width = Math.sqrt(dots.length);
  const path = [...dots]
    .map((dot, i) => (dot ? `M${i % width} ${Math.floor(i / width)}h1v1h-1z` : ''))
    .join('');
  return html`<svg viewBox="-2 -2 ${width + 4} ${width + 4}" role="img" aria-label="QR ${text}">
    <path d="${path}" /></svg>`;
}
