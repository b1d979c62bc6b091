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

/** The directory tells failures by name; the name travels as the record's description. */
export function fail(name: Failure, message: string): never {
  throw new Refusal(400, { code: 400, description: name, message });
}
