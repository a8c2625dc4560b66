/*
 * Drives the shared SoundManager through music and narration and checks what its two sources do
 * while a fade or a change is under way. Each test starts sounds, lets game time pass with Step,
 * acts again in the middle, and then compares clip, volume, playing state and callback counts. The
 * lengths of the two clips, four and two seconds, decide which steps end a sound, so changing them
 * shifts the times in the tests.
 */
namespace Tovana.App.Tests.Core;

/// <summary>Sounds that come and go slowly, and what else is wanted meanwhile.</summary>
public sealed class SoundFadeTests : RunningApp
{
    private readonly SoundClip _first = Clip("first", 4), _second = Clip("second", 2);

    private static SoundManager Sound => SoundManager.Instance;

    private SoundSource Music => Source(SoundRole.Music);

    private SoundSource Voice => Source(SoundRole.Voice);

    /// <summary>
    /// The narration without a fade at 0.5 s breaks into a fade of 1 s. The replaced request still
    /// gets its callback, once and at once. The volume is read again a second later because a fade
    /// left running would have lowered the new line by then.
    /// </summary>
    [Fact]
    public void ALineBegunWhileTheOldOneFadesIsHeard()
    {
        var ended = 0;
        Sound.PlayNar(_first);
        Sound.PlayNar(_second, callback: () => ended++, fadeDuration: 1);
        Step(0.5f);
        Sound.PlayNar(_second);
        Assert.Equal((1, 1f), (ended, Voice.Volume));
        Step(1);
        Assert.Equal((1f, true), (Voice.Volume, Sound.IsPlayingNar));
        Step(3);
        Assert.False(Sound.IsPlayingNar);
    }

    /// <summary>
    /// At the pause 3 s of the first clip are left. The 5 s of pause don't count, so 3.2 s after
    /// going on the second clip has played for about 0.2 s at full volume, and 2 s more take it
    /// past its end and to its callback.
    /// </summary>
    [Fact]
    public void ALineWaitsForTheFadedOneAlsoWhileItIsHeld()
    {
        var ended = false;
        Sound.PlayNar(_first);
        Sound.PlayNar(_second, callback: () => ended = true, fadeDuration: 0.5f);
        Step(1);
        Sound.PauseNar();
        Step(5);
        Assert.Equal((_first, false), (Voice.Clip, Sound.IsPlayingNar));
        Sound.UnPauseNar();
        Step(3.2f);
        Assert.Equal((_second, 1f, false), (Voice.Clip, Voice.Volume, ended));
        Step(2);
        Assert.True(ended);
    }

    /// <summary>
    /// The stop comes at 0.3 s of a 1 s fade. The waiting line is dropped, but its callback still
    /// runs once, so whoever waits for it isn't left hanging.
    /// </summary>
    [Fact]
    public void AfterAStopNoLineFollows()
    {
        var ended = 0;
        Sound.PlayNar(_first);
        Sound.PlayNar(_second, callback: () => ended++, fadeDuration: 1);
        Step(0.3f);
        Sound.StopNar();
        Step(1);
        Assert.Equal((1, _first, false), (ended, Voice.Clip, Sound.IsPlayingNar));
    }

    /// <summary>
    /// A pause of 0.4 s starts the new music inside the 1 s fade-out, one of 2 s after it. The last
    /// step of 1.2 s outlasts the longer fade-in, so the volume must have arrived at 0.4.
    /// </summary>
    [Theory]
    [InlineData(0.4f, 0), InlineData(0.4f, 1), InlineData(2, 0), InlineData(2, 1)]
    public void MusicIsHeardAfterTheOldOneWasSentAway(float pause, float fade)
    {
        var stopped = 0;
        Sound.PlayBGM(_first);
        Sound.StopBGM(1, () => stopped++);
        Step(pause);
        Sound.PlayBGM(_second, fade, 0.4f);
        Step(1.2f);
        Assert.Equal((1, _second, 0.4f, true), (stopped, Music.Clip, Music.Volume, Sound.IsPlayingBGM));
    }

