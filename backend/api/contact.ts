import { z } from 'zod';
import { contactRequest } from '../../wire/contact';
import type { Area } from '../core/area';
import { refuseField } from '../core/refusal';
import { Reply } from '../core/reply';
import { service } from '../core/service';
import { newId, type World } from '../core/world';
import { helpDeskTexts } from '../data/helpDesk';

/** A message with this text is refused, so that people can see that in the app. */
const ASKS_FOR_REFUSAL = 'Error de prueba 422';

/** Removes the uploaded pictures that a message names. Each belongs to the first message that does so. */
function takeUploads({ help }: World, tokens: readonly string[]) {
  const isKnown = tokens.every(token => help.uploads.some(upload => upload.token === token));
  if (isKnown) help.uploads = help.uploads.filter(upload => !tokens.includes(upload.token));
  return isKnown;
}

export const contactArea: Area = {
  services: [
    service({
      method: 'POST',
      path: '/contact/requests.json',
      body: contactRequest,
      problem: message => ({ error: { message } }),
      answer({ world, body: { request } }) {
        const texts = helpDeskTexts(world.country);
        const store = request.custom_fields[1].value;
        if (store !== undefined && !world.places.stores.some(({ zendesk_id }) => zendesk_id === store)) {
          refuseField('request.custom_fields[1].value: no store’s zendesk_id');
        }
        if (request.comment.body.trim() === ASKS_FOR_REFUSAL) refuseField(texts.failed, 422);
        if (!z.email().safeParse(request.requester.email).success) refuseField(texts.email, 422);
        if (!takeUploads(world, request.comment.uploads)) refuseField(texts.lostUpload, 422);
        return new Reply(201, { request: { id: newId(world), status: 'new' } });
      },
    }),
  ],
};
