interface Server {
  request: (url: string, init?: RequestInit) => Response | Promise<Response>;
}

/** Opens a page of a gateway and sends its form, with the page's cookie as a browser does. */
export async function sendForm(server: Server, page: string, form: string) {
  const { headers } = await server.request(page);
  return server.request(`${page}/end`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/x-www-form-urlencoded',
      Cookie: headers.get('set-cookie')?.split(';')[0] ?? '',
    },
    body: form,
  });
}
