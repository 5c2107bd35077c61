import { colors, dark, getNewTheme, light, type Theme } from './theme';

test('there are two themes, and every name but "light" gives the dark one', () => {
  expect(getNewTheme('light')).toBe(light);
  for (const name of ['dark', 'auto', undefined]) expect(getNewTheme(name)).toBe(dark);
});

test('a theme joins the type scale with the colours of its scheme', () => {
  for (const theme of [light, dark]) {
    expect(theme.font.size.XL).toEqual({ font: 21, line: 25 });
    expect(theme.font.family.bold).toBe('VestrelArtSans-Bold');
  }
  expect([light.followYourRide.iconOverride, dark.followYourRide.iconOverride]).toEqual([
    undefined,
    colors.neutral250,
  ]);
});

/** Red, green, blue and opacity, from 0 to 1. */
const channels = (color: string): number[] =>
  color.startsWith('rgba')
    ? color.match(/[\d.]+/g)!.map((part, index) => Number(part) / (index < 3 ? 255 : 1))
    : [1, 3, 5, 7].map(at => (color.length > at ? Number.parseInt(color.slice(at, at + 2), 16) / 255 : 1));

const luminance = (rgb: number[]) => {
  const [red = 0, green = 0, blue = 0] = rgb.map(part =>
    part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

const contrast = (text: string, ground: string, below: string) => {
  const [red = 0, green = 0, blue = 0, opacity = 1] = channels(ground);
  const under = channels(below);
  const seen = [red, green, blue].map((part, index) => part * opacity + under[index]! * (1 - opacity));
  const [lighter = 0, darker = 0] = [luminance(seen), luminance(channels(text).slice(0, 3))].sort(
    (a, b) => b - a,
  );
  return (lighter + 0.05) / (darker + 0.05);
};

const wordsOn = (theme: Theme): [string, { text: string; background: string }][] => {
  const { font, screen, card, departure, announcementBanner, button, modal, subscriptions } = theme;
  const grounds = { screen: screen.background, surface: screen.subtleBackground, card: card.background };
  const plain = Object.entries(grounds).flatMap(([ground, background]) =>
    (['defaultColor', 'highlightColor', 'subtileColor', 'redColor'] as const).map(
      name =>
        [`${name} on ${ground}`, { text: font[name], background }] as [
          string,
          { text: string; background: string },
        ],
    ),
  );
  const { statusLabel } = subscriptions.pivexCard;
  return [
    ...plain,
    ...Object.entries(departure.realtimeLabel),
    ...Object.entries(departure.realtimeStatus),
    ...Object.entries(button),
    ['banner', announcementBanner.active],
    ['banner counter', announcementBanner.active.counter],
    ['planned banner counter', announcementBanner.future.counter],
    ['modal button', { text: modal.button.text.default, background: modal.button.background }],
    ['modal main button', { text: modal.button.text.emphasize, background: modal.button.background }],
    ['valid card', { text: statusLabel.text.default, background: statusLabel.default }],
  ];
};

test.each([light, dark])('every word of the $name theme can be read on its ground', theme => {
  const pale = wordsOn(theme)
    .map(([name, { text, background }]) => [name, contrast(text, background, theme.card.background)] as const)
    .filter(([, ratio]) => ratio < 4.5);
  expect(pale).toEqual([]);
});
