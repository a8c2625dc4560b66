namespace Tovana.Stock.Tests;

public sealed class SongTests
{
    public static TheoryData<string> Keys => [.. Songs.Keys];

    [Theory]
    [MemberData(nameof(Keys))]
    public void EachLoopIsSoftEvenAndWithoutASeam(string key)
    {
        var song = Songs.Find(key);
        var sound = new Heard(song.Make());
        Assert.Equal(song.Frames * 2, sound.Samples.Length);
        Assert.InRange(sound.Peak, 0.2f, 0.9f);
        Assert.InRange(Loudness.Overall(sound.Samples, 2), -22, -20);
        Assert.True(sound.Seam <= sound.LargestStep, "Its end does not lead to its start.");

        // No part of the piece stands out or falls silent.
        var parts = sound.Samples.Chunk(8 * SoundClip.StandardRate).Where(static part => part.Length == 8 * SoundClip.StandardRate).Select(static part => Loudness.Overall(part, 2));
        Assert.All(parts, static loudness => Assert.InRange(loudness, -27, -16));
    }

    [Theory]
    [MemberData(nameof(Keys))]
    public void NoNotesRubAgainstEachOther(string key)
    {
        var notes = Songs.Find(key).Notes.Where(static note => note.Instrument.Method.DeclaringType == typeof(Instruments)).ToArray();
        var rubbing =
            from low in notes
            from high in notes
            where high.Pitch - low.Pitch is 1 or 13
            where Math.Min(low.Start + low.Length, high.Start + high.Length) - Math.Max(low.Start, high.Start) >= 1
            select $"{low.Pitch} and {high.Pitch} at beat {Math.Max(low.Start, high.Start)}";
        Assert.Empty(rubbing);
    }
}
