using System.Net;
using System.Net.Sockets;
using R3;

namespace Tovana.Engine.Tests;

/// <summary>Requests without a network.</summary>
public sealed class WebTests : GameTests
{
    private Web Web => Game.Services.Get<Web>();

    [Fact]
    public void AnswersComeBackToTheGameAndRefusalsKeepTheirBody()
    {
        Web.Handler = new Answers(static request => request.RequestUri!.AbsolutePath == "/apples"
            ? new(HttpStatusCode.OK) { Content = new StringContent("사과") }
            : new(HttpStatusCode.NotFound) { Content = new StringContent("no pears") });
        WebAnswer? apples = null;
        Result? refusal = null;
        Web.Get("https://shop.test/apples").Subscribe(answer =>
        {
            Assert.Same(Game, Game.Current);
            apples = answer;
        });
        Web.Get("https://shop.test/pears").Subscribe(static _ => { }, result => refusal = result);
        Until(() => apples is not null && refusal is not null);
        Assert.Equal("사과", apples!.Text);
        var error = Assert.IsType<WebException>(refusal!.Value.Exception);
        Assert.Equal((404, "no pears"), (error.Answer!.Status, error.Answer.Text));
    }

    [Fact]
    public void NothingIsSentWithoutASubscriberAndASimulatedGameIsOffline()
    {
        var asked = 0;
        Result? end = null;
        _ = Web.Get("https://shop.test/apples").Do(_ => asked++);
        Web.Get("https://shop.test/apples").Subscribe(static _ => { }, result => end = result);
        Until(() => end is not null);
        Assert.IsType<WebException>(end!.Value.Exception);
        Assert.Equal(0, asked);
    }

    /// <summary>What is private was meant for one address.</summary>
    [Theory]
    [InlineData(true, "other"), InlineData(false, "307")]
    public void ARedirectIsFollowedOnlyWhereThatIsHarmless(bool follows, string expected)
    {
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        var address = $"http://{free.LocalEndpoint}/";
        free.Stop();
        using var server = new HttpListener();
        server.Prefixes.Add(address);
        server.Start();
        server.BeginGetContext(Serve, null);
        Web.IsOnline = true;
        var answer = "";
        Web.Ask(new WebRequest("POST", address) { Body = [1], FollowsRedirects = follows }).Subscribe(
            one => answer = one.Text, end => answer = end.Exception is WebException { Answer.Status: var status } ? $"{status}" : answer);
        Until(() => answer.Length > 0);
        Assert.Equal(expected, answer);

        void Serve(IAsyncResult asked)
        {
            if (!server.IsListening)
                return;
            var call = server.EndGetContext(asked);
            server.BeginGetContext(Serve, null);
            (call.Response.StatusCode, call.Response.RedirectLocation) = call.Request.Url!.AbsolutePath == "/other" ? (200, null) : (307, address + "other");
            call.Response.Close("other"u8.ToArray(), true);
        }
    }

    // The answer comes from another thread, in real time.
    private void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            Game.Step();
            return condition();
        },
        5000));

    private sealed class Answers(Func<HttpRequestMessage, HttpResponseMessage> answer) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => Task.FromResult(answer(request));
    }
}
