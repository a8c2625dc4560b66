/*
 * Listens to each song as it is rendered and reads its notes, to find faults that a listener would
 * notice. Both checks go through the songs in parallel and gather faults as text, so a failure
 * names each song and what is wrong with it. A few songs are also held to their number of verses.
 */
namespace Tovana.Stock.Tests;

public sealed class SongTests
{
    /// <summary>
    /// Eight seconds in samples, with two channels one after the other in each frame.
    /// </summary>
    private const int Part = 8 * 2 * Song.Rate;

    [Fact]
    public void EachLoopIsSoftEvenAndWithoutASeam() => Assert.Empty(Songs.Keys.AsParallel().SelectMany(static key =>
    {
        var song = Songs.Find(key);
        var sound = new Heard(new SoundClip(key, song.Frames, song.Make, 2, Song.Rate).Samples);
        // Only full parts are measured: a song of 60 seconds has 7, and its last 4 seconds count
        // only for the loudness of the whole. One shorter than 8 seconds would leave Min without a
        // value and throw.
        var parts = Enumerable.Range(0, sound.Samples.Length / Part).Select(i => Loudness.Overall(sound.Samples.AsSpan(i * Part, Part), 2, Song.Rate)).ToArray();
        return new[]
        {
            (sound.Peak is < 0.1f or > 0.9f, $"has a peak of {sound.Peak}"),
            (sound.Seam > sound.LargestStep, "does not lead from its end to its start"),
            (parts.Min() < -30 || parts.Max() > -19, $"goes from {parts.Min()} to {parts.Max()} dB"),
            (Math.Abs(Loudness.Overall(sound.Samples, 2, Song.Rate) + 24) > 1, "is not as loud as the others"),
        }.Where(static fault => fault.Item1).Select(fault => $"{song.Name} {fault.Item2}");
    }));

    [Theory]
    [InlineData("BGM003", 3), InlineData("Birthday", 1), InlineData("BandGround", 1)]
    public void WhatIsSungAlongAndPartsOfASongHaveOneBeginning(string key, int verses) => Assert.Equal(verses, Songs.Find(key).Verses);

    /// <summary>
    /// Pitches 1 or 13 apart are a semitone, or an octave and a semitone. They may touch for less
    /// than a beat: notes of 2 beats from beat 0 and from beat 1 share min(2, 3) - max(0, 1) = 1
    /// and are a fault. Drums are left out.
    /// </summary>
    [Fact]
    public void NoNotesRubAgainstEachOther() => Assert.Empty(
        from key in Songs.Keys.AsParallel()
        let notes = Songs.Find(key).Notes.Where(static note => !note.Instrument.IsDrum).ToArray()
        from low in notes
        from high in notes
        where high.Pitch - low.Pitch is 1 or 13
        where Math.Min(low.Start + low.Length, high.Start + high.Length) - Math.Max(low.Start, high.Start) >= 1
        select $"{key}: {low.Pitch} and {high.Pitch} at beat {Math.Max(low.Start, high.Start)}");
}
