using static Tovana.Contents.Exp.E1963.RoverCommand;

namespace Tovana.Contents.Exp.E1963;

/// <summary>The child leads a rover over the moon, and lets it dig wherever dust glitters.</summary>
public sealed class E1963Game2 : TileWorkStage
{
    private const float DriveSeconds = 2, DigSeconds = 3.3f, ReachSeconds = 0.7f, FadeSeconds = 2, JoySeconds = 2.5f, PraiseSeconds = 0.8f;

    /// <summary>How many commands the rover has carried out in this run.</summary>
    private int _played;

    /// <summary>Heaps of dust by the number of their tile, and the holes that are left.</summary>
    public IReadOnlyDictionary<int, (Node Dust, Node Hole)> dust = new Dictionary<int, (Node, Node)>();

    /// <summary>The key of the music that begins here, if any, and of what is said at the end.</summary>
    public string music = "", clear = "";

    public ParticleSystem digEffect = null!;

    public E1963Game2() => (moving, stumble) = (E1963_SoundKey.Elecar, E1963_SoundKey.Fail);

    protected override bool KeepsMistakes => false;

    protected override float StepSeconds => DriveSeconds;

    protected override bool AsksEachTime => true;

    /// <summary>
    /// Whoever lets the rover dig before it drives hears which comes first. Whoever counts the place where it stands as a step digs one tile behind the dust.
    /// Whoever does without frames comes to the end of the boxes, and not of the way.
    /// </summary>
    protected override string WhyNot => base.WhyNot switch
    {
        Coding_SoundKey.NothingToDo when Commands.First().Command is Dig => E1963_SoundKey.DriveFirst,
        Coding_SoundKey.SpotForgotten when Commands.ElementAtOrDefault(_played)?.Command is Dig => E1963_SoundKey.OneStepTooMany,
        Coding_SoundKey.OneStepMissing or Coding_SoundKey.StepsMissing or Coding_SoundKey.SpotForgotten when codingController.HasNoFrame() => E1963_SoundKey.NoFrame,
        var reason => reason,
    };

    protected override Task Run()
    {
        if (music.Length > 0)
            SoundLoader.PlayBgm(music);
        return base.Run();
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        _played = 0;
        foreach (var (heap, hole) in dust.Values)
            (heap.IsSwitchedOn, hole.IsSwitchedOn) = (true, false);
    }

    protected override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        _played++;
        return base.PlayCommand(block, isLast, run);
    }

    protected override async Task Work(PlavoCommandBlock block, int tile, bool isNeeded, CancellationToken run)
    {
        pawn.Node.PunchScale(0.12f, ReachSeconds);
        if (isNeeded)
        {
            SoundLoader.PlaySfxFromKey(E1963_SoundKey.Soil);
            digEffect.PlayOnce(pawn.Node.Position);
        }
        var digging = EnterCommandBlock(block, DigSeconds, run);
        if (isNeeded)
        {
            await Wait.Seconds(ReachSeconds, run);
            TakeDust(tile);
        }
        await digging;
    }

    private void TakeDust(int tile)
    {
        SoundLoader.PlaySfxFromKey(E1963_SoundKey.GameTouch);
        var (heap, hole) = dust[tile];
        hole.IsSwitchedOn = true;
        heap.ExFadeActive(false, FadeSeconds);
        Burst(hole);
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(E1963_SoundKey.GameClear);
        goal.Get<SkeletonRenderer>()!.State.Set(0, "clear", loop: true);
        Node.Effect(Particles.Clear).PlayOnce(pawn.Node.Position);
        await Pause(JoySeconds);
        await Say(clear);
        await Pause(PraiseSeconds);
    }
}
