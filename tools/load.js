/**
 * The page's own script. It asks what to load past every cache, so that a page that a cache has kept starts the newest
 * client all the same.
 */
function add(file, place = 'append') {
  const element = Object.assign(
    document.createElement(file.endsWith('.css') ? 'link' : 'script'),
    file.endsWith('.css') ? { rel: 'stylesheet', href: file } : { type: 'module', src: file },
  );
  return new Promise((done, failed) => {
    Object.assign(element, { onload: done, onerror: failed });
    document.head[place](element);
  });
}

function offerRetry() {
  const button = document.createElement('button');
  button.textContent = '游戏加载失败，请检查网络后点击重试。';
  button.style.cssText = 'position: fixed; inset: 0; margin: auto; width: 20em; height: 3.2em; border: 0; border-radius: 2px; background: #b93220; color: #fbefcf; font-size: 18px';
  button.onclick = () => location.reload();
  document.body.append(button);
}

async function load() {
  const answer = await fetch(`./manifest.json?v=${Math.random()}`);
  const { initial, game, later } = await answer.json();
  await Promise.all(initial.map((file) => add(file)));
  for (const file of later) add(file, 'prepend').catch(() => {});
  await Promise.all(game.map((file) => add(file)));
}

load().catch(offerRetry);
