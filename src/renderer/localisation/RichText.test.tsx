/*
 * Renders RichText to static markup, so the assertions compare plain strings and need no DOM.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { RichText } from './RichText'

test('tagged stretches are drawn in their components, and values stay as the user typed them', () => {
  // The typed angle bracket must come out escaped, not be read as a tag of the text.
  expect(
    renderToStaticMarkup(
      <RichText
        textKey="unsaved.hasChanges"
        values={{ title: 'Tom <3 & "Jo"' }}
        components={[<b key="title" />]}
      />,
    ),
  ).toBe('<b>Tom &lt;3 &amp; &quot;Jo&quot;</b> has unsaved changes.')
  expect(
    renderToStaticMarkup(
      <RichText
        textKey="app.letteringUngroupConfirm.recolourMoveSingleLetter"
        components={{ strong: <strong /> }}
      />,
    ),
  ).toContain('<strong>Alt+click</strong>')
})
