/*
 * Checks when a source sounds, how loud it is and where its sound stops. The tests set up the
 * source they inherit, move on by steps of 1/60 second and look at its time and state or at the
 * mixed samples that Hear returns. Most sounds have a constant level, so the expected loudness can
 * be worked out by hand and a jump stands out.
 */
namespace Tovana.Engine.Tests;

/// <summary>What of a sound is heard, and when.</summary>
public sealed class SoundTests : SpeakerTests
{
    private const float Tick = 1 / 60f;

    [Fact]
    public void ASoundTakesExactlyItsLengthOfGameTimeWhateverTheTimeScale()
    {
        // The game's clock stands still, yet the sound goes on: it still plays after 59 steps and
        // ends with the 60th.
        Game.Clock.TimeScale = 0;
        Play(Tone(1));
        Steps(59);
        Assert.True(Source.IsPlaying);
        Assert.Equal(59 * Tick, Source.Time, 0.0001f);
        Steps(1);
        Assert.False(Source.IsPlaying);
    }

    [Fact]
    public void ANewClipIsNotHeardBeforePlayAndResumeWakesOnlyWhatWasPaused()
    {
        Play(Tone(1));
        // The one-second clip goes on although the source now names a longer one. That shows after
        // the pause: 0.5 seconds and 31 steps are enough to end it, which they would not be for
        // three seconds.
        Source.Clip = Tone(3);
        Steps(30);
        Assert.Equal(0.5f, Source.Time, 0.001f);

        Source.Pause();
        Steps(60);
        Assert.False(Source.IsPlaying);
        Assert.Equal(0.5f, Source.Time, 0.001f);

        Source.Resume();
        Steps(31);
        Assert.False(Source.IsPlaying);

        // The sound has ended and is not paused, so Resume must not start it or the new clip.
        Source.Resume();
        Steps(1);
        Assert.False(Source.IsPlaying);
    }

    [Fact]
    public void OneShotsOverlapFollowTheSourcesVolumeAndEndWithIt()
    {
        Source.Volume = 0.5f;
        Source.PlayOnce(Level(1, 0.5f));
        Source.PlayOnce(Level(1, 0.5f), 0.5f);
        // Both shots pass through the source's volume: 0.5 * (0.5 + 0.5 * 0.5) = 0.375. Level
        // makes a new clip each time, so the two add up.
        Assert.Equal(0.375f, Hear(1)[^1], 0.001f);

        Source.Volume = 0.25f;
        // A new volume also reaches shots that already play: 0.25 * 0.75 = 0.1875. The last of
        // five steps is compared because the change is gradual.
        Assert.Equal(0.1875f, Hear(5)[^1], 0.001f);

        Source.Stop();
        Assert.False(Source.IsPlaying);
        Assert.Equal(0, Hear(5)[^1]);
    }

    [Fact]
    public void ASoundThatIsStillAwaitedIsHeardWholeAsSoonAsItComes()
    {
        var line = SoundClip.Awaited("line", 1);
        Play(line);
        Assert.Equal(0, Hear(10).Max());
        // 6000 samples at 24000 a second last 0.25 seconds, which replaces the announced length of
        // 1. The ten silent steps must not be taken off its beginning.
        line.Bring(new SoundClip("", [.. Enumerable.Repeat(0.5f, 3000), .. Enumerable.Repeat(0.25f, 3000)], 1, 24000));
        Assert.Equal(0.25f, line.Length);
        var heard = Hear(20);
        Assert.Equal(0.5f, heard.Max(), 0.03f);
        // Left and right, 60 times a second.
        Assert.Equal(0.25f, heard.Count(static sample => sample > 0.02f) / 2f / SoundClip.StandardRate, 0.02f);
        Assert.False(Source.IsPlaying);
    }

    /// <summary>Somebody may wait for its end.</summary>
    [Fact]
    public void ASoundThatCannotBeMadeIsSilentAndEndsInItsTime()
    {
        var errors = 0;
        Game.Log.Received += line => errors += line.IsFailure ? 1 : 0;
        // Making the samples throws, but the stated length still counts: half a second is 30
        // steps, so it plays after 29 and is over after 31, with one failure in the log.
        Play(new SoundClip("damaged", SoundClip.StandardRate / 2, static float[] () => throw new InvalidDataException("damaged")).PrepareMeanwhile(Game.Work));
        Assert.Equal(0, Hear(29).Max());
        Assert.True(Source.IsPlaying);
        Hear(2);
        Assert.Equal((false, 1), (Source.IsPlaying, errors));
    }

