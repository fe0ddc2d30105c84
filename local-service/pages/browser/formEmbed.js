// Stands in for the form service's embed script: opens a form over the whole page, and passes its submission on.
window.typeformEmbed = {
  makePopup: (url, { onSubmit }) => ({
    open() {
      const frame = el('iframe', { src: url, title: 'Perguntas', style: 'flex: 1; width: 100%; border: 0' });
      addEventListener('message', ({ source, data }) => {
        if (source === frame.contentWindow && data?.type === 'form-submit') onSubmit({ response_id: data.responseId });
      });
      show(frame);
    },
  }),
};
