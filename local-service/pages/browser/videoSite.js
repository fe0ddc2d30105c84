// Stands in for the video site's iframe API. Whatever video is asked for, it plays the one clip of the local service.
const STATE_BY_EVENT = { ended: 0, playing: 1, pause: 2 };

window.YT = {
  Player: class {
    constructor(_, { events }) {
      // The real player learns only then whether the video still exists and may be shown in other people's pages.
      request('GET', '/video-site/video').then(
        () => this.open(events),
        () => {
          show(el('p', { style: 'color: white' }, 'Vídeo indisponível'));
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
      show(clip);
      // Before that the player doesn't have them.
      Object.assign(this, { playVideo: () => clip.play(), pauseVideo: () => clip.pause() });
      events.onReady();
    }
  },
};
window.onYouTubeIframeAPIReady();
