/**
 * The page's own script, in words that every browser reads, so that one too old for the game is told. What to load it asks
 * past every cache: a page that a cache has kept is fetched anew, or starts the newest client at least.
 */
(function () {
  var own = document.currentScript;

  function tell(text) {
    var button = document.createElement('button');
    button.textContent = text;
    button.style.cssText = 'position: fixed; top: 0; right: 0; bottom: 0; left: 0; margin: auto; width: 20em; height: 4.6em; border: 0; border-radius: 2px; background: #b93220; color: #fbefcf; font-size: 18px';
    button.onclick = function () {
      location.reload();
    };
    document.body.appendChild(button);
  }

  function add(file, before) {
    var isStyle = /\.css$/.test(file);
    var element = document.createElement(isStyle ? 'link' : 'script');
    Object.assign(element, isStyle ? { rel: 'stylesheet', href: file } : { type: 'module', src: file });
    return new Promise(function (done, failed) {
      Object.assign(element, { onload: done, onerror: failed });
      document.head.insertBefore(element, before || null);
    });
  }

  /** An app brings its files along, and knows them by their names alone. */
  function withVersion(file, version) {
    return window.nativeShell ? file : file + '?v=' + encodeURIComponent(version);
  }

  /** What is new each time. */
  function read(file) {
    return fetch(withVersion(file, Math.random()), { cache: 'no-cache' }).then(function (answer) {
      return answer.json();
    });
  }

  /** What the client will ask for first is on its way while the browser reads the client. The addresses carry the version that the server names. */
  function bringAhead(files) {
    read('./resource/game.json').then(function (config) {
      if (config.current_version) files.forEach(function (file) {
        document.head.appendChild(Object.assign(document.createElement('link'), { rel: 'preload', as: 'fetch', crossOrigin: '', href: withVersion(file, config.current_version) }));
      });
    }).catch(function () {});
  }

  function load(client) {
    var isKept = own.src.indexOf(client.page) < 0;
    var visit = performance.getEntriesByType('navigation')[0];
    if (isKept && visit && visit.type !== 'reload') return location.reload();
    bringAhead(client.ahead);
    return Promise.all(client.initial.map(function (file) {
      return add(file);
    })).then(function () {
      function bring(fonts) {
        add(fonts, document.head.firstChild).catch(function () {});
      }
      bring(client.fonts[0]);
      // The many rare letters can wait until the client has started.
      addEventListener('lookahead', function () {
        bring(client.fonts[1]);
      }, { once: true });
      return Promise.all(client.game.map(function (file) {
        return add(file);
      }));
    });
  }

  // The newest things without which the game cannot be shown. In the versions that the README names all looks as it should.
  var isNew = window.OffscreenCanvas && CSS.supports('color', 'color-mix(in srgb, red, red)') && CSS.supports('selector(:has(a))');
  if (!isNew) return tell('您的浏览器版本过旧，请更新浏览器后再进入游戏。');
  read('./manifest.json').then(load).catch(function () {
    tell('游戏加载失败，请检查网络后点击重试。');
  });
})();
