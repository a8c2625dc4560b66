/*
 * Renders the sound effects and measures them, then checks how keys from lectures find an effect
 * and a note. The first test hands samples to Heard and Loudness, which turn them into numbers
 * that are held against fixed limits. The others ask Effects.Find and Effects.Step and need no
 * sound at all.
 */
namespace Tovana.Stock.Tests;

public sealed class EffectTests
{
    [Fact]
    public void EachIsHeardWithoutBeingCutOrClicking()
    {
        // Faults are gathered as text instead of failing at the first one, so a single run names
        // them all. The work is parallel, so the order of the lines may change from run to run.
        var faults = string.Join('\n', Effects.All.AsParallel().SelectMany(static effect =>
        {
            // An effect is rendered twice, since one that is heard once must fade to nothing at
            // its ends, while a loop must join its end to its start.
            var sound = new Heard(effect.Make(step: 0, isLoop: false));
            var loop = new Heard(effect.Make(step: 0, isLoop: true));
            // The level aimed at is effect.Level - 17, give or take 2 dB: an effect with Level 0
            // passes from -19 to -15.
            var loudness = Loudness.Loudest(sound.Samples, 2);
            return new[]
            {
                (sound.Peak is < 0.05f or > 0.9f, $"has a peak of {sound.Peak}"),
                (Math.Abs(loudness - effect.Level + 17) > 2, $"has {loudness} dB, where its fellows have {effect.Level - 17}"),
                (sound.Start > 0.002f || sound.End > 0.002f, "clicks at its ends"),
                (sound.SilenceBefore > 0.1f, "comes late"),
                (loudness - Loudness.Loudest(OnSmallSpeakers(sound.Samples), 2) > 6.5f, "is lost on small loudspeakers"),
                (loop.Seam > loop.LargestStep, "does not lead from its end to its start"),
            }.Where(static fault => fault.Item1).Select(fault => $"{effect.Words[0]} {fault.Item2}");
        }));
        Assert.True(faults == "", faults);
    }

    /// <summary>What is left on a laptop, which plays no low tones.</summary>
    private static float[] OnSmallSpeakers(float[] samples)
    {
        // Left and right samples alternate, and a filter carries its past along, so either side
        // needs its own. The samples have to go through in order.
        var (left, right) = (Biquad.HighPass(SoundClip.StandardRate, 300, 0.7f), Biquad.HighPass(SoundClip.StandardRate, 300, 0.7f));
        return [.. samples.Select((sample, i) => i % 2 == 0 ? left.Push(sample) : right.Push(sample))];
    }

    /// <summary>
    /// Only the first word of the found effect is compared, so that word serves as the effect's
    /// name here. "xyz" shows that a key without a known word still gets "touch".
    /// </summary>
    [Theory]
    [InlineData("mn401_02_stageclear", "clear")]
    [InlineData("StageClearSmallEffect", "clear")]
    [InlineData("ld401_03_fail", "wrong")]
    [InlineData("ld409_03_success_02", "success")]
    [InlineData("mo523_03_dragtouch", "pickup")]
    [InlineData("mo523_01_smalldrop", "drop")]
    [InlineData("mo523_02_back_02_01", "back")]
    [InlineData("BlockReturnToContainer", "back")]
    [InlineData("ls403_02_inthebasket_03", "placed")]
    [InlineData("lm403_01_walking_crop", "walk")]
    [InlineData("Entry/mn607_13_touch", "touch")]
    [InlineData("d0262_04_smalldown", "drop")]
    [InlineData("mn616_carrot_5", "pop")]
    [InlineData("mm603_window_2", "door")]
    [InlineData("mo523_09_robotfail", "wrong")]
    [InlineData("c0162_handfanloop_02", "blow")]
    [InlineData("mo661_jump_cut", "jump")]
    [InlineData("open door", "door")]
    [InlineData("fire truck start", "siren")]
    [InlineData("carstart", "engine")]
    [InlineData("mole_in", "saw")]
    [InlineData("bear growl", "tiger")]
    [InlineData("gong", "bell")]
    [InlineData("xyz", "touch")]
    public void AKeyMeansTheEffectThatItsWordsName(string key, string kind) => Assert.Equal(kind, Effects.Find(key).Words[0]);

    /// <summary>
    /// A word that two effects share would fail here, because Find gives one of them and the other
    /// is reported.
    /// </summary>
    [Fact]
    public void EachWordNamesItsEffect() =>
        Assert.Empty(from effect in Effects.All from word in effect.Words where Effects.Find(word) != effect select $"{word} is {Effects.Find(word).Words[0]}, not {effect.Words[0]}");

    /// <summary>
    /// Letters count up from C, in either case: C is 1, e is 3, G is 5, and "CO" or "C0" is 8, the
    /// C above. Keys that don't end in a note give 0.
    /// </summary>
    [Theory]
    [InlineData("marimba_3", 3)]
    [InlineData("ls402_05_slideup02e", 3)]
    [InlineData("ls402_05_slideup02C", 1)]
    [InlineData("ls402_05_slideup02CO", 8)]
    [InlineData("mm409_04_scarecrowG", 5)]
    [InlineData("mm409_04_scarecrowC0", 8)]
    [InlineData("mn622_error_b", 0)]
    [InlineData("mn607_07_marimba", 0)]
    public void NotesOfARowRise(string key, int step) => Assert.Equal(step, Effects.Step(key));
}
