/** A request that fails when it takes too long, and on any status but 2xx. */
export async function fetchInTime(url: string, options: RequestInit, timeout = 60_000): Promise<Response> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(url, { ...options, signal: controller.signal });
    if (!response.ok) throw new Error(`The server answered ${response.status}`);
    return response;
  } finally {
    clearTimeout(timer);
  }
}
