namespace Tovana.Contents.Coding.C1261;

/// <summary>The robot has seen one photo, and doesn't know the dog in the park. Vezez tells why.</summary>
public sealed class C1261_Stage2 : StageBase
{
    private const float FadeSeconds = 2, PhotoSeconds = 1, EnterSeconds = 0.5f, ComeSeconds = 1.5f, BeginSeconds = 1, EndSeconds = 1.5f, LookSeconds = 0.5f, LearnedSeconds = 2, BetweenFailures = 1, AfterFailures = 2.667f, OutOfSight = 1300;

    /// <summary>The two places of the story.</summary>
    public Node lab = null!, park = null!;
    public SkeletonRenderer vezez = null!;
    public LearningRobot robot = null!;

    /// <summary>Where the robot stands in the park, nearer than before.</summary>
    public Vector2 center;

    /// <summary>The photo that the robot is shown, and the dog that it meets.</summary>
    public LessonCard photo = null!, stranger = null!;

    private Vector3 _place, _vezezPlace;

    protected override void OnCreate()
    {
        park.IsSwitchedOn = photo.Node.IsSwitchedOn = false;
        _place = robot.Node.Position;
        robot.Node.Position = _place with { X = -OutOfSight };
        _vezezPlace = vezez.Node.Position;
        vezez.Node.Position = _vezezPlace with { X = -OutOfSight };
    }

    protected override async Task Run()
    {
        await Pause(BeginSeconds);
        await robot.figure.Go(_place, Gait.Walk, Visit, EnterSeconds, isHeard: false);
        robot.figure.State.PlayOnce("greeting");
        await Say(C1261_SoundKey.kr_c1261_pc_05);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c0562_go_2);
        photo.Node.IsSwitchedOn = true;
        photo.Node.PopUp(PhotoSeconds);
        await Pause(PhotoSeconds);
        await Say(C1261_SoundKey.kr_c1261_pc_06);
        await Pause(LookSeconds);
        await robot.Scan(photo, Visit);
        await Pause(LearnedSeconds);
        VaskScreenshotFadeout.From(Node).StartFade(() => (lab.IsSwitchedOn, park.IsSwitchedOn) = (false, true), fadeDuration: FadeSeconds);
        await Pause(FadeSeconds);
        await Say(C1261_SoundKey.kr_c1261_pc_07);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c1063_machine);
        robot.Node.ScaleTo(1, ComeSeconds);
        await robot.figure.Go(new(center, 0), Gait.Walk, Visit, ComeSeconds, isHeard: false);
        await Pause(LookSeconds);
        await robot.Scan(stranger, Visit);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c1261_oing);
        robot.figure.State.Set(0, "wrong", loop: true);
        await Pause(BetweenFailures);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c1261_oing);
        await Pause(AfterFailures);
        await vezez.Go(_vezezPlace, Gait.Run, Visit, EnterSeconds);
        await Say(C1261_SoundKey.kr_c1261_pc_08);
        await Pause(EndSeconds);
        CompleteStage();
    }
}
