import { Refusal } from '../../core/refusal';

type Failure =
  | 'CodeMismatchException'
  | 'InvalidParameterException'
  | 'InvalidPasswordException'
  | 'LimitExceededException'
  | 'NotAuthorizedException'
  | 'PasswordResetRequiredException'
  | 'ResourceNotFoundException'
  | 'UserNotConfirmedException'
  | 'UserNotFoundException';

/** Throws a failure of the user directory. Its name is sent as the error's description. */
export function fail(name: Failure, message: string): never {
  throw new Refusal(400, { code: 400, description: name, message });
}
