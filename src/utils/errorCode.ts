import { apiConstants } from '@constants/apiErrors';
import { isRecord } from './records';

/** The user directory's refusals have a code; what went wrong with a call of the backend is a text. */
export const errorCodeOf = (error: unknown) => String((isRecord(error) ? error.code : error) ?? '');

const connectionErrors = [apiConstants.NetworkError, 'NETWORK_ERROR', 'CONNECTION_ERROR', 'TIMEOUT_ERROR'];

export const isConnectionError = (code: string) => connectionErrors.includes(code);
