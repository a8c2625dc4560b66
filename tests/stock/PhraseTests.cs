/*
 * Plays recorded phrases to a PhraseListener and checks which of the offered ones it chooses, or
 * that it chooses none. Recorded holds the listener and one long recording, and its Of cuts out
 * the stretch for a phrase by the phrase's index in s_said. Each offer names the phrases that
 * count and, apart from them, what else might be heard.
 */
namespace Tovana.Stock.Tests;

/// <summary>What a child answers aloud. The recordings are spoken by the app's own voice, in a child's size.</summary>
public sealed class PhraseTests(PhraseTests.Recorded recorded) : IClassFixture<PhraseTests.Recorded>
{
    /// <summary>
    /// Has to stand above s_said, which spreads both arrays: static fields are set in the order in
    /// which they are written.
    /// </summary>
    private static readonly string[] s_commands = ["sit down", "stand up", "lie down", "jump"], s_colors = ["red", "blue", "green", "yellow", "orange", "pink"];

    /// <summary>Everything that was recorded, in its order, and nothing else.</summary>
    private static readonly string[] s_said = [.. SpokenPhrases.Hours, "half past four", "half past nine", .. s_commands, .. s_colors, "hello", "mama"];

    [Fact]
    public void AnAnswerIsUnderstoodAmongAllThatMayBeSaid()
    {
        // A whole group is offered even where only some of it was recorded, as with the half
        // hours. Wrong answers are gathered first, so one failure lists them together.
        var faults = from phrases in new[] { SpokenPhrases.Hours, SpokenPhrases.HalfHours, s_commands, s_colors }
                     let offer = new SpokenPhrases(phrases, SpokenPhrases.Anything)
                     from phrase in phrases
                     where s_said.Contains(phrase)
                     let heard = recorded.Listener.Choose(recorded.Of(phrase), offer)
                     where heard != phrase
                     select $"{phrase}: {heard ?? "nothing"}";
        Assert.Equal("", string.Join(", ", faults));
    }

    [Fact]
    public void WhatIsNoAnswerIsNotTakenForOne()
    {
        // Two seconds of silence, as long of a 220 Hz tone, and a click of one single sample: the
        // listener has to cope with sound far shorter than a word.
        float[] silence = new float[PhraseListener.Rate * 2], hum = [.. silence.Select(static (_, i) => 0.3f * MathF.Sin(i * MathF.Tau * 220 / PhraseListener.Rate))];
        (string Name, float[] Sound)[] sounds = [("silence", silence), ("a hum", hum), ("hello", recorded.Of("hello")), ("mama", recorded.Of("mama")), ("a click", [1])];
        var faults = from phrases in new[] { SpokenPhrases.Hours, s_commands, s_colors }
                     from sound in sounds
                     let heard = recorded.Listener.Choose(sound.Sound, new(phrases, SpokenPhrases.Anything))
                     where heard is not null
                     select $"{sound.Name}: {heard}";
        Assert.Equal("", string.Join(", ", faults));
        // An hour that doesn't count here isn't taken for its neighbour.
        Assert.Null(recorded.Listener.Choose(recorded.Of("seven o'clock"), new(["three o'clock", "eleven o'clock"], [.. SpokenPhrases.Hours.Except(["three o'clock", "eleven o'clock"])])));
    }

    /// <summary>
    /// xUnit makes one of these for the whole class, so the file is read and the listener built
    /// once, and both are shared by the tests.
    /// </summary>
    public sealed class Recorded : IDisposable
    {
        private const int Seconds = 2;

        /// <summary>
        /// Of counts in samples of PhraseListener.Rate, which only fits a recording of one channel
        /// at that rate.
        /// </summary>
        private readonly float[] _samples = SoundFile.Read(Path.Combine(AppContext.BaseDirectory, "answers.ogg")).Samples;

        public PhraseListener Listener { get; } = new();

        /// <summary>Each phrase has two seconds of the recording.</summary>
        public float[] Of(string phrase)
        {
            var length = Seconds * PhraseListener.Rate;
            // The phrase at index 3 starts after 3 * 2 = 6 seconds. One that isn't in s_said has
            // index -1, and the negative start makes AsSpan throw.
            return _samples.AsSpan(Array.IndexOf(s_said, phrase) * length, length).ToArray();
        }

        public void Dispose() => Listener.Dispose();
    }
}
