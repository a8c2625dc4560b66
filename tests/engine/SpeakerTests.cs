/*
 * Gives sound tests one source on its own node and helpers to make clips, play them and move on;
 * Hear collects what the game mixes during the steps it runs.
 */
namespace Tovana.Engine.Tests;

/// <summary>Something that sounds, and somebody who listens.</summary>
public abstract class SpeakerTests : GameTests
{
    protected SpeakerTests() => Source = new Node("speaker").Add<SoundSource>();

    protected SoundSource Source { get; }

    protected static SoundClip Tone(float seconds) => new("tone", [.. Samples(seconds).Select(i => MathF.Sin(i * 0.05f))]);

    protected static IEnumerable<int> Samples(float seconds) => Enumerable.Range(0, (int)(seconds * SoundClip.StandardRate));

    protected void Play(SoundClip clip)
    {
        Source.Clip = clip;
        Source.Play();
    }

    protected void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            Game.Step();
    }

    /// <summary>
    /// Returns left and right in turn, so one channel is every second value. The samples are copied
    /// because a span cannot be kept.
    /// </summary>
    protected float[] Hear(int steps)
    {
        var heard = new List<float>();
        void Listen(ReadOnlySpan<float> piece) => heard.AddRange(piece);
        Game.Sound.Heard += Listen;
        Steps(steps);
        Game.Sound.Heard -= Listen;
        return [.. heard];
    }
}