    /// <summary>Four things that pop at once are no bang.</summary>
    [Theory]
    [InlineData(0, 0.2f)]
    [InlineData(1, 0.2f)]
    [InlineData(3, 0.3f)]
    public void EqualSoundsThatBeginTogetherAreAsLoudAsTheLoudest(int stepsApart, float expected)
    {
        // The same clip is played at 0.1 and at 0.2. Up to one step apart only the louder counts,
        // 0.2; three steps apart they add up to 0.3.
        var pop = Level(1, 0.2f);
        Source.PlayOnce(pop, 0.5f);
        Steps(stepsApart);
        Source.PlayOnce(pop);
        Assert.Equal(expected, Hear(20)[^1], 0.001f);
    }

    [Theory]
    [InlineData(SoundRole.Music, 0.25f)]
    [InlineData(SoundRole.Effect, 0.15f)]
    public void EverythingElseGivesWayToAVoice(SoundRole role, float left)
    {
        (Source.Role, Source.Loop) = (role, true);
        Play(Level(1, 0.5f));
        var voice = new Node("voice").Add<SoundSource>(voice => voice.Role = SoundRole.Voice);
        voice.PlayOnce(Level(1, 0.1f));
        var besides = 0f;
        // Filled while Hear runs its steps, so it holds the last sample of the mix without the
        // voice.
        Game.Sound.HeardBesidesVoices += rest => besides = rest[^1];
        // The voice lasts 60 steps. After 40, music is down from 0.5 to 0.25 and an effect to
        // 0.15, plus 0.1 of the voice; after 90, the level must be back.
        Assert.Equal(left + 0.1f, Hear(40)[^1], 0.01f);
        Assert.Equal(left, besides, 0.01f);
        Assert.Equal(0.5f, Hear(50)[^1], 0.01f);
    }

    [Fact]
    public void DeactivatingEndsTheSoundAndActivatingStartsAMarkedOneAnew()
    {
        Source.PlaysOnEnable = true;
        Play(Tone(2));
        Steps(30);
        Source.Node.IsSwitchedOn = false;
        Assert.False(Source.IsPlaying);
        // A source whose node is switched off ignores Play.
        Source.Play();
        Assert.False(Source.IsPlaying);

        Source.Node.IsSwitchedOn = true;
        Assert.True(Source.IsPlaying);
        // It begins again at 0 and does not go on from the half second reached before.
        Assert.Equal(0, Source.Time);

        Source.Node.Destroy();
        Steps(1);
        Assert.False(Source.IsPlaying);
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("pause and resume")]
    [InlineData("seek")]
    [InlineData("volume")]
    [InlineData("release")]
    public void NothingClicks(string action)
    {
        Source.Loop = true;
        Play(Level(1, 0.5f));
        var heard = new List<float>();
        Game.Sound.Heard += piece => heard.AddRange(piece);
        Steps(2);
        switch (action)
        {
            case "stop": Source.Stop(); break;
            case "pause and resume": Source.Pause(); Steps(6); Source.Resume(); break;
            case "seek": Source.Seek(0.7f); break;
            case "volume": Source.Volume = 0.1f; break;
            case "release": Game.Sound.Stop(Source.Clip!); break;
        }
        Steps(6);
        // Pairs each sample with the one two places earlier, which is the same channel. The clip
        // is level, so a larger difference can only come from the action; a fall from 0.5 to 0 has
        // to spread over more than 50 frames.
        Assert.All(heard.Skip(2).Zip(heard), pair => Assert.True(Math.Abs(pair.First - pair.Second) < 0.01f));
    }

    [Fact]
    public void ASoundStoppedJustBeforeItsEndLeavesNothingBehind()
    {
        Game.Sound.Heard += static _ => { };
        Play(Level(0.1f, 0.5f));
        // Five steps are 0.083 of 0.1 seconds, so less of the clip is left than a long fade would
        // need.
        Steps(5);
        Assert.Equal(1, Game.Sound.Count);
        Source.Stop();
        Steps(5);
        Assert.Equal(0, Game.Sound.Count);
    }

    [Fact]
    public void ClipsOfAnyRateAndPitchKeepTheirTuneAndLoopWithoutASeam()
    {
        // A whole number of waves, so that the end joins the start.
        Source.Clip = new SoundClip("low", [.. Enumerable.Range(0, 16000).Select(i => 0.5f * MathF.Sin(MathF.Tau * 100 * i / 16000))], 1, 16000);
        Source.Loop = true;
        Source.Pitch = 2;
        Source.Play();
        // Two seconds at double pitch run through the one-second clip four times, so the
        // comparison also covers the places where its end meets its start.
        var heard = Hear(120);
        for (var i = 0; i < heard.Length / 2; i++)
            Assert.Equal(0.5f * MathF.Sin(MathF.Tau * 200 * i / SoundClip.StandardRate), heard[i * 2], 0.002f);
    }

    private static SoundClip Level(float seconds, float level) => new("level", [.. Samples(seconds).Select(_ => level)]);
}
