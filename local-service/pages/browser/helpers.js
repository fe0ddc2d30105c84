// biome-ignore-all lint/correctness/noUnusedVariables: `sendApplication.ts` puts this file before each of the others.

const SERVICE = new URL(document.currentScript.src || location.href).origin;

/** An element: `el('button.quiet', { onclick }, 'Voltar')`. Children are never read as HTML. */
function el(selector, props, ...children) {
  const [tag, ...classes] = selector.split('.');
  const element = Object.assign(document.createElement(tag), { className: classes.join(' ') }, props);
  element.append(...children.flat().filter(Boolean));
  return element;
}

function show(...children) {
  if (!document.getElementById('look'))
    document.head.append(el('style', { id: 'look' }, LOOK.replaceAll('/page-fonts', `${SERVICE}/page-fonts`)));
  document.body.replaceChildren(...children.flat().filter(Boolean));
}

async function request(method, path, body, headers) {
  const response = await fetch(new URL(path, SERVICE), {
    method,
    headers: { 'content-type': 'application/json', ...headers },
    body: body && JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The local service answered ${response.status}`);
  return response.json();
}

/** A line that says that the page is only a demonstration. */
const demoNote = (text) => el('p.demo', {}, text);

function balloon(isOwn, ...content) {
  return el(isOwn ? 'div.balloon.own' : 'div.balloon', {}, ...content);
}

function fillLog(log, children) {
  log.replaceChildren(...children.flat().filter(Boolean));
  log.scrollTop = log.scrollHeight;
}

/** The field at the foot of a conversation. A text that could not be sent stays in it. */
function composer(send) {
  const field = el('input', { ariaLabel: 'Mensagem', placeholder: 'Escreva uma mensagem', autocomplete: 'off' });
  const button = el('button', {}, 'Enviar');
  const problem = el('p.problem', { role: 'alert' });

  async function onsubmit(event) {
    event.preventDefault();
    if (!field.value.trim() || button.disabled) return;
    button.disabled = true;
    problem.textContent = '';
    try {
      await send(field.value.trim());
      field.value = '';
    } catch {
      problem.textContent = 'A mensagem não foi enviada. Confira a conexão e tente de novo.';
    }
    button.disabled = false;
  }

  return el('form.composer', { onsubmit }, problem, field, button);
}
