export const escapeHtml = (value: string) => value.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const STYLE = `
  :root { color-scheme: light; font: 16px/1.5 Lato, system-ui, sans-serif; color: #252424; }
  body { margin: 0; background: #faf3f3; }
  main { max-width: 26rem; margin: 0 auto; padding: 1.5rem 1.25rem; }
  h1 { font-size: 1.4rem; line-height: 1.25; }
  small { color: #636363; }
  label { display: flex; gap: .75rem; align-items: center; padding: .75rem; margin: .5rem 0; background: #fff;
    border: 1px solid #e0d9d9; border-radius: .75rem; }
  fieldset { margin: 1rem 0; padding: 0; border: 0; }
  legend, .question { padding: 0; font-weight: 700; }
  textarea { box-sizing: border-box; width: 100%; margin-top: .5rem; padding: .5rem; font: inherit; border: 1px solid #939aa4;
    border-radius: .5rem; }
  input { accent-color: #941b17; font: inherit; }
  input:not([type=radio]) { flex: 1; min-width: 0; padding: .5rem; border: 1px solid #939aa4; border-radius: .5rem; }
  button, .button { display: block; box-sizing: border-box; width: 100%; margin: .75rem 0; padding: .8rem; text-align: center;
    font: inherit; font-weight: 700; text-decoration: none; cursor: pointer; color: #fff; background: #941b17;
    border: 1px solid #941b17; border-radius: 2rem; }
  .quiet { color: #941b17; background: transparent; }`;

/** Part of a form: tells whether it stood in the frame of a simulated phone or had the tab to itself. */
export const WHERE_SHOWN = `<input type="hidden" name="framed" value="">
<script>document.currentScript.previousElementSibling.value = parent === window ? "" : "true";</script>`;

/** A page of the outside world. Its links and forms are absolute: the simulated phone shows it without an address. */
export const page = (title: string, content: string) => `<!doctype html>
<html lang="pl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
<main>
<h1>${escapeHtml(title)}</h1>
${content}
</main>
</html>`;
