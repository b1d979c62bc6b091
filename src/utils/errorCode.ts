import { apiConstants } from '@constants/apiErrors';
import { isRecord } from './records';

/**
 * Returns the code of a failure. The user directory's errors are records with a code, those of backend calls are texts.
 */
export const errorCodeOf = (error: unknown) => String((isRecord(error) ? error.code : error) ?? '');

const connectionErrors = [apiConstants.NetworkError, 'NETWORK_ERROR', 'CONNECTION_ERROR', 'TIMEOUT_ERROR'];

export const isConnectionError = (code: string) => connectionErrors.includes(code);
