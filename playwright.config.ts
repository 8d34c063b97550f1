/*
 * Runs the browser journeys in e2e against a local sandbox server that Playwright starts itself,
 * in a phone-sized touch viewport. One port feeds the server's environment, the address polled for
 * readiness and the base URL, so the three agree. Specs ending in .alone.spec.ts wait for the
 * others to pass.
 */
import { defineConfig } from '@playwright/test';

/**
 * An unset, non-numeric or zero TEST_PORT ends up as 8089, since NaN and 0 are both falsy.
 */
const port = Number(process.env.TEST_PORT) || 8089;

export default defineConfig({
  testDir: 'e2e',
  timeout: 90_000,
  expect: { timeout: 15_000 },
  // The journeys share one sandbox, each with members of its own.
  workers: process.env.CI ? 3 : 4,
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Asia/Kuala_Lumpur',
    testIdAttribute: 'data-testid',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH || undefined,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
      ],
    },
  },
  projects: [
    { name: 'side by side', testIgnore: /\.alone\.spec\.ts$/ },
    // What turns the sandbox's switches would disturb the others.
    { name: 'alone', testMatch: /\.alone\.spec\.ts$/, workers: 1, dependencies: ['side by side'] },
  ],
  webServer: {
    command: 'npx tsx sandbox/server.ts',
    env: { PORT: String(port), SANDBOX_PASSWORD: 'Journey#2026' },
    url: `http://localhost:${port}/sandbox/members`,
    reuseExistingServer: !process.env.CI,
  },
});
