/*
 * Measures the frames kept up while 200 coins fall and while 20 animations play, each once with
 * the client's effects and once with plain elements. The background of 60 pictures and the layer
 * for LayerManager are set up once, when the list is made, and both motions then run over them.
 * The ways by hand are driven by eachFrame, which passes on the time gone by, so their speed does
 * not depend on the frame rate.
 */
import { LayerManager } from '../../src/core/LayerManager';
import { Picture } from '../../src/platform/controls/Picture';
import { DisplayObject } from '../../src/platform/display/DisplayObject';
import { BitmapMovie } from '../../src/ui/effects/BitmapMovie';
import { RainGoldEffect } from '../../src/ui/effects/RainGoldEffect';
import type { Motion } from './bench';

const COINS = 200;
const MOVIES = 20;

/** A scene of many pictures, over which things move. */
function scene(stage: DisplayObject): DisplayObject {
  const ground = stage.addChild(new DisplayObject());
  for (let i = 0; i < 60; i++) {
    const picture = ground.addChild(new Picture());
    // Ten pictures to a row and twelve sources in turn: number 25 shows horse_2_1 at 500, 200.
    Object.assign(picture, { source: `horse_${(i % 12) + 1}_1`, width: 96, height: 96, x: (i % 10) * 100, y: Math.floor(i / 10) * 100 });
  }
  return ground;
}

/** Calls back with every frame, with the milliseconds since the last one, until it is ended. */
function eachFrame(act: (milliseconds: number) => void): () => void {
  let last = performance.now();
  let frame = requestAnimationFrame(function tick(): void {
    const now = performance.now();
    act(now - last);
    last = now;
    // The id changes with every frame, so it is stored again each time; the function returned
    // below must cancel the request that is still pending, not the first one.
    frame = requestAnimationFrame(tick);
  });
  return () => cancelAnimationFrame(frame);
}

/**
 * Five to a row: number 7 gets left 380px and top 140px. Both ways use this, so their animations
 * cover the same places.
 */
const place = (i: number): { left: string; top: string } => ({ left: `${(i % 5) * 190}px`, top: `${Math.floor(i / 5) * 140}px` });

export const moving = (stage: DisplayObject): Motion[] => {
  const ground = scene(stage);
  LayerManager.instance.init(stage.addChild(new DisplayObject()));
  return [
    {
      name: `${COINS} coins fall`,
      warmUp: 5,
      ours: () => {
        const rain = new RainGoldEffect();
        Object.assign(rain, { maxParticalNum: COINS, drop_chance: 1, speed: 0.2, durTime: 60 });
        rain.play();
        return () => rain.stop();
      },
      byHand: () => {
        const coins = Array.from({ length: COINS }, (_, i) => {
          const element = Object.assign(document.createElement('img'), { className: 'd pic', src: 'resource/pictures/effects/fish_goldIcon1.svg' });
          element.style.willChange = 'transform';
          ground.element.append(element);
          // 137 and 950 share no factor, so no two of the 200 coins get the same x. Coin 7, for
          // one, starts at 9, 427.
          return { element, x: (i * 137) % 950, y: (i * 61) % 700 };
        });
        const end = eachFrame((ms) => {
          for (const coin of coins) {
            // At 0.2 pixels a millisecond a fall of 700 pixels takes 3.5 seconds; the remainder
            // then puts the coin back at the top, so the number in the air stays the same.
            coin.y = (coin.y + ms * 0.2) % 700;
            coin.element.style.transform = `translate(${coin.x}px,${coin.y}px)`;
          }
        });
        return () => {
          end();
          for (const { element } of coins) element.remove();
        };
      },
    },
    {
      name: `${MOVIES} animations play`,
      ours: () => {
        const movies = Array.from({ length: MOVIES }, (_, i) => {
          const movie = ground.addChild(new BitmapMovie());
          Object.assign(movie, { frames: 'fight_huoji', fps: 20 });
          Object.assign(movie.element.style, place(i));
          movie.play();
          return movie;
        });
        // The layer under the movies is shared with the other motion, so only the movies are taken
        // away.
        return () => movies.forEach((movie) => movie.removeFromParent());
      },
      byHand: () => {
        const elements = Array.from({ length: MOVIES }, (_, i) => {
          const element = Object.assign(document.createElement('div'), { className: 'd' });
          Object.assign(element.style, { ...place(i), width: '110px', height: '120px', background: 'url(resource/pictures/effects/fight_huoji.svg)' });
          ground.element.append(element);
          return element;
        });
        let passed = 0;
        const end = eachFrame((ms) => {
          // 50 milliseconds a picture equals the fps of 20 above. The 16 pictures lie in two rows
          // of eight: after 500 milliseconds it is number 10, at -220px -120px.
          const frame = Math.floor((passed += ms) / 50) % 16;
          for (const element of elements) element.style.backgroundPosition = `${(frame % 8) * -110}px ${Math.floor(frame / 8) * -120}px`;
        });
        return () => {
          end();
          for (const element of elements) element.remove();
        };
      },
    },
  ];
};