    /// <summary>
    /// The stop comes 0.5 s into a change of 2 s. The change is given up: its end is reported, its
    /// change isn't, and the old clip stays. Without a fade the source stops; with one it plays on
    /// at volume 0.
    /// </summary>
    [Theory]
    [InlineData(0, false), InlineData(0.5f, true)]
    public void MusicStoppedDuringAChangeStaysAway(float fade, bool goesOnUnheard)
    {
        var (changed, ended) = (0, 0);
        Sound.PlayBGM(_first);
        Sound.PlayBGM(_second, 2, cbOnEnd: () => ended++, cbOnChanged: () => changed++);
        Step(0.5f);
        Sound.StopBGM(fade);
        Step(3);
        Assert.Equal((0, 1, _first, goesOnUnheard), (changed, ended, Music.Clip, Sound.IsPlayingBGM));
        Assert.True(!goesOnUnheard || Music.Volume == 0);
    }

    [Fact]
    public void OfTwoChangesTheLastOneCounts()
    {
        var ended = new List<string>();
        Sound.PlayBGM(_first);
        Sound.PlayBGM(_second, 2, cbOnEnd: () => ended.Add("second"));
        Step(0.5f);
        Sound.PlayBGM(_first, 2, 0.3f, cbOnEnd: () => ended.Add("first"));
        Step(2.2f);
        Assert.Equal(["second", "first"], ended);
        Assert.Equal((_first, 0.3f), (Music.Clip, Music.Volume));
    }

    /// <summary>
    /// Each action disturbs the fade after 0.3 s. The task must end all the same, and the music
    /// must be off even if another clip was begun meanwhile.
    /// </summary>
    [Fact]
    public void TheWayHomeNeverWaitsForMusicThatSomebodyElseChanged()
    {
        foreach (var meanwhile in new Action[] { Sound.UseAudioClipRemove, () => Sound.PlayBGM(_second), () => Sound.StopBGM(), () => Sound.SetLocalVolumeBGM(1), Sound.PauseBGM })
        {
            Sound.PlayBGM(_first);
            var gone = Sound.SceneTransitionBgSoundOn();
            Step(0.3f);
            meanwhile();
            End(gone);
            Assert.False(Sound.IsPlayingBGM);
        }
    }

    [Fact]
    public void AfterAMuteEverythingIsAsLoudAsBefore()
    {
        Sound.PlayBGM(_first, 1, 0.2f);
        Sound.PlayNar(_first, 0.6f);
        Step(1.1f);
        Sound.Mute();
        Assert.Equal((0f, 0f), (Music.Volume, Voice.Volume));
        Sound.Unmute();
        Assert.Equal((0.2f, 0.6f), (Music.Volume, Voice.Volume));
        // Music that was faded out has volume 0 as its own, so unmuting mustn't bring back the
        // earlier 0.2.
        Sound.StopBGM(0.5f);
        Step(0.6f);
        Sound.Mute();
        Sound.Unmute();
        Assert.Equal(0, Music.Volume);
    }

    [Fact]
    public void ASongThatComesAgainBeginsWithItsNextVerse()
    {
        var song = new SoundClip("song", new float[SoundClip.StandardRate * 12]) { Verses = 3 };
        // Twelve seconds in three verses make 4 s each, so beginnings lie at 0, 4 and 8. The first
        // play takes the last verse, and the next ones go round from the start.
        Assert.Equal([8, 0, 4, 8], new[] { song, song, song, song }.Select(Beginning));
        Assert.Equal([0, 0], new[] { _first, _first }.Select(Beginning));

        float Beginning(SoundClip music)
        {
            Sound.PlayBGM(music);
            return Music.Time;
        }
    }

    private static SoundClip Clip(string name, int seconds) => new(name, new float[SoundClip.StandardRate * seconds]);

    private static SoundSource Source(SoundRole role) => Sound.Node.FindAll<SoundSource>().First(source => source.Role == role);
}
