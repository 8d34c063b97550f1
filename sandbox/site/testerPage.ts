import { escapeHtml } from './layout';

/** A page on which a tester plays somebody at the resort: a merchant, the front desk, a slot machine. */
export const testerPage = (title: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  body { margin: 0 auto; max-width: 480px; padding: 24px; font: 16px/1.5 system-ui, sans-serif; color: #222; background: #fff; }
  h1 { font-size: 22px; }
  h2 { margin-bottom: 4px; font-size: 17px; }
  form { display: grid; gap: 12px; margin: 16px 0; }
  label { display: grid; gap: 4px; }
  button, input, select { min-height: 44px; padding: 0 12px; border: 1px solid #bbb; border-radius: 8px; font: inherit; color: inherit; background: #fff; }
  button { color: #fff; background: #b3122a; border: 0; cursor: pointer; }
  svg { display: block; width: 100%; max-width: 320px; margin: 16px auto; }
  code { overflow-wrap: anywhere; user-select: all; }
</style>
</head>
<body>
<p><a href="/sandbox/">Sandbox</a></p>
<h1>${escapeHtml(title)}</h1>
${content}
</body>
</html>`;
