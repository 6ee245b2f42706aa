'use strict';

window.BetGames = {
  /** The settings are pairs of a name and a value. Each call adds a frame. */
  frame(settings) {
    const { server } = Object.fromEntries(settings);
    const frame = document.createElement('iframe');
    frame.src = `${server}/outside/game.html?${new URLSearchParams(settings)}`;
    frame.title = 'BetGames TV';
    frame.style.cssText = 'display: block; width: 100%; height: 700px; border: 0';
    document.getElementById('betgames_div_iframe').append(frame);
  },
};
