import { API_ERROR_CODES } from '@constants/apiErrorCodes';

/** The codes without a sentence of their own. */
const codes = [
  1001, 1002, 1003, 1004, 1005, 1006, 1008, 1009, 1012, 1014, 1019, 1020, 1021, 1022, 1025, 1027, 1028, 1029,
  1030, 1032, 1035, 1036, 1037, 1046, 1054, 1056, 1057, 1060, 1061, 1062, 1063, 1064, 1065, 1066, 1067, 1070,
  1074, 1075, 1078, 1079, 1084, 1086, 1089,
] as const;

type CodeKey = `e${(typeof codes)[number]}`;

/** What customers read for these in every country: the code's name. */
export const codeNames = Object.fromEntries(
  codes.map(code => [`e${code}`, API_ERROR_CODES[`e${code}`]]),
) as Readonly<Record<CodeKey, string>>;
