using System.Collections;
using R3;
using Tovana.Common.Script.Manager.API;
using Tovana.Desktop.Host;
using Tovana.Stock;

namespace Tovana.Desktop.Tests;

/// <summary>What this computer understands of what is said into its microphone.</summary>
public sealed class ListenerTests
{
    private const int Commands = 14, Seconds = 2;

    private static readonly string[] s_commands = ["sit down", "stand up", "lie down", "jump"];

    [Fact]
    public void CommandsToADogAreUnderstood()
    {
        Assert.Equal(s_commands, s_commands.Select(static (_, i) => Hear(Child(i)).Text));
    }

    /// <summary>Whoever waits for the child hears of it in any case.</summary>
    [Fact]
    public void SilenceEndsWithoutWordsAndWhatFailsWithAnError()
    {
        Assert.Equal((RecordStatusType.Complete, ""), Hear(new HeardSound(new SoundClip("silence", []))));
        Assert.Equal((RecordStatusType.Error, ""), Hear(new PulledOut()));
        // How likely an empty phrase is can't be told.
        Assert.Equal((RecordStatusType.Error, ""), Hear(Child(0), ""));
    }

    [Fact]
    public void WhoeverLeavesALectureDoesNotWaitForItsEarsButTheEndOfTheAppDoes()
    {
        var words = new LongWords();
        using (var game = new Game(new GameOptions { Simulated = false }))
        using (game.Enter())
        {
            game.Notices.Quitting.Subscribe(_ => words.MayEnd = true);
            LectureEars.Here.Prepare(new(words, []));
            Assert.True(SpinWait.SpinUntil(() => words.AreRead, LongWords.Patience));
            game.Scenes.Unload(game.Scenes.Active);
            Assert.True(words.AreRead);
        }
        Assert.False(words.AreRead);
    }

    /// <summary>A part of the recorded answers, two seconds each.</summary>
    private static HeardSound Child(int command)
    {
        var (answers, rate) = SoundFile.Read(Path.Combine(AppContext.BaseDirectory, "answers.ogg"));
        return new(new SoundClip("child", answers.AsSpan((Commands + command) * Seconds * rate, Seconds * rate).ToArray(), 1, rate));
    }

    /// <summary>How a recording ends, and what was understood.</summary>
    private static (string Status, string? Text) Hear(ISoundInput microphone, params string[] phrases)
    {
        using var game = new Game();
        using var here = game.Enter();
        game.Services.Set(microphone);
        var end = ("", (string?)null);
        using var listener = new Listener(new(phrases is [] ? s_commands : phrases), (status, _, text) => end = (status, text));
        Assert.True(game.StepUntil(() => end.Item1 is not ("" or RecordStatusType.Recording), 20));
        return end;
    }

    private sealed class PulledOut : ISoundInput
    {
        public IReadOnlyList<string> Devices => ["gone"];
        public bool Start(string device, int rate) => true;
        public int Read(Span<float> samples) => 0;
        public void Stop() { }
    }

    /// <summary>Phrases that take long to learn.</summary>
    private sealed class LongWords : IReadOnlyList<string>
    {
        public static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

        private volatile bool _areRead, _mayEnd;

        public bool AreRead => _areRead;
        public bool MayEnd { set => _mayEnd = value; }
        public int Count => 0;
        public string this[int index] => "";

        public IEnumerator<string> GetEnumerator()
        {
            _areRead = true;
            SpinWait.SpinUntil(() => _mayEnd, Patience);
            // Whoever doesn't wait is gone by then.
            SpinWait.SpinUntil(static () => false, TimeSpan.FromSeconds(0.2));
            _areRead = false;
            yield break;
        }

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
