/*
 * Checks how the lines of a sound sheet are read, where a scene's sheet gets its lines from, and
 * that faulty lines are refused with a FormatException.
 */
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

public sealed class SoundSheetTests
{
    [Fact]
    public void AKeyAloneSoundsAsInAllLectures()
    {
        // The remark, the class line and the empty line give no speech. A known key alone brings
        // its own speaker and text; words after the key replace them.
        var sheet = SoundSheet.Parse("# Numbers\nclass Some_SoundKey\nkr_m_na_04_02\n\nkr_m_na_05_02 bimo Five, hurray!");
        Assert.Equal([("kr_m_na_04_02", Speaker.Narrator, "Four!"), ("kr_m_na_05_02", Speaker.Bimo, "Five, hurray!")], sheet.Speech);
    }

    /// <summary>
    /// The attribute stands on the base class, yet its lines reach the derived scene, after the
    /// scene's own and the base's.
    /// </summary>
    [Fact]
    public void WhatASceneAndItsBaseLackComesFromTheScenesThatTheyName() =>
        Assert.Equal([("Hello", "own"), ("Task", "base"), ("Run", "blocks")], SoundSheet.Of(typeof(OwnWordsScene)).Speech.Select(static line => (line.Key, line.Text)));

    /// <summary>
    /// In turn: an unknown key without text, a speaker without text, and a speaker who doesn't
    /// exist.
    /// </summary>
    [Theory]
    [InlineData("NobodyKnowsThis")]
    [InlineData("Hello narrator")]
    [InlineData("Hello nobody Hello!")]
    public void ALineThatSaysNoSoundIsReported(string line) => Assert.Throws<FormatException>(() => SoundSheet.Parse(line));

    private sealed class OwnWordsScene : BaseWordsScene;

    [SoundsOf(typeof(BlockWordsScene))]
    private abstract class BaseWordsScene : Lecture
    {
        protected override void Build() { }
    }

    private abstract class BlockWordsScene : Lecture;
}
