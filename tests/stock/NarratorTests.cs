/*
 * Measures what a Narrator makes of written text: its pronunciation, the length and loudness of
 * its speech, and the words it puts for digits and signs. Speech is asked for through a Narration
 * laid over the narrator's own Say, mostly by the helper at the end. Each case has its own
 * narrator, which is disposed after it.
 */
namespace Tovana.Stock.Tests;

public sealed class NarratorTests : IDisposable
{
    private readonly Narrator _narrator = new();

    public void Dispose() => _narrator.Dispose();

    [Fact]
    public void SentencesAreSaidAsTheVoiceLearntThem()
    {
        using var pronunciation = new Pronunciation(Path.Combine(AppContext.BaseDirectory, "stock", "narrator"));
        // Each line holds a sentence, a tab and its expected pronunciation. The sentence stands on
        // both sides of the comparison so that a failure shows which one it was.
        foreach (var example in File.ReadLines(Path.Combine(AppContext.BaseDirectory, "examples.tsv")).Select(static line => line.Split('\t')))
            Assert.Equal((example[0], example[1]), (example[0], pronunciation.Of(example[0])));
    }

    [Theory]
    [InlineData("Can you find all the red apples?", 1.6f, 2.4f)]
    [InlineData("Five!", 0.3f, 0.6f)]
    [InlineData("That's 1,204 + 3.", 1.8f, 4)]
    public async Task ASentenceBecomesSpeech(string text, float shortest, float longest)
    {
        var line = (await Say(text))!;
        Assert.InRange(line.Length, shortest, longest);
        // Whatever the text, loudness has to lie within 1 of -18.
        Assert.InRange(Loudness.Overall(line.Samples, 1, line.Rate), -19, -17);
        // After a rest the same text must give the same speech again, sample for sample.
        _narrator.Rest();
        Assert.Equal(line.Samples, (await Say(text))!.Samples);
    }

    /// <summary>Its even voice once broke off in a hiss, and stayed there.</summary>
    [Fact]
    public async Task TheRobotSpeaksToTheEndOfItsLine()
    {
        var line = (await new Narration(_narrator.Say).Say("I know horses, and I know sheep!", Speaker.Robot))!;
        // The filter keeps a state from sample to sample, so they have to go through it in their
        // order. Above 700 Hz little is left, which takes most of a hiss away and keeps the voice.
        var hum = Array.ConvertAll(line.Samples, Biquad.LowPass(line.Rate, 700, 0.7f).Push);
        Assert.True(hum[(hum.Length / 2)..].Max() > hum.Max() / 2);
    }

    /// <summary>Whoever writes a name may write anything.</summary>
    [Fact]
    public async Task WhateverIsWrittenIsSpeechOrSilence()
    {
        // A single word of 2100 letters, against the 450 short words of the next line.
        var word = string.Concat(Enumerable.Repeat("abc", 700));
        Assert.InRange((await Say(string.Concat(Enumerable.Repeat("so many words ", 150))))!.Length, 60, 240);
        Assert.InRange((await Say("Hello 🎈, Zoë!"))!.Length, 0.5f, 2);
        foreach (var text in new[] { "", "?!", "+ −", "안녕하세요!", "🎈🎈", "\ud83c", "'s", "-", word, "999999999999999999999", "25:61", "0.5.5%" })
            await Say(text);
    }

    /// <summary>
    /// Only the words count here: runs of spaces become one, and a space before a comma, full stop
    /// or exclamation mark is dropped, so "seven ." passes as "seven.".
    /// </summary>
    [Theory]
    [InlineData("4 + 3 = 7", "four plus three equals seven")]
    [InlineData("11 - 2, 50%", "eleven minus two, fifty percent")]
    [InlineData("At 7:30, not at 8:00 or 12:05!", "At seven thirty, not at eight o'clock or twelve oh five!")]
    [InlineData("1,000,000 is more than 20406.", "one million is more than twenty thousand four hundred six.")]
    [InlineData("2.5 – or 007", "two point five, or zero zero seven")]
    public void DigitsAndSignsAreSaidAsWords(string text, string words) =>
        Assert.Equal(words, string.Join(' ', SpokenSigns.Write(text).Split(' ', StringSplitOptions.RemoveEmptyEntries)).Replace(" ,", ",").Replace(" .", ".").Replace(" !", "!"));

    private Task<SoundClip?> Say(string text) => new Narration(_narrator.Say).Say(text, Speaker.Narrator);
}
