/*
 * Checks the sound output from the side of those who take it: a device that reads samples, a
 * listener that records, a spectrum and WAV files. Sounds move on with the steps of the game until
 * a device reads; then the device's reading moves them. One test reads on a second thread while
 * the game changes its sounds.
 */
namespace Tovana.Engine.Tests;

/// <summary>Who fetches sounds, measures or keeps them.</summary>
public sealed class SoundDeviceTests : SpeakerTests
{
    [Fact]
    public void RecordingARunDoesNotChangeIt()
    {
        // Both runs use the same source, one after the other, because ToArray carries out the lazy
        // Select in order. The listener of the second run must not shift the time by even one
        // sample.
        var times = new[] { false, true }.Select(isHeard =>
        {
            if (isHeard)
                Game.Sound.Heard += _ => { };
            Play(Tone(1));
            Steps(10);
            Source.Pause();
            Steps(3);
            Source.Resume();
            Steps(10);
            return Source.Time;
        }).ToArray();
        Assert.Equal(times[0], times[1]);
    }

    [Fact]
    public void ADeviceSetsThePaceUntilItIsGone()
    {
        // Left and right alternate, so half the rate in values is a quarter of a second.
        var quarter = new float[SoundClip.StandardRate / 2];
        Play(Tone(2));
        Game.Sound.Read(quarter);
        // The device has just read, so this half second of game time must not move the sound as
        // well.
        Game.Step(0.5f);
        Assert.Equal(0.25f, Source.Time, 0.001f);

        // Nobody reads any more, and the steps take over again: 0.25 and 60 steps of 1/60 make
        // 1.25.
        Steps(60);
        Assert.Equal(1.25f, Source.Time, 0.001f);
    }

    [Fact]
    public void ADeviceMayFetchWhileTheGameStartsAndStopsSounds()
    {
        using var isOver = new CancellationTokenSource();
        var loudest = 0f;
        var device = new Thread(() =>
        {
            var piece = new float[512];
            while (!isOver.IsCancellationRequested)
            {
                Game.Sound.Read(piece);
                loudest = Math.Max(loudest, piece.Max());
            }
        });
        device.Start();
        // A very short, a longer and an empty clip, so that sounds also end by themselves or have
        // nothing to play while the device reads.
        var clips = new[] { Tone(0.01f), Tone(0.5f), new SoundClip("nothing", []) };
        // On a busy computer the device gets its turn late.
        for (var i = 0; i < 1000 || (loudest < 0.1f && i < 1_000_000); i++)
        {
            Source.Loop = i % 5 == 0;
            Play(clips[i % 3]);
            Source.PlayOnce(clips[(i + 1) % 3], 0.2f);
            Source.Seek(i % 7 * 0.1f);
            if (i % 11 == 0)
                Source.Pause();
            Source.Resume();
            if (i % 50 == 0)
                Game.Sound.Stop(clips[1]);
            Game.Step();
        }
        isOver.Cancel();
        // Waiting for the thread to end makes its last value of loudest visible here.
        device.Join();
        Assert.InRange(loudest, 0.1f, 1);
    }

    [Fact]
    public void LoudSoundsTogetherAreRoundedOffNotCut()
    {
        // Tone makes a new clip at each call, so these are not merged as equal sounds. In step
        // they would add up to a peak of 5.
        for (var i = 0; i < 5; i++)
            Source.PlayOnce(Tone(0.1f));
        Assert.InRange(Hear(6).Max(), 0.9f, 1f);
    }

    [Fact]
    public void TheSpectrumShowsTheToneThatPlays()
    {
        var values = new float[64];
        Source.Volume = 0.5f;
        // Ten waves in 128 samples fall exactly into value 10 of 64, which then shows the volume,
        // 0.5, while value 30 stays near zero.
        Play(new SoundClip("tone", [.. Samples(1).Select(static i => MathF.Sin(MathF.Tau * 10 / 128 * i))]));
        Steps(3);
        Source.GetSpectrum(values);
        Assert.Equal(10, Array.IndexOf(values, values.Max()));
        Assert.Equal(0.5f, values[10], 0.01f);
        Assert.Equal(0, values[30], 0.001f);

        Source.Stop();
        Source.GetSpectrum(values);
        Assert.All(values, static value => Assert.Equal(0, value));
    }

    [Fact]
    public void AWavFileKeepsWhatWasWritten()
    {
        var stream = new MemoryStream();
        using (var writer = new WavWriter(stream, 2, 22050))
        {
            writer.Write([0, 0.5f]);
            // Samples beyond the range are limited, so the 2 comes back as 1.
            writer.Write([-1, 2]);
        }
        // The writer must be disposed before the bytes are taken; ToArray works on a closed memory
        // stream too.
        var clip = WavReader.Read("x", stream.ToArray());
        Assert.Equal((2, 22050, 2), (clip.Channels, clip.Rate, clip.Frames));
        Assert.Equal([0, 0.5f, -1, 1], clip.Samples.Select(sample => MathF.Round(sample, 3)));
        Assert.Throws<InvalidDataException>(() => WavReader.Read("x", "not a sound"u8));
    }
}
