// Stands in for the video site's iframe API. Whatever video is asked for, it plays the one clip of the local service.
const STATE_BY_EVENT = { ended: 0, playing: 1, pause: 2 };
const DEMO = 'Vídeo de demonstração do serviço local.';

window.YT = {
  Player: class {
    constructor(_, { events }) {
      document.body.className = 'dark';
      // The real player has to ask first whether the video still exists, and may be shown in other people's pages.
      request('GET', '/video-site/video').then(
        () => this.open(events),
        () => {
          show(el('main.column.middle', {}, el('p', {}, 'Vídeo indisponível')), demoNote(DEMO));
          events.onError({ data: 150 });
        },
      );
    }

    open(events) {
      const src = `${SERVICE}/recordings/breath.mp4#t=1`;
      const clip = el('video.clip', { src, controls: true, playsInline: true, ariaLabel: 'Vídeo de demonstração' });
      for (const [name, data] of Object.entries(STATE_BY_EVENT)) {
        // A clip that ends also pauses, which the site does not report.
        clip.addEventListener(name, () => (name !== 'pause' || !clip.ended) && events.onStateChange({ data }));
      }
      show(clip, demoNote(DEMO));
      // The real player, too, has these two only once its video is there.
      Object.assign(this, { playVideo: () => clip.play(), pauseVideo: () => clip.pause() });
      events.onReady();
    }
  },
};
window.onYouTubeIframeAPIReady();
