/**
 * Sends the control page's forms as JSON. `data-as` is the type of a field: a number, a date-time, JSON, or JSON whose
 * keys are added to the other fields. Empty fields are left out.
 */
export const script = `
const country = document.getElementById('sections').dataset.country;
const readers = {
  number: Number,
  date: text => new Date(text).toISOString(),
  json: JSON.parse,
};
function bodyOf(form) {
  const body = {};
  for (const field of form.elements) {
    if (!field.name || field.value === '') continue;
    if (field.dataset.as === 'merged') Object.assign(body, JSON.parse(field.value));
    else body[field.name] = (readers[field.dataset.as] ?? String)(field.value);
  }
  return body;
}
async function call(method, path, body) {
  const url = path + (path.includes('?') ? '&' : '?') + 'country=' + country;
  const answer = await fetch(url, {
    method,
    headers: { 'content-type': 'application/json' },
    body: method === 'DELETE' ? undefined : JSON.stringify(body),
  });
  if (answer.ok) return refresh();
  alert((await answer.json()).message);
}
document.addEventListener('submit', event => {
  event.preventDefault();
  const form = event.target;
  const [method, path] = form.dataset.call.split(' ');
  try {
    const { kind, id, changes, ...body } = bodyOf(form);
    if (kind) call(method, path + kind + (id ? '/' + id : ''), changes);
    else call(method, path, body);
  } catch (error) {
    alert(error.message);
  }
});
async function refresh() {
  const page = new DOMParser().parseFromString(await (await fetch(location.href)).text(), 'text/html');
  for (const part of document.querySelectorAll('[data-live]')) {
    const busy = part.contains(document.activeElement) && document.activeElement.matches('select, input');
    const fresh = page.getElementById(part.id);
    if (!busy && !part.querySelector('details[open]') && fresh) part.innerHTML = fresh.innerHTML;
  }
}
setInterval(refresh, 2000);
`;
