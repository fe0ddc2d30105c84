// Stands in for the video site's iframe API. Whatever video is asked for, it plays the one clip of the local service.
const STATE_BY_EVENT = { ended: 0, playing: 1, pause: 2 };

window.YT = {
  Player: class {
    constructor(_, { events }) {
      const src = `${SERVICE}/recordings/breath.mp4#t=1`;
      this.clip = el('video.clip', { src, controls: true, playsInline: true, ariaLabel: 'Vídeo de demonstração' });
      for (const [name, data] of Object.entries(STATE_BY_EVENT)) {
        // A clip that ends also pauses, which the site does not report.
        this.clip.addEventListener(
          name,
          () => (name !== 'pause' || !this.clip.ended) && events.onStateChange({ data }),
        );
      }
      show(this.clip);
      events.onReady();
    }

    playVideo = () => this.clip.play();
    pauseVideo = () => this.clip.pause();
  },
};
window.onYouTubeIframeAPIReady();
