/*
 * Checks how Narration turns text into sound, and how PitchShift and Speakers treat voices,
 * without a real voice. Say builds a new Narration around Program, which notes each sentence in
 * _asked and answers with a synthetic hum between two stretches of silence. As the hum's length
 * and pitch are known, the tests can compare lengths, loudness and the pulses counted by Swings
 * with plain numbers.
 */
namespace Tovana.Stock.Tests;

public sealed class SpeechTests
{
    private const int Rate = 16000;

    private readonly List<string> _asked = [];

    [Fact]
    public async Task SentencesAreTrimmedLevelledAndJoinedWithAPause()
    {
        var line = await Say("Well done! Now the red one.");
        Assert.Equal(["Well done!", "Now the red one."], _asked);
        // At tempo 1 a clip arrives as 0.2 + 0.425 + 0.2 = 0.825 s, so half a second for each
        // sentence is reached only if most of the silence is cut away.
        Assert.Equal((2 * 0.5f) + SpeechText.Pause, line.Length, 0.1f);
        Assert.InRange(Loudness.Overall(line.Samples, 1, line.Rate), -19, -17);
        Assert.True(Math.Abs(line.Samples[0]) < 0.001f && Math.Abs(line.Samples[^1]) < 0.001f);
        Assert.Equal(0, (await Say(" ... ")).Length);
    }

    /// <summary>
    /// At tempo 1 this hum would last 0.8 s, above the upper bound of 0.6, so the word has to be
    /// sped up to pass.
    /// </summary>
    [Fact]
    public async Task ANumberIsSpokenFasterWhenItIsLong() => Assert.InRange((await Say("seventeen")).Length, 0.3f, 0.6f);

    [Fact]
    public void AVoiceIsRaisedWithoutBecomingShorter()
    {
        var voice = Buzz(1, 180);
        var raised = PitchShift.Apply(voice.Samples, Rate, 1.25f);
        Assert.Equal(voice.Frames, raised.Length);
        Assert.InRange(Swings(raised) / Swings(voice.Samples), 1.2f, 1.3f);
        // With a factor of 1 only isEven is at work: 220 and 180 pulses go in, and what comes out
        // may differ by no more than 8.
        Assert.Equal(Swings(PitchShift.Apply(Buzz(1, 220).Samples, Rate, 1, isEven: true)), Swings(PitchShift.Apply(voice.Samples, Rate, 1, isEven: true)), 8f);
    }

    [Theory]
    [InlineData("kr_mn621_na_01", Speaker.Narrator)]
    [InlineData("kr_l_2na_06_01", Speaker.Narrator)]
    [InlineData("kr_E0163_bi_01", Speaker.Bimo)]
    [InlineData("kr_mn473_fch2_02", Speaker.Girl)]
    [InlineData("kr_com_mn_07", Speaker.Vezo)]
    [InlineData("2_kr_com_pp_12", Speaker.Zerodavi)]
    [InlineData("kr_mn608_py_02", Speaker.Dozo)]
    [InlineData("Dozo6", Speaker.Dozo)]
    [InlineData("smileFemale", Speaker.Woman)]
    [InlineData("MindSet_Fail1_01", Speaker.Narrator)]
    public void AKeyTellsWhoSpeaks(string key, Speaker speaker) => Assert.Equal(speaker, Speakers.Of(key));

    [Theory]
    [InlineData("Bimo", Speaker.Bimo)]
    [InlineData("grandmother", Speaker.Woman)]
    [InlineData("polar bear", Speaker.Man)]
    [InlineData("hamster", Speaker.Boy)]
    public void NobodyInAStorySpeaksLikeTheNarrator(string figure, Speaker speaker) => Assert.Equal(speaker, Speakers.OfFigure(figure));

    private async Task<SoundClip> Say(string text, Speaker speaker = Speaker.Narrator) =>
        (await new Narration(Program).Say(text, speaker))!;

    /// <summary>Speaks everything as a hum of half a second, with silence around it.</summary>
    private Task<SoundClip?> Program(string sentence, float tempo)
    {
        lock (_asked)
            _asked.Add(sentence);
        var silence = new float[Rate / 5];
        var seconds = (sentence == "seventeen" ? 0.8f : 0.425f) / tempo;
        return Task.FromResult<SoundClip?>(new SoundClip(sentence, [.. silence, .. Buzz(seconds, 180).Samples, .. silence], 1, Rate));
    }

    /// <summary>
    /// An even power of a sine peaks once every half turn, so a pitch of 180 gives 180 pulses a
    /// second, each rising from 0 to 0.3.
    /// </summary>
    private static SoundClip Buzz(float seconds, float pitch) => new("buzz",
        [.. Enumerable.Range(0, (int)(seconds * Rate)).Select(i => 0.3f * MathF.Pow(MathF.Sin(MathF.PI * pitch * i / Rate), 12))], 1, Rate);

    /// <summary>
    /// Counts the rises through 0.1, which is one for each pulse of Buzz and so follows the pitch.
    /// </summary>
    private static float Swings(float[] samples) => samples.Skip(1).Zip(samples).Count(static pair => pair.First >= 0.1f && pair.Second < 0.1f);
}
