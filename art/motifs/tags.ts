const chilli = 'M1.2-4.8C2.8-3.5 3.2 1.5-1.7 6.3c-.6.5-1.3-.1-1-.8C-.6 1.5-1.4-2-.6-4.5z';
const stem = 'M.3-5.2C.2-6.3.8-7 1.8-7.2';

/** One to three chillies side by side on a grid of 16. */
export const chillies = (count: 1 | 2 | 3, color: string) => {
  const step = count === 3 ? 4.9 : 5.6;
  const from = 8.3 - ((count - 1) * step) / 2;
  return Array.from({ length: count }, (_, i) => {
    const x = Math.round((from + i * step) * 10) / 10;
    return `<g transform="translate(${x} 8.4)"><path d="${chilli}" fill="${color}"/><path d="${stem}" stroke="${color}" stroke-width="1.4" stroke-linecap="round" fill="none"/></g>`;
  }).join('');
};

/** A leaf on a grid of 16, like the two signs below. */
export const leaf = (color: string) =>
  `<path d="M3.5 11.5C2 5.5 6.5 2 14 2c.4 7.5-3.2 12.3-9 10.9L8.8 8.3a.6.6 0 0 0-.9-.8z" fill="${color}"/><path d="M2.3 14.2 4.7 11.5" stroke="${color}" stroke-width="1.5" stroke-linecap="round"/>`;

export const sprout = (color: string) =>
  `<path d="M8 14.2V9" stroke="${color}" stroke-width="1.6" stroke-linecap="round"/><path d="M7.8 10.2C3.7 10.5 1.3 8 1.2 3.5 5.5 3.4 8 5.8 7.8 10.2zM8.5 7.8C8.2 4.3 10.5 1.8 14.8 1.8 15 6 12.5 8.3 8.5 7.8z" fill="${color}"/>`;
