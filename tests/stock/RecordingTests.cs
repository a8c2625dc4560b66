/*
 * Checks how recorded lines are filed, found and turned into speech. Keep writes bytes into a
 * temporary folder under the name that Recordings gives to a text and its speaker, then a
 * SoundStock or a Recordings over that folder has to find them. Sound that can't be read counts as
 * no recording.
 */
namespace Tovana.Stock.Tests;

public sealed class RecordingTests : IDisposable
{
    private const string Line = "I'm hungry! May I have the apple?";

    /// <summary>
    /// A new name for each case, so tests that run side by side never see each other's files.
    /// </summary>
    private readonly string _folder = Path.Combine(Path.GetTempPath(), $"recordings-{Guid.NewGuid():N}");

    /// <summary>
    /// Fails if the folder doesn't exist, so a test here has to call Keep at least once.
    /// </summary>
    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public async Task ALineIsHeardAsItsSpeakerRecordedIt()
    {
        Keep(Line, Speaker.Bimo, File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "hum.ogg")));
        // Not simulated, so that the recording is really read and its samples can be measured.
        using var game = new Game(new GameOptions { Simulated = false });
        using var here = game.Enter();
        using var stock = new SoundStock(game) { Recordings = new(_folder) };
        // Whoever can't wait knows the length at once.
        var soon = stock.SpeechSoon(Line, Speaker.Bimo);
        // Until the speech is ready its length is only roughly known, hence the wide range below.
        // The same object is looked at again at the end.
        Assert.Equal((true, "Bimo"), (soon.IsAwaited, soon.Voice));
        Assert.InRange(soon.Length, 0.45f, 2);
        var speech = stock.Speech(Line, Speaker.Bimo);
        // Nothing else steps this game, so the wait has to do it, for a minute at most.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            game.Step();
            return speech.IsCompleted;
        }, TimeSpan.FromSeconds(60)));
        var clip = await speech;
        // The hum without the silence around it, from both channels, as loud as every voice.
        Assert.Equal((1, 16000), (clip.Channels, clip.Rate));
        Assert.InRange(clip.Length, 0.45f, 0.65f);
        Assert.InRange(Loudness.Overall(clip.Samples, 1, clip.Rate), -19, -17);
        // With this step the object from SpeechSoon takes on the clip's exact length and is no
        // longer awaited.
        game.Step();
        Assert.Equal((false, clip.Length), (soon.IsAwaited, soon.Length));
    }

    [Fact]
    public void OnlyThisTextOfThisSpeakerIsFoundAndADamagedFileIsNone()
    {
        // Eight bytes that are no sound: Has still says yes, as there is a file, while Find reads
        // it and gives null.
        Keep(Line, Speaker.Bimo, [1, 2, 3, 4, 5, 6, 7, 8]);
        var recordings = new Recordings(_folder);
        Assert.True(recordings.Has(Line, Speaker.Bimo));
        // The words in a file's name are in small letters, so "Apple" and "apple" can only differ
        // in the signs at its end.
        Assert.False(recordings.Has(Line.Replace("apple", "Apple"), Speaker.Bimo));
        Assert.False(recordings.Has(Line, Speaker.Vezo));
        Assert.Null(recordings.Find(Line, Speaker.Bimo));
        // By another name all that was recorded would be lost.
        Assert.Equal("en/bimo/i-m-hungry-may-i-have-the-apple-03ee633c.ogg", Recordings.NameOf(Line, Speaker.Bimo));
    }

    [Fact]
    public void OneThatIsCutOffOrDamagedInItsMiddleIsNone()
    {
        var whole = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "hum.ogg"));
        // As long as the whole file, but 200 bytes near the end are zero, so its length alone
        // gives nothing away.
        byte[] damaged = [.. whole[..^500], .. new byte[200], .. whole[^300..]];
        var recordings = new Recordings(_folder);
        foreach (var sound in new[] { whole, whole[..^1], whole[..(whole.Length / 2)], whole[..20], damaged })
        {
            Keep(Line, Speaker.Bimo, sound);
            // Arrays are compared by reference, so only the first entry is the whole one. Find and
            // LengthOf have to agree on each.
            Assert.Equal((sound == whole, sound == whole), (recordings.Find(Line, Speaker.Bimo) is not null, recordings.LengthOf(Line, Speaker.Bimo) is not null));
        }
    }

    private void Keep(string text, Speaker speaker, byte[] sound)
    {
        // The name has folders in it, which must be there before the file is written. A second
        // call for the same line replaces the first.
        var file = Path.Combine(_folder, Recordings.NameOf(text, speaker));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, sound);
    }
}
