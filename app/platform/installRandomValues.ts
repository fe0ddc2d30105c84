// Browsers bring `crypto.getRandomValues` with them; only phones have something to install.
export {};
