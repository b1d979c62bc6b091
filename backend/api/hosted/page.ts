/*
 * Builds the page on which the customer picks an account, types another address or cancels. Each
 * of these ways is a form that repeats the parameters of the request, so the answer contains
 * everything that the next step needs and the backend remembers nothing in between.
 */
import type { Country } from '../../../wire/sets';
import { html, layout } from '../../pages/layout';
import type { Account } from '../../state/directory';
import type { SignInRequest } from './request';

const texts = {
  es: {
    title: 'Iniciar sesión',
    with: 'Elige tu cuenta de',
    toApp: 'para seguir en Crustova',
    other: 'Usar otra cuenta',
    email: 'Correo electrónico',
    next: 'Continuar',
    cancel: 'Cancelar',
  },
  pt: {
    title: 'Iniciar sessão',
    with: 'Escolhe a tua conta',
    toApp: 'para continuar na Crustova',
    other: 'Usar outra conta',
    email: 'E-mail',
    next: 'Continuar',
    cancel: 'Cancelar',
  },
};

const providerNames = { Facebook: 'Facebook', Google: 'Google', SignInWithApple: 'Apple' };

export function signInPage(country: Country, request: SignInRequest, accounts: readonly Account[]) {
  // Every country except Portugal gets the Spanish texts.
  const lang = country === 'pt' ? 'pt' : 'es';
  const text = texts[lang];
  const provider = providerNames[request.identity_provider];
  // Each parameter becomes a hidden field: the state "s1" turns into a field named `state` with
  // the value "s1".
  const passedOn = Object.entries(request).map(
    ([name, value]) => html`<input type="hidden" name="${name}" value="${value}">`,
  );
  // The forms name no target, so they post to the address of the page itself. A browser sends only
  // the button that was pressed, which is why one form is enough for all accounts.
  return layout({
    title: `${text.title} · ${provider}`,
    brand: provider,
    lang,
    content: html`
<h1>${text.with} ${provider}</h1>
<p class="soft">${text.toApp}</p>
<form method="post" class="card">
  ${passedOn}
  ${accounts.map(
    ({ name, email }) => html`<button class="row" name="email" value="${email}">
      <b>${name}</b><span class="soft">${email}</span></button>`,
  )}
</form>
<form method="post" class="card">
  ${passedOn}
  <h2>${text.other}</h2>
  <label>${text.email}<input type="email" name="email" required autocomplete="off"></label>
  <button>${text.next}</button>
</form>
<form method="post">${passedOn}<button class="second" name="cancel" value="true">${text.cancel}</button></form>`,
  });
}
