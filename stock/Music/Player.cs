namespace Tovana.Stock;

/// <summary>Plays notes from the recording of an instrument: each is the nearest one there, a little faster or slower.</summary>
internal sealed class Player((float[] Samples, int Rate) recording, RecordedNote[] notes)
{
    /// <summary>One note of this frequency for about this many seconds. Drums sound as they are: the pitch chooses one of their strokes.</summary>
    public float[] Play(float pitch, float seconds, int rate = Track.Rate)
    {
        var isDrum = notes[0].Pitch == 0;
        var note = isDrum ? notes[(int)pitch % notes.Length] : notes.MinBy(note => Math.Abs(MathF.Log(note.Pitch / pitch)))!;
        var step = (double)recording.Rate / rate * (isDrum ? 1 : pitch / note.Pitch);
        var sound = new float[Frames(note, step, seconds, rate)];
        // In single precision the place of a long note would tremble.
        var place = (double)note.Start;
        var (end, loop) = (note.LoopEnd > 0 ? note.Start + note.LoopEnd : double.MaxValue, note.LoopEnd - note.LoopStart);
        for (var i = 0; i < sound.Length; i++, place += step)
        {
            if (place >= end)
                place -= loop;
            sound[i] = Samples.Between(recording.Samples, place) * note.Gain;
        }
        return Samples.Soften(sound, Make.Edge / 4, note.Release, rate);
    }

    private static int Frames(RecordedNote note, double step, float seconds, int rate)
    {
        var (recorded, asked) = ((int)(note.Length / step), Samples.Frames(seconds + note.Release, rate));
        return note.Release == 0 ? recorded : note.LoopEnd > 0 ? asked : Math.Min(recorded, asked);
    }
}
