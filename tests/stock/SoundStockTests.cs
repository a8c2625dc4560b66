/*
 * Checks what a SoundStock hands out for effects, music and speech, and how clips are made, kept
 * and mixed into a film. In a simulated game lengths are known without waiting for sound. Where a
 * game isn't simulated, clips are made in the background and the test steps the game until the
 * task is done. A ClipCache is also tried on its own, with makers that note when they are called.
 */
namespace Tovana.Stock.Tests;

public sealed class SoundStockTests
{
    [Fact]
    public async Task ASimulatedRunKnowsAllLengthsWithoutMakingASound()
    {
        using var game = new Game();
        using var here = game.Enter();
        var stock = game.Services.Get<SoundStock>();
        // The long key has to lead to the same effect as its last word.
        Assert.Equal(Effects.Find("stageclear").Frames, (await stock.Effect("mn401_02_stageclear")).Frames);
        Assert.InRange((await stock.Music("BGM001")).Length, 40, 90);
        Assert.InRange((await stock.Speech("Can you find all the red apples?")).Length, 1.7f, 2.3f);
        Assert.InRange((await stock.Speech("seven")).Length, 0.3f, 0.6f);
        Assert.Equal(0, (await stock.Speech("")).Length);
    }

    [Fact]
    public async Task TunesForSuccessTakeTurnsUnlessOneIsNamed()
    {
        using var game = new Game();
        using var here = game.Enter();
        var stock = game.Services.Get<SoundStock>();
        var heard = new List<string>();
        // The plain key goes through four tunes, beginning with 1 and going from 3 on to 0. The
        // key with _2 gets tune 2 and uses up no turn: after it the plain key goes on with 3.
        foreach (var key in new[] { "stageclear", "stageclear", "stageclear_2", "stageclear", "stageclear", "stageclear_2" })
            heard.Add((await stock.Effect(key)).Name);
        Assert.Equal(["clear 1", "clear 2", "clear 2", "clear 3", "clear 0", "clear 2"], heard);
    }

    [Fact]
    public async Task ALineThatNobodyCanSayIsSilentAsLongAsItWouldTake()
    {
        using var game = new Game();
        using var here = game.Enter();
        var stock = new SoundStock(game) { Speaks = true };
        // Its narrator has gone home.
        stock.Dispose();
        // The text still gets about the length it would have when spoken, but each sample is zero,
        // so whoever waits for the line goes on at the usual time.
        var speech = stock.Speech("Can you find all the red apples?");
        Assert.True(game.StepUntil(() => speech.IsCompleted));
        Assert.InRange((await speech).Length, 1.7f, 2.3f);
        Assert.All((await speech).Samples, static sample => Assert.Equal(0, sample));
    }

    /// <summary>The music of a film is still being made when all the rest is ready.</summary>
    [Fact]
    public async Task AFilmIsRecordedWithAllItsSoundsHoweverLongTheyTake()
    {
        using var game = new Game(new GameOptions { Simulated = false });
        using var here = game.Enter();
        // The two levels tell the sounds apart in the mix: 0.2 is music alone, and more than 0.4
        // can't be reached without the effect.
        SoundClip music = Late(0.2f), effect = Late(0.5f);
        var film = new Soundtrack(2, [new SoundCue(1, effect, 1, SoundRole.Effect)], music, 1).Record(game, "film");
        Assert.True(SpinWait.SpinUntil(() =>
        {
            game.Step();
            return film.IsCompleted;
        }, TimeSpan.FromSeconds(60)));
        var samples = (await film).Samples;
        // The film has two channels, so this index is at 0.05 seconds, long before the effect.
        // Rate * 2 in the next line is second 1, where the effect begins.
        Assert.Equal(0.2f, samples[SoundClip.StandardRate / 10], 0.02f);
        Assert.True(samples[(SoundClip.StandardRate * 2)..].Max() > 0.4f);

        // Waits a whole second before it gives its samples, so Record is asked for the film while
        // both sounds are still being made.
        SoundClip Late(float level) => new SoundClip("late", SoundClip.StandardRate / 2, () =>
        {
            SpinWait.SpinUntil(static () => false, TimeSpan.FromSeconds(1));
            return [.. Enumerable.Repeat(level, SoundClip.StandardRate / 2)];
        }).PrepareMeanwhile(game.Work);
    }

    [Fact]
    public async Task ClipsComeReadyToPlayAndStayWithinTheirBound()
    {
        using var game = new Game(new GameOptions { Simulated = false });
        using var here = game.Enter();
        var stock = game.Services.Get<SoundStock>();
        var effect = stock.Effect("pop");
        Assert.True(SpinWait.SpinUntil(() =>
        {
            game.Step();
            return effect.IsCompleted;
        }, TimeSpan.FromSeconds(60)));
        // Another key for the same effect gives the very same clip, not a second one.
        Assert.Same(await effect, (await stock.Effect("mn607_08_pop")));

        var made = new List<string>();
        // Room for two clips of one sample. The third key, a, is found and becomes the latest
        // used, so c pushes out b, and at the end b has to be made again. If the oldest went
        // first, a would be made twice as well.
        var cache = new ClipCache(largestSize: 2 * sizeof(short));
        foreach (var key in new[] { "a", "b", "a", "c", "a", "b" })
            await cache.Get(key, 1, () =>
            {
                made.Add(key);
                return Task.FromResult(new SoundClip(key, []));
            });
        Assert.Equal(["a", "b", "c", "b"], made);
        // A failure reaches the caller and isn't kept: the next request for the same key runs its
        // own maker.
        await Assert.ThrowsAsync<IOException>(() => cache.Get("d", 1, static () => Task.FromException<SoundClip>(new IOException())));
        Assert.Equal("d", (await cache.Get("d", 1, static () => Task.FromResult(new SoundClip("d", [])))).Name);
    }
}
