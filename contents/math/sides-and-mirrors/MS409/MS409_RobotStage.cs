namespace Tovana.Contents.Math.MS409;

/// <summary>The child completes a robot made of shapes, and it comes to life.</summary>
public sealed class MS409_RobotStage : ShapesStage
{
    public ShapeRobot robot = null!;
    public SkeletonRenderer friend = null!;

    protected override float TapFlightSeconds => 0.35f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var choice in choices)
        {
            // All lies there from the beginning.
            choice.IsSwitchedOn = true;
            choice.Get<LoosePiece>()!.Tapped += static _ => SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mn417_touchon_3);
        }
    }

    protected override Task Appear()
    {
        friend.State.PlayOnce("greeting");
        TellAndAsk(MS409_SoundKey.Workshop, MS409_SoundKey.kr_ms409_na4_17);
        return Task.CompletedTask;
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.c0263_11_blockfail);
        friend.State.PlayOnce("wrong");
        var sides = choice.Get<PolygonPiece>()!.shape.Sides;
        // What he needs was only let go beside him.
        if (sides > 0)
            return;
        await Say(Polygons_SoundKey.Has.Of(sides));
        await Say(MS409_SoundKey.NothingRound);
    }

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.d0262_04_smalldown);
        Burst(choice);
        friend.State.PlayOnce("correct");
        await Say(Polygons_SoundKey.Name(choice.Get<PolygonPiece>()!.shape.Sides));
    }

    protected override async Task StageClear(Node choice)
    {
        HideOthers(choice);
        await Correct(choice);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mm412_03_complete_02);
        robot.WakeUp();
        friend.State.Set(0, "clear", loop: true);
        await Say(MS409_SoundKey.kr_ms409_na4_18);
        Node.Effect(Particles.Firework, order: 60).PlayOnce();
        await Pause(2);
    }
}
