/*
 * Plays a speech service on this computer and lets LovoTtsAPI talk to it over real HTTP. The
 * constructor starts the server and points Serve at Answer, which writes each request into _asked,
 * replies by what the request contains and then calls Serve for the next one. Requests arrive on
 * other threads, so the tests wait for their tasks through Ask, which keeps stepping the game
 * meanwhile. Log lines gather in _logged, where the key is searched for.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tovana.Engine.Tests;
using Tovana.Modules.LovoTTS;
using static Tovana.Modules.LovoTTS.LovoTtsModel;

namespace Tovana.Desktop.Tests;

/// <summary>A service that speaks, played by this computer.</summary>
public sealed class SpeechServiceTests : GameTests
{
    private const string Key = "b7c1", Recording = "speech/save.wav";

    private readonly HttpListener _server = new();
    private readonly string _address;
    private readonly List<string> _asked = [], _logged = [];

    public SpeechServiceTests()
    {
        // Port 0 lets the system pick a free port. HttpListener needs a fixed one in its prefix,
        // so the port is read here and let go before the server takes it.
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        _address = $"http://{free.LocalEndpoint}/";
        free.Stop();
        _server.Prefixes.Add(_address);
        _server.Start();
        Serve();
        Game.Services.Get<Web>().IsOnline = true;
        Game.Log.Received += line => _logged.Add(line.Text);
    }

    [Fact]
    public void ATextBecomesARecordingAndOnlyTheServiceLearnsTheKey()
    {
        Assert.False(LovoTtsAPI.IsReady);
        Game.Preferences.Set(LovoTtsAPI.AddressSetting, _address);
        Game.Preferences.Set(LovoTtsAPI.KeySetting, Key);
        Assert.True(Ask(LovoTtsAPI.RequestTTS_Sync(new() { text = "Hello", speaker = "anna" }, Recording)));
        Assert.Equal("sound", Game.Files.ReadText(Recording));
        // The key travels with the POST. The download has neither key nor body, which leaves the
        // two blanks at its end.
        Assert.Equal([$"POST /api/v1/tts/sync {Key} {{\"text\":\"Hello\",\"speaker\":\"anna\"}}", "GET /anna.wav  "], _asked);

        // Without a folder nobody is asked; a refusal is told, and leaves what was there.
        Assert.False(Ask(LovoTtsAPI.RequestTTS_Sync(new() { text = "Hello" }, "save.wav")));
        Assert.Equal(2, _asked.Count);
        Assert.False(Ask(LovoTtsAPI.RequestTTS_Sync(new() { text = "Hello" }, Recording)));
        Assert.StartsWith("no speaker", Ask(LovoTtsAPI.RetrieveJobAsync("a/../b"))!.error!.message, StringComparison.Ordinal);
        // The slashes of the id are escaped, so it stays one segment of the path.
        Assert.StartsWith("GET /api/v1/tts/a%2F..%2Fb ", _asked[^1], StringComparison.Ordinal);
        Assert.Throws<Engine.WebException>(() => Ask(LovoTtsAPI.RequestTeamBillingInfo()));
        Assert.Contains(_logged, static line => line.Contains("no speaker", StringComparison.Ordinal));
        // The refusals repeat the key in their message, so the log can pass here while holding "no
        // speaker" from the line above.
        Assert.DoesNotContain(_logged, static line => line.Contains(Key, StringComparison.Ordinal));
    }

    /// <summary>
    /// Milliseconds become whole seconds, rounded down: 1999 gives 1. What is left is 432,000 less
    /// that, but not below 0. A missing or unreadable amount counts as 0.
    /// </summary>
    [Theory]
    [InlineData("3600000", 3600, 428_400), InlineData("1999", 1, 431_999), InlineData("500000000", 500_000, 0), InlineData("much", 0, 432_000), InlineData(null, 0, 432_000)]
    public void WhatIsLeftIsReckonedFromWhatWasSpoken(string? amount, int used, int left)
    {
        var billing = new TeamBillingInfo(new(null, amount is null ? [] : [new(null, null, amount)]));
        Assert.Equal((used, left), (billing.UsageSec(), billing.LeftUsageSec()));
    }

    protected override void OnEnd() => _server.Close();

    /// <summary>The answer comes from another thread, in real time.</summary>
    private T Ask<T>(Task<T> task)
    {
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                Game.Step();
                return task.IsCompleted;
            },
            10_000));
        // GetResult throws the task's own exception, not an AggregateException, which
        // Assert.Throws relies on.
        return task.GetAwaiter().GetResult();
    }

    private void Serve() => _server.BeginGetContext(Answer, null);

    private void Answer(IAsyncResult call)
    {
        // Closing the server also ends the waiting call and comes through here, where
        // EndGetContext would throw.
        if (!_server.IsListening)
            return;
        var context = _server.EndGetContext(call);
        using var body = new StreamReader(context.Request.InputStream);
        var request = $"{context.Request.HttpMethod} {context.Request.RawUrl} {context.Request.Headers["X-API-KEY"]} {body.ReadToEnd()}";
        // Written down before the answer is sent, so whoever has the answer finds the request in
        // the list.
        lock (_asked)
            _asked.Add(request);
        var isKnown = request.Contains("anna", StringComparison.Ordinal);
        context.Response.StatusCode = isKnown ? 200 : 400;
        context.Response.OutputStream.Write(Encoding.UTF8.GetBytes(
            request.StartsWith("GET /anna", StringComparison.Ordinal) ? "sound"
            : isKnown ? $$"""{"id":"1","data":[{"urls":["{{_address}}anna.wav"]}]}"""
            : request.Contains("teams", StringComparison.Ordinal) ? """{"subscription":"none"}"""
            // Some repeat what they were asked.
            : $$$"""{"error":{"code":"400","message":"no speaker for {{{Key}}}"}}"""));
        context.Response.Close();
        Serve();
    }
}
