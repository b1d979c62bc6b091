/*
 * Serves the whole user directory from a single POST path, as Cognito does. A header names the
 * operation, run looks it up and checks the client, and the operation gets the unparsed body.
 * Failures arrive here as thrown refusals and leave as the __type and message that sign-in
 * libraries read.
 */
import type { Area } from '../../core/area';
import { Refusal } from '../../core/refusal';
import { Reply } from '../../core/reply';
import type { Scene } from '../../core/scene';
import { service } from '../../core/service';
import { fail } from './failure';
import { operations } from './operations';
import { clientOf } from './tokens';

/**
 * Captures the bare operation name: "AWSCognitoIdentityProviderService.InitiateAuth" gives
 * "InitiateAuth".
 */
const TARGET = /^AWSCognitoIdentityProviderService\.(\w+)$/;

/** Checks the app's client id, which every call contains unless it has an access token. */
function checkClient({ world }: Scene, body: unknown) {
  // The body isn't validated yet. Object() turns null or undefined into an empty object, which can
  // be destructured without an exception.
  const { ClientId, AccessToken }: { ClientId?: unknown; AccessToken?: unknown } = Object(body);
  // A client id that is sent along with an access token is still compared.
  if (ClientId === undefined && AccessToken !== undefined) return;
  if (ClientId !== clientOf(world)) fail('ResourceNotFoundException', 'ClientId: unknown client');
}

function run(scene: Scene, target: string | null, body: unknown) {
  const name = TARGET.exec(target ?? '')?.[1];
  // Looks at own properties only, since a name such as "toString" would otherwise find an
  // inherited function.
  const operation = name && Object.hasOwn(operations, name) ? operations[name] : undefined;
  if (!operation) return fail('InvalidParameterException', `X-Amz-Target: unknown operation ${target}`);
  checkClient(scene, body);
  return operation(scene, body);
}

export const directoryArea: Area = {
  services: [
    service({
      method: 'POST',
      path: '/directory',
      answer({ headers, body, mark, ...scene }) {
        try {
          return run(scene, headers.get('x-amz-target'), body);
        } catch (error) {
          // Anything but a refusal is an unexpected error and is left to the caller.
          if (!(error instanceof Refusal)) throw error;
          const { description, message } = error.record;
          if (description !== 'FIELD_VALIDATION_ERROR')
            return new Reply(400, { __type: description, message });
          // Validation errors have a description that isn't one of the directory's failure names,
          // so they are marked and sent as an invalid parameter.
          mark(String(message));
          return new Reply(400, { __type: 'InvalidParameterException', message });
        }
      },
    }),
  ],
};
