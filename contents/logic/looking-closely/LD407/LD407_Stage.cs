namespace Tovana.Contents.Logic.LD407;

/// <summary>A door slides open on a robot with a hole in its belly. With the right part in it, it dances below fireworks.</summary>
public sealed class LD407_Stage : PartStage
{
    private const float Rocket = 0.7f, FadeSeconds = 0.4f, CalmSeconds = 2, HushSeconds = 1, LastSteps = 0.5f, HangsHeadAt = 0.8f, ChangeSeconds = 2;

    private static readonly Vector2[] s_sky = [new(-560, 330), new(120, 370), new(560, 300)];

    public SlidingDoor door = null!;

    private ParticleSystem _firework = null!;

    public LD407_Stage() => isOnlyCarried = false;

    protected override float SecondsAfterMistake => 1.2f;

    protected override PartSounds Sounds { get; } =
        new(LD407_SoundKey.answerbuttonclick, LD407_SoundKey.fail, LD407_SoundKey.answermovecomplete, LD407_SoundKey.dancesuccess);

    protected override string Taken => LD407_SoundKey.dragtouch;

    protected override float ShineSeconds => 1;

    protected override float FlightSeconds => 0.7f;

    protected override float SparksAfter => 0.2f;

    protected override float AheadSeconds => 0.2f;

    protected override string Story => hi;

    protected override float JoyAfter => 0.9f;

    protected override void OnCreate()
    {
        base.OnCreate();
        OnlyShown.Add(places[0].Node, LD407_SoundKey.hole);
        _firework = Node.Effect(Particles.Firework, order: 5);
    }

    protected override Task Come()
    {
        HangHead(hero.State.Set(0, "sad"));
        SoundLoader.PlaySfxFromKey(LD407_SoundKey.slidedoor);
        return door.Open();
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD407_SoundKey.failRobot);
        return base.Wrong(choice);
    }

    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(LD407_SoundKey.failRobot);
        base.OnBeside();
    }

    /// <summary>Without its part it soon hangs its head again.</summary>
    protected override void Act(string animation)
    {
        hero.State.Set(0, animation);
        HangHead(hero.State.Add(0, "sad", delay: HangsHeadAt));
    }

    /// <summary>All is quiet for the robot's own music.</summary>
    protected override Task Complete(PartPlace place)
    {
        SoundLoader.StopBGM(HushSeconds);
        return Task.CompletedTask;
    }

    /// <summary>The robot dances to music of its own.</summary>
    protected override async Task Enjoy()
    {
        SoundLoader.PlayBgm(LD407_SoundKey.dance, FadeSeconds);
        await Task.WhenAll(base.Enjoy(), Celebrate());
        await Pause(LastSteps);
    }

    protected override async Task Leave()
    {
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(LD407_SoundKey.slidedoor);
            door.Close().Forget();
        }
        SoundLoader.StopBGM(ChangeSeconds);
        await Pause(ChangeSeconds);
        if (!IsLastStage)
            SoundLoader.PlayBgm(LD407_SoundKey.softly, CalmSeconds);
    }

    private static void HangHead(TrackEntry pose) => (pose.TrackTime, pose.TimeScale) = (HangsHeadAt, 0);

    /// <summary>The rockets rise in another order for each robot.</summary>
    private async Task Celebrate()
    {
        for (var i = 0; i < s_sky.Length; i++)
        {
            SoundLoader.PlaySfxFromKey(LD407_SoundKey.firework);
            _firework.PlayOnce(new(s_sky[(Index + i) % s_sky.Length], 0));
            await Pause(Rocket);
        }
    }
}
