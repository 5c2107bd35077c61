import { act } from 'react';
import { createRoot } from 'react-dom/client';
import './translatedTexts';

/** As browsers do: removes the text and inserts elements with the translation. */
const translate = async (page: HTMLElement) => {
  const walker = document.createTreeWalker(page, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  for (const text of texts) {
    const font = document.createElement('font');
    font.textContent = text.data.toUpperCase();
    text.parentNode!.insertBefore(font, text);
    text.parentNode!.removeChild(text);
  }
  await Promise.resolve();
};

const Departure = ({ minutes, isLate }: { minutes: string; isLate: boolean }) => (
  <p>
    {isLate && <b>very </b>}in {minutes}
    {isLate && ' late'}
  </p>
);

test.each([
  ['a changed text', ['five', false], ['four', false], 'IN four'],
  ['a text that leaves', ['five', true], ['five', false], 'IN FIVE'],
  ['something new before a text', ['five', false], ['five', true], 'very IN FIVE late'],
] as const)('a translated page goes on with %s', async (_, before, after, shown) => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const show = ([minutes, isLate]: readonly [string, boolean]) =>
    root.render(<Departure minutes={minutes} isLate={isLate} />);
  act(() => show(before));
  await translate(page);
  await act(async () => show(after));
  expect(page.textContent).toBe(shown);
  act(() => root.unmount());
  expect(page.textContent).toBe('');
});
