// Stands in for the video server's iframe API: a room with your own camera, in which nobody else ever arrives.
window.JitsiMeetExternalAPI = class extends EventTarget {
  constructor(_, options) {
    super();
    // The real room is a page of the server's own, which takes many seconds on a poor network.
    request('GET', '/call/room').then(() => this.enter(options));
  }

  enter({ userInfo, onload }) {
    onload();
    const camera = el('video.self-view', { autoplay: true, muted: true, playsInline: true });
    const status = el('p.soft', { role: 'status' }, 'Aguardando quem vai atender você.');
    const firstName = userInfo.displayName.split(' ')[0];
    let stream;

    function toggle(kind, name) {
      const button = el('button.quiet', { ariaPressed: true }, name);
      button.onclick = () => {
        const isOn = button.ariaPressed !== 'true';
        Object.assign(button, { ariaPressed: isOn, style: isOn ? '' : 'text-decoration: line-through' });
        for (const track of stream?.getTracks() ?? []) if (track.kind === kind) track.enabled = isOn;
      };
      return button;
    }

    const hangUp = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
      this.dispatchEvent(new Event('readyToClose'));
    };

    document.body.className = 'dark';
    show(
      el(
        'main.column.middle.stage',
        {},
        camera,
        el('div.face', { ariaHidden: true }, firstName[0]),
        el('h1', {}, 'Você está na sala'),
        status,
      ),
      el(
        'div.row',
        {},
        toggle('audio', 'Microfone'),
        toggle('video', 'Câmera'),
        el('button.danger', { onclick: hangUp }, 'Desligar'),
      ),
      demoNote('Chamada de demonstração do serviço local. Sua imagem não sai deste aparelho.'),
    );

    // A page that is not served over https, as on a phone in the local network, has no devices at all.
    (navigator.mediaDevices?.getUserMedia({ video: true, audio: true }) ?? Promise.reject()).then(
      (granted) => {
        stream = granted;
        Object.assign(camera, { srcObject: stream, ariaLabel: 'Sua câmera' });
      },
      () => status.append(' Sua câmera e seu microfone não estão disponíveis.'),
    );
    setTimeout(() => this.dispatchEvent(new Event('videoConferenceJoined')));
  }

  addListener(name, listener) {
    this.addEventListener(name, listener);
  }

  executeCommand() {}
};
