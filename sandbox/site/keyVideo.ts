/** How long the film lasts, in seconds. */
const LENGTH = 8;

/** Moves a value through the film; each step is a second and the value that holds then. */
function through(attribute: string, steps: [second: number, value: string | number][], kind = 'animate') {
  // SVG wants key times as fractions from 0 to 1: second 2 of 8 becomes 0.25. Steps must therefore
  // start at 0, end at LENGTH and never go back in time.
  const times = steps.map(([second]) => second / LENGTH).join(';');
  const values = steps.map(([, value]) => value).join(';');
  // For a transform, `attribute` names its type, such as 'scale', instead of the attribute that
  // changes.
  const type =
    kind === 'animate' ? `attributeName="${attribute}"` : `attributeName="transform" type="${attribute}"`;
  // All parts start from the click on the element with the id 'play' and last equally long, which
  // keeps them in step. When the time is up, they fall back to their resting look.
  return `<${kind} ${type} begin="play.click" dur="${LENGTH}s" keyTimes="${times}" values="${values}"/>`;
}
/**
 * The animation replaces the transform of the group it stands in, so the door and the phone each
 * have an outer group that holds their position.
 */
const move = (attribute: string, steps: [number, string | number][]) =>
  through(attribute, steps, 'animateTransform');

/**
 * Arcs that light up one after another: they begin to appear at 2, 2.25 and 2.5 seconds, are full
 * 0.2 seconds later, and fade together from 3.2 to 3.4, just as the lock turns green. The factor
 * 1.4 is close to the square root of 2, the distance from the centre to the ends at (-radius,
 * -radius) and (radius, -radius), so the arcs are nearly concentric.
 */
const waves = [14, 24, 34].map(
  (
    radius,
    index,
  ) => `<path d="M${-radius} ${-radius} A${radius * 1.4} ${radius * 1.4} 0 0 1 ${radius} ${-radius}" opacity="0">
${through('opacity', [
  [0, 0],
  [2 + index / 4, 0],
  [2.2 + index / 4, 1],
  [3.2, 1],
  [3.4, 0],
  [LENGTH, 0],
])}</path>`,
);

/** The film about the room key: a phone opens a door. It waits for a press, and needs no script to play. */
export const keyVideo = `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Digital Key</title>
<style>html, body { height: 100%; margin: 0; background: #2b2320; } svg { display: block; width: 100%; height: 100%; }</style>
</head>
<body>
<svg viewBox="0 0 320 180" role="img" aria-label="Digital Key">
<rect width="320" height="180" fill="#4a3b35"/>
<rect y="156" width="320" height="24" fill="#2f2623"/>
<rect x="176" y="24" width="84" height="132" fill="#ffd98a"/>
<g transform="translate(260 0)"><g>
${move('scale', [
  [0, '1 1'],
  [4, '1 1'],
  [5, '0.25 1'],
  [7, '0.25 1'],
  [LENGTH, '1 1'],
])}
<rect x="-84" y="24" width="84" height="132" fill="#9d0e1c"/>
<rect x="-72" y="36" width="60" height="48" rx="3" fill="#b3122a"/>
<rect x="-72" y="96" width="60" height="48" rx="3" fill="#b3122a"/>
<rect x="-82" y="78" width="9" height="26" rx="3" fill="#e8e2da"/>
<circle cx="-77.5" cy="84" r="2.5" fill="#d7182a">
${through('fill', [
  [0, '#d7182a'],
  [3.2, '#d7182a'],
  [3.4, '#35c46a'],
  [7, '#35c46a'],
  [LENGTH, '#d7182a'],
])}</circle>
</g></g>
<g transform="translate(60 110)"><g>
${move('translate', [
  [0, '0 0'],
  [1.8, '72 -8'],
  [4, '72 -8'],
  [5.2, '0 0'],
  [LENGTH, '0 0'],
])}
<rect x="-16" y="-30" width="32" height="60" rx="6" fill="#1c1817"/>
<rect x="-13" y="-25" width="26" height="50" rx="3" fill="#fff"/>
<circle cy="-6" r="6" fill="none" stroke="#d7182a" stroke-width="3"/>
<path d="M0 0V14M0 8H5M0 13H5" stroke="#d7182a" stroke-width="3"/>
<g transform="translate(22 0) rotate(90)" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round">${waves.join('')}</g>
</g></g>
<rect y="176" height="4" fill="#d7182a">${through('width', [
  [0, 0],
  [LENGTH, 320],
])}</rect>
<g id="play" style="cursor: pointer">
<set attributeName="visibility" to="hidden" begin="play.click" dur="${LENGTH}s"/>
<rect width="320" height="180" opacity="0.35"/>
<circle cx="160" cy="90" r="26" fill="#d7182a"/>
<path d="M152 76L174 90L152 104Z" fill="#fff"/>
</g>
</svg>
</body>
</html>`;
