/**
 * Runs before each test file: the app reads its settings while it loads, so the address of the test's own backend has
 * to stand before the backend does. No two test processes share a number.
 */
const FIRST_PORT = 20_000;
const PORT_COUNT = 12_000;

const ADDRESSES = ["API_URL", "API_PROXY_URL", "API_STRAPI_URL", "LOGIN_LINK_BASE_URL", "LOGIN_VERIFY_LINK_BASE_URL"];

const port = FIRST_PORT + (process.pid % PORT_COUNT);
for (const name of ADDRESSES) process.env[`EXPO_PUBLIC_${name}`] = `http://127.0.0.1:${port}`;

export {};
