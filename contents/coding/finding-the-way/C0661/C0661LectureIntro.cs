namespace Tovana.Contents.Coding.C0661;

/// <summary>How a road is made: one machine makes the ground flat, the next one paves it.</summary>
public sealed class C0661LectureIntro : StageBase
{
    private const float LookSeconds = 1.5f, MoveSeconds = 2.8f, BladeAhead = 50, BoxAhead = 140;

    public SkeletonRenderer guide = null!;
    public Node grader = null!, asphaltFinisher = null!;

    /// <summary>What each of them leaves behind.</summary>
    public SideFill flatGround = null!, road = null!;

    private Noise _noise = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _noise = Node.Add<Noise>();
        grader.IsSwitchedOn = asphaltFinisher.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        _noise.Begin(C0661_SoundKey.C0661LectureIntroNoise);
        await Pause(LookSeconds);
        await Talk(C0661_SoundKey.C0661LectureIntroGuide1St);
        await Drive(grader, flatGround, C0661_SoundKey.C0661LectureIntroGraderMoving, BladeAhead);
        await Talk(C0661_SoundKey.C0661LectureIntroGuide2Nd);
        await Drive(asphaltFinisher, road, C0661_SoundKey.C0661LectureIntroAsphaltFinisherMoving, BoxAhead);
        await Talk(C0661_SoundKey.C0661LectureIntroGuide3Rd);
        CompleteStage();
    }

    private async Task Talk(string line)
    {
        guide.State.Set(0, "talk", loop: true);
        await Say(line);
        guide.State.Set(0, "idle", loop: true);
    }

    /// <summary>From one edge to the other. The ground changes below its tool, so far ahead of its middle.</summary>
    private async Task Drive(Node machine, SideFill ground, string sound, float ahead)
    {
        var engine = Node.Add<Noise>();
        engine.Begin(sound);
        machine.IsSwitchedOn = true;
        var (area, y) = (ground.Bounds, machine.LocalPosition.Y);
        await Tween.Between(area.Left, area.Right, MoveSeconds, x =>
        {
            machine.LocalPosition = new(x, y, 0);
            ground.Share = MathF.Min(1, (x + ahead - area.Left) / area.Width);
        }).On(machine).Ease(Ease.Linear).Finished(Visit);
        machine.IsSwitchedOn = false;
        engine.Fade(Visit).Forget();
    }
}
