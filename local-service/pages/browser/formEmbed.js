// Stands in for the form service's embed script: opens a form over the whole page, and passes its submission on.
window.typeformEmbed = {
  makePopup: (url, { onSubmit }) => ({
    open() {
      const style = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0';
      const frame = el('iframe', { src: url, title: 'Perguntas', style });
      // The page's waiting text shows through the frame until the form has loaded.
      const waiting = [...document.body.children];
      frame.addEventListener('load', () => {
        for (const element of waiting) element.remove();
      });
      addEventListener('message', ({ source, data }) => {
        if (source === frame.contentWindow && data?.type === 'form-submit') onSubmit({ response_id: data.responseId });
      });
      show(waiting, frame);
    },
  }),
};
