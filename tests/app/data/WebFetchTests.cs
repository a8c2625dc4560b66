/*
 * Checks web requests and picture downloads against a handler that stands in for the network. The
 * constructor hands Server to the game's Web service, so a request ends in SendAsync, which notes
 * it in Asked and then replies with whatever Answer makes. Tests set Answer first, start a
 * request, step the game until it ends, and compare the result or the notes. Pictures may also
 * come from the game's own files, which must leave Asked empty.
 */
using System.Net;
using R3;

namespace Tovana.App.Tests.Data;

/// <summary>What the app itself fetches from the web, without a network.</summary>
public sealed class WebFetchTests : GameTests
{
    private const string Address = "https://pictures.test/1.png";

    private readonly Server _server = new();

    public WebFetchTests()
    {
        Game.Services.Get<Web>().Handler = _server;
    }

    protected override void OnEnd() => _server.Dispose();

    [Fact]
    public void ARefusalTellsWhatTheServerSaid()
    {
        // A function instead of one response, so that each request gets a new one with unread
        // content.
        _server.Answer = () => new(HttpStatusCode.NotFound) { Content = new StringContent("없어요") };
        var refusal = FailureOf(ObservableWebRequest.Get(Address).FirstAsync());
        Assert.Equal((true, HttpStatusCode.NotFound, "없어요"), (refusal.HasResponse, refusal.StatusCode, refusal.Text));
        Assert.EndsWith(" 없어요", refusal.ToString(), StringComparison.Ordinal);
        // Without an Answer, SendAsync throws before there is a response, so the same exception
        // type must come with HasResponse false.
        _server.Answer = null;
        refusal = FailureOf(ObservableWebRequest.Get(Address).FirstAsync());
        Assert.False(refusal.HasResponse);
    }

    [Fact]
    public void FormsAndRecordsArriveAsTheyAreMeant()
    {
        var progress = new Steps();
        // Content-Type describes the body and X-Child the request. Server reads them from
        // different places, so both must be passed on to where they belong.
        var headers = new Dictionary<string, string> { ["Content-Type"] = "application/json", ["X-Child"] = "1" };
        Assert.Equal("ok", End(ObservableWebRequest.PostBodyJson(Address, """{"a":"ä"}""", headers, progress).FirstAsync()));
        End(ObservableWebRequest.PostRequest(Address, new Dictionary<string, string> { ["a b"] = "c&d" }).FirstAsync());
        End(ObservableWebRequest.Post(Address, [new StringContent("hello")]).FirstAsync());
        Assert.Equal("""POST application/json 1 {"a":"ä"}""", _server.Asked[0]);
        // The two spaces are where the missing X-Child leaves an empty text. In the form, the
        // space becomes "+" and "&" becomes "%26", or it would begin another field.
        Assert.Equal("POST application/x-www-form-urlencoded  a+b=c%26d", _server.Asked[1]);
        // The body of a multipart form has several lines, so the dot must match line breaks too.
        Assert.Matches("^POST multipart/form-data; boundary=(?s:.*)hello", _server.Asked[2]);
        Assert.Equal(1, progress.Last);
    }

    [Fact]
    public void PicturesComeOnlyFromSafePlacesAndNeverWithoutEnd()
    {
        using var drawn = Picture.Draw("dot", 4, 4, static painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(4)), 0), Color.Rgb(0xFF0000))).ToTexture();
        Game.Files.Write("works/1.png", drawn.ToPng());
        _server.Answer = () => new(HttpStatusCode.OK) { Content = new ByteArrayContent(drawn.ToPng()) };
        Assert.Equal([4, 4], new[] { Address, "stored:works/1.png" }.Select(address => End(APIUtils.DownloadTexture2DUsingUri(address))!.Width));

        // The download above has been noted already; without clearing, the check that refused
        // addresses ask nobody would fail.
        _server.Asked.Clear();
        foreach (var address in new[] { "http://pictures.test/1.png", "file:///etc/passwd", "works/1.png", "stored:../1.png", "stored:works/2.png", "" })
            Assert.Null(End(APIUtils.DownloadTexture2DUsingUri(address)));
        Assert.Empty(_server.Asked);
        // One body is 20,000,001 bytes long, the other has three bytes that make no picture. Both
        // must end in null and not in an exception.
        foreach (var content in new[] { new byte[20_000_001], [1, 2, 3] })
        {
            _server.Answer = () => new(HttpStatusCode.OK) { Content = new ByteArrayContent(content) };
            Assert.Null(End(APIUtils.DownloadTexture2DUsingUri(Address)));
        }
    }

    private UnityWebRequestErrorException FailureOf(Task task)
    {
        // The request advances only while the game steps. A task wraps its failure in an
        // AggregateException, so the inner one is compared.
        Assert.True(Game.StepUntil(() => task.IsFaulted));
        return Assert.IsType<UnityWebRequestErrorException>(task.Exception!.InnerException);
    }

    private sealed class Steps : IProgress<float>
    {
        public float Last { get; private set; }
        public void Report(float value) => Last = value;
    }

    private sealed class Server : HttpMessageHandler
    {
        public Func<HttpResponseMessage>? Answer { get; set; } = static () => new(HttpStatusCode.OK) { Content = new StringContent("ok") };
        public List<string> Asked { get; } = [];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var child = request.Headers.TryGetValues("X-Child", out var values) ? values.First() : "";
            // Noted before the answer is made, so that a request that fails is in the list as
            // well.
            Asked.Add($"{request.Method} {request.Content?.Headers.ContentType} {child} {(request.Content is { } body ? await body.ReadAsStringAsync(cancellationToken) : "")}");
            return Answer?.Invoke() ?? throw new HttpRequestException("Nobody is there.");
        }
    }
}
