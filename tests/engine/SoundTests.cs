namespace Tovana.Engine.Tests;

public sealed class SoundTests : IDisposable
{
    private const float Tick = 1 / 60f;

    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly SoundSource _source;

    public SoundTests()
    {
        _here = _game.Enter();
        _source = new Node("speaker").Add<SoundSource>();
    }

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void ASoundTakesExactlyItsLengthOfGameTimeWhateverTheTimeScale()
    {
        _game.Clock.TimeScale = 0;
        Play(Tone(1));
        Steps(59);
        Assert.True(_source.IsPlaying);
        Assert.Equal(59 * Tick, _source.Time, 0.0001f);
        Steps(1);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void ANewClipIsNotHeardBeforePlayAndResumeWakesOnlyWhatWasPaused()
    {
        Play(Tone(1));
        _source.Clip = Tone(3);
        Steps(30);
        Assert.Equal(0.5f, _source.Time, 0.001f);

        _source.Pause();
        Steps(60);
        Assert.False(_source.IsPlaying);
        Assert.Equal(0.5f, _source.Time, 0.001f);

        _source.Resume();
        Steps(31);
        Assert.False(_source.IsPlaying);

        _source.Resume();
        Steps(1);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void OneShotsOverlapFollowTheSourcesVolumeAndEndWithIt()
    {
        _source.Volume = 0.5f;
        _source.PlayOnce(Level(1, 0.5f));
        _source.PlayOnce(Level(1, 0.5f), 0.5f);
        Assert.Equal(0.375f, Hear(1)[^1], 0.001f);

        _source.Volume = 0.25f;
        Assert.Equal(0.1875f, Hear(5)[^1], 0.001f);

        _source.Stop();
        Assert.False(_source.IsPlaying);
        Assert.Equal(0, Hear(5)[^1]);
    }

    [Fact]
    public void ASoundThatIsStillAwaitedIsHeardWholeAsSoonAsItComes()
    {
        var line = SoundClip.Awaited("line", 1);
        Play(line);
        Assert.Equal(0, Hear(10).Max());
        line.Bring(new SoundClip("", [.. Enumerable.Repeat(0.5f, 3000), .. Enumerable.Repeat(0.25f, 3000)], 1, 24000));
        Assert.Equal(0.25f, line.Length);
        var heard = Hear(20);
        Assert.Equal(0.5f, heard.Max(), 0.03f);
        // Left and right, 60 times a second.
        Assert.Equal(0.25f, heard.Count(static sample => sample > 0.02f) / 2f / SoundClip.StandardRate, 0.02f);
        Assert.False(_source.IsPlaying);
    }

    /// <summary>Somebody may wait for its end.</summary>
    [Fact]
    public void ASoundThatCannotBeMadeIsSilentAndEndsInItsTime()
    {
        var errors = 0;
        _game.Log.Received += line => errors += line.IsFailure ? 1 : 0;
        Play(new SoundClip("damaged", SoundClip.StandardRate / 2, static float[] () => throw new InvalidDataException("damaged")).PrepareMeanwhile(_game.Work));
        Assert.Equal(0, Hear(29).Max());
        Assert.True(_source.IsPlaying);
        Hear(2);
        Assert.Equal((false, 1), (_source.IsPlaying, errors));
    }

    /// <summary>Four things that pop at once are no bang.</summary>
    [Theory]
    [InlineData(0, 0.2f)]
    [InlineData(1, 0.2f)]
    [InlineData(3, 0.3f)]
    public void EqualSoundsThatBeginTogetherAreAsLoudAsTheLoudest(int stepsApart, float expected)
    {
        var pop = Level(1, 0.2f);
        _source.PlayOnce(pop, 0.5f);
        Steps(stepsApart);
        _source.PlayOnce(pop);
        Assert.Equal(expected, Hear(20)[^1], 0.001f);
    }

    [Theory]
    [InlineData(SoundRole.Music, 0.25f)]
    [InlineData(SoundRole.Effect, 0.15f)]
    public void EverythingElseGivesWayToAVoice(SoundRole role, float left)
    {
        (_source.Role, _source.Loop) = (role, true);
        Play(Level(1, 0.5f));
        var voice = new Node("voice").Add<SoundSource>(voice => voice.Role = SoundRole.Voice);
        voice.PlayOnce(Level(1, 0.1f));
        var besides = 0f;
        _game.Sound.HeardBesidesVoices += rest => besides = rest[^1];
        Assert.Equal(left + 0.1f, Hear(40)[^1], 0.01f);
        Assert.Equal(left, besides, 0.01f);
        Assert.Equal(0.5f, Hear(50)[^1], 0.01f);
    }

    [Fact]
    public void DeactivatingEndsTheSoundAndActivatingStartsAMarkedOneAnew()
    {
        _source.PlaysOnEnable = true;
        Play(Tone(2));
        Steps(30);
        _source.Node.IsSwitchedOn = false;
        Assert.False(_source.IsPlaying);
        _source.Play();
        Assert.False(_source.IsPlaying);

        _source.Node.IsSwitchedOn = true;
        Assert.True(_source.IsPlaying);
        Assert.Equal(0, _source.Time);

        _source.Node.Destroy();
        Steps(1);
        Assert.False(_source.IsPlaying);
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("pause and resume")]
    [InlineData("seek")]
    [InlineData("volume")]
    [InlineData("release")]
    public void NothingClicks(string action)
    {
        _source.Loop = true;
        Play(Level(1, 0.5f));
        var heard = new List<float>();
        _game.Sound.Heard += piece => heard.AddRange(piece);
        Steps(2);
        switch (action)
        {
            case "stop": _source.Stop(); break;
            case "pause and resume": _source.Pause(); Steps(6); _source.Resume(); break;
            case "seek": _source.Seek(0.7f); break;
            case "volume": _source.Volume = 0.1f; break;
            case "release": _game.Sound.Stop(_source.Clip!); break;
        }
        Steps(6);
        Assert.All(heard.Skip(2).Zip(heard), pair => Assert.True(Math.Abs(pair.First - pair.Second) < 0.01f));
    }

    [Fact]
    public void ASoundStoppedJustBeforeItsEndLeavesNothingBehind()
    {
        _game.Sound.Heard += static _ => { };
        Play(Level(0.1f, 0.5f));
        Steps(5);
        Assert.Equal(1, _game.Sound.Count);
        _source.Stop();
        Steps(5);
        Assert.Equal(0, _game.Sound.Count);
    }

    [Fact]
    public void ClipsOfAnyRateAndPitchKeepTheirTuneAndLoopWithoutASeam()
    {
        // A whole number of waves, so that the end joins the start.
        _source.Clip = new SoundClip("low", [.. Enumerable.Range(0, 16000).Select(i => 0.5f * MathF.Sin(MathF.Tau * 100 * i / 16000))], 1, 16000);
        _source.Loop = true;
        _source.Pitch = 2;
        _source.Play();
        var heard = Hear(120);
        for (var i = 0; i < heard.Length / 2; i++)
            Assert.Equal(0.5f * MathF.Sin(MathF.Tau * 200 * i / SoundClip.StandardRate), heard[i * 2], 0.002f);
    }

    [Fact]
    public void RecordingARunDoesNotChangeIt()
    {
        var times = new[] { false, true }.Select(isHeard =>
        {
            if (isHeard)
                _game.Sound.Heard += _ => { };
            Play(Tone(1));
            Steps(10);
            _source.Pause();
            Steps(3);
            _source.Resume();
            Steps(10);
            return _source.Time;
        }).ToArray();
        Assert.Equal(times[0], times[1]);
    }

    [Fact]
    public void ADeviceSetsThePaceUntilItIsGone()
    {
        var quarter = new float[SoundClip.StandardRate / 2];
        Play(Tone(2));
        _game.Sound.Read(quarter);
        _game.Step(0.5f);
        Assert.Equal(0.25f, _source.Time, 0.001f);

        Steps(60);
        Assert.Equal(1.25f, _source.Time, 0.001f);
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
                _game.Sound.Read(piece);
                loudest = Math.Max(loudest, piece.Max());
            }
        });
        device.Start();
        var clips = new[] { Tone(0.01f), Tone(0.5f), new SoundClip("nothing", []) };
        // On a busy computer the device gets its turn late.
        for (var i = 0; i < 1000 || (loudest < 0.1f && i < 1_000_000); i++)
        {
            _source.Loop = i % 5 == 0;
            Play(clips[i % 3]);
            _source.PlayOnce(clips[(i + 1) % 3], 0.2f);
            _source.Seek(i % 7 * 0.1f);
            if (i % 11 == 0)
                _source.Pause();
            _source.Resume();
            if (i % 50 == 0)
                _game.Sound.Stop(clips[1]);
            _game.Step();
        }
        isOver.Cancel();
        device.Join();
        Assert.InRange(loudest, 0.1f, 1);
    }

    [Fact]
    public void LoudSoundsTogetherAreRoundedOffNotCut()
    {
        for (var i = 0; i < 5; i++)
            _source.PlayOnce(Tone(0.1f));
        Assert.InRange(Hear(6).Max(), 0.9f, 1f);
    }

    [Fact]
    public void TheSpectrumShowsTheToneThatPlays()
    {
        var values = new float[64];
        _source.Volume = 0.5f;
        Play(new SoundClip("tone", [.. Samples(1).Select(static i => MathF.Sin(MathF.Tau * 10 / 128 * i))]));
        Steps(3);
        _source.GetSpectrum(values);
        Assert.Equal(10, Array.IndexOf(values, values.Max()));
        Assert.Equal(0.5f, values[10], 0.01f);
        Assert.Equal(0, values[30], 0.001f);

        _source.Stop();
        _source.GetSpectrum(values);
        Assert.All(values, static value => Assert.Equal(0, value));
    }

    [Fact]
    public void AWavFileKeepsWhatWasWritten()
    {
        var stream = new MemoryStream();
        using (var writer = new WavWriter(stream, 2, 22050))
        {
            writer.Write([0, 0.5f]);
            writer.Write([-1, 2]);
        }
        var clip = WavReader.Read("x", stream.ToArray());
        Assert.Equal((2, 22050, 2), (clip.Channels, clip.Rate, clip.Frames));
        Assert.Equal([0, 0.5f, -1, 1], clip.Samples.Select(sample => MathF.Round(sample, 3)));
        Assert.Throws<InvalidDataException>(() => WavReader.Read("x", "not a sound"u8));
    }

    private static SoundClip Tone(float seconds) => new("tone", [.. Samples(seconds).Select(i => MathF.Sin(i * 0.05f))]);

    private static SoundClip Level(float seconds, float level) => new("level", [.. Samples(seconds).Select(_ => level)]);

    private static IEnumerable<int> Samples(float seconds) => Enumerable.Range(0, (int)(seconds * SoundClip.StandardRate));

    private void Play(SoundClip clip)
    {
        _source.Clip = clip;
        _source.Play();
    }

    private void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            _game.Step();
    }

    private float[] Hear(int steps)
    {
        var heard = new List<float>();
        void Listen(ReadOnlySpan<float> piece) => heard.AddRange(piece);
        _game.Sound.Heard += Listen;
        Steps(steps);
        _game.Sound.Heard -= Listen;
        return [.. heard];
    }
}
