// A form of `data/forms.ts`, one question at a time.
const { title, questions, thanks = 'Recebemos suas respostas. Agradecemos o seu tempo.' } = DATA;
const answers = {};

function showStep(done, heading, ...content) {
  const question = el('h1', { tabIndex: -1 }, heading);
  const place = done < questions.length ? ` · ${done + 1} de ${questions.length}` : '';
  show(
    el('progress', { max: questions.length, value: done, ariaLabel: 'Progresso' }),
    el('main.column', {}, el('p.soft', {}, title + place), question, ...content),
    demoNote('Formulário de demonstração do serviço local. Não é uma avaliação clínica.'),
  );
  question.focus();
}

function ask(index) {
  if (index === questions.length) return review();
  const { id, text, choices } = questions[index];

  function answer(value) {
    answers[id] = value;
    ask(index + 1);
  }

  const field = el('textarea', { rows: 4, ariaLabel: text, placeholder: 'Opcional', value: answers[id] ?? '' });
  const controls = choices?.map((choice, place) =>
    el('button.choice', { ariaPressed: answers[id] === place, onclick: () => answer(place) }, choice),
  ) ?? [field, el('button', { onclick: () => answer(field.value.trim()) }, 'Continuar')];
  showStep(index, text, controls, index > 0 && backTo(index - 1));
}

const backTo = (index) => el('button.plain', { onclick: () => ask(index) }, 'Pergunta anterior');

function review() {
  const problem = el('p.problem', { role: 'alert' });
  const send = el('button', { onclick: submit }, 'Enviar respostas');

  async function submit() {
    send.disabled = true;
    try {
      const { responseId } = await request('POST', location.href, answers);
      showStep(questions.length, thanks);
      parent.postMessage({ type: 'form-submit', responseId }, '*');
    } catch {
      problem.textContent = 'Não conseguimos enviar. Suas respostas continuam aqui: tente de novo.';
      send.disabled = false;
    }
  }

  showStep(questions.length, 'Tudo pronto para enviar', problem, send, backTo(questions.length - 1));
}

ask(0);
