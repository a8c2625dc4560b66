namespace Tovana.Engine;

/// <summary>
/// Asks addresses on the web. Nothing is sent before somebody subscribes, and unsubscribing cancels. An address without a scheme is a file that
/// came with the app. Simulated games are offline unless they are given somebody who answers.
/// </summary>
public sealed partial class Web(Game game) : IDisposable
{
    private const int MostConnections = 8;

    private HttpClient? _client, _strictClient;

    public Web() : this(Game.Current) { }

    /// <summary>Whether the network may be asked; a simulated game does without.</summary>
    public bool IsOnline { get; set; } = !game.Options.Simulated;

    /// <summary>Answers instead of the network.</summary>
    public HttpMessageHandler? Handler { get; set; }

    public Observable<WebAnswer> Get(string address, IReadOnlyDictionary<string, string>? headers = null) => Ask(new WebRequest("GET", address) { Headers = headers });

    /// <summary>Asks once for each subscriber; the part of the answer that has come, from 0 to 1, is reported once a frame.</summary>
    public Observable<WebAnswer> Ask(WebRequest request, IProgress<float>? progress = null) => Observable.FromAsync(async token =>
    {
        var transfer = new Transfer();
        var asking = Uri.TryCreate(request.Address, UriKind.Absolute, out var uri) && !uri.IsFile
            ? Send(request, uri, transfer, token)
            : game.Work.Run(() => ReadFile(request.Address));
        while (progress is not null && !asking.IsCompleted && !await Wait.NextFrame(token).Quietly())
            progress.Report(asking.IsCompletedSuccessfully ? 1 : transfer.Fraction);
        return await asking;
    });

    /// <summary>An address that nobody else can listen to: a secure one, or one on this computer. Null for any other text.</summary>
    public static Uri? Secure(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri)
        && (uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback)) ? uri : null;

    public void Dispose()
    {
        _client?.Dispose();
        _strictClient?.Dispose();
    }

    private Task<WebAnswer> Send(WebRequest request, Uri uri, Transfer transfer, CancellationToken token)
    {
        var client = ClientFor(uri, request.FollowsRedirects);
        return game.Work.Start(async () =>
        {
            using var time = new CancellationTokenSource(TimeSpan.FromSeconds(request.LongestWait));
            using var both = CancellationTokenSource.CreateLinkedTokenSource(token, time.Token);
            try
            {
                using var message = MessageOf(request, uri);
                using var response = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, both.Token);
                var answer = new WebAnswer(
                    (int)response.StatusCode,
                    response.Headers.Concat(response.Content.Headers).ToDictionary(static header => header.Key, static header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase),
                    await ReadBody(response.Content, request, transfer, both.Token));
                return response.IsSuccessStatusCode ? answer : throw new WebException(uri.ToString(), answer);
            }
            catch (Exception error) when (error is HttpRequestException or IOException or TimeoutException || (error is OperationCanceledException && !token.IsCancellationRequested))
            {
                throw new WebException($"{uri} does not answer.", error);
            }
        });
    }

    private static HttpRequestMessage MessageOf(WebRequest request, Uri uri)
    {
        var message = new HttpRequestMessage(new HttpMethod(request.Method), uri) { Content = request.Body is { } body ? new ByteArrayContent(body) : null };
        foreach (var (name, value) in request.Headers ?? new Dictionary<string, string>())
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);
        return message;
    }

    private static async Task<byte[]> ReadBody(HttpContent content, WebRequest request, Transfer transfer, CancellationToken token)
    {
        using var body = new MemoryStream();
        transfer.Expect(content.Headers.ContentLength);
        await Read(content, piece =>
        {
            body.Write(piece.Span);
            transfer.Add(piece.Length);
            if (transfer.Received > request.LongestAnswer)
                throw new WebException($"An answer of more than {request.LongestAnswer} bytes was refused.");
        }, token);
        return body.ToArray();
    }

    private HttpClient ClientFor(Uri uri, bool followsRedirects = true)
    {
        if (Handler is null && !IsOnline)
            throw new WebException($"{uri} was not asked: this game is offline.");
        return (followsRedirects ? _client : _strictClient) ?? Open();

        HttpClient Open()
        {
            var client = Handler is null ? new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = followsRedirects, MaxConnectionsPerServer = MostConnections }) : new HttpClient(Handler, disposeHandler: false);
            return followsRedirects ? _client = client : _strictClient = client;
        }
    }

    private WebAnswer ReadFile(string file)
    {
        var path = game.Files.ContentPathOf(file);
        return File.Exists(path)
            ? new WebAnswer(200, new Dictionary<string, string>(), File.ReadAllBytes(path))
            : throw new WebException($"There is no file {file}.");
    }
}
