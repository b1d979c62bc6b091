export const removeNumbers = (text: string) => text.replace(/[0-9]/g, '');

export const onlyNumbers = (text: string) => text.replace(/[^0-9]/g, '');

export const firstToUpper = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const clearDiacritics = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

export const removeAllWhiteSpace = (text: string) => text.replaceAll(' ', '');

export const firstName = (name: string | null | undefined) => name?.split(' ')[0] ?? '';
