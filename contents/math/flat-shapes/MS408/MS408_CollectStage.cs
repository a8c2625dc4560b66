using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Contents.Math.MS408;

/// <summary>The child brings all circles to the spots of a balloon, and it flies off with them.</summary>
public sealed class MS408_CollectStage : SequenceStage<ShareData>
{
    private const float FlightSeconds = 5, Below = 800, Way = 1500, Tilt = 9, SecondsToWatch = 3, FitSeconds = 0.3f;

    public MS408_HotBallon hotBallon = null!;

    /// <summary>Where it stands, and where it flies.</summary>
    public Node meadow = null!, sky = null!;

    /// <summary>Hides the picture while the balloon gets up there.</summary>
    public CanvasFader cover = null!;

    public MS408_CollectStage() => showHandGuideAtAppear = true;

    protected override bool CountsSlips => true;

    protected override bool HoldsTurn => true;

    /// <summary>The hand shows once how a circle gets there. Whoever waits sees what there is.</summary>
    protected override bool RepeatsExample => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        // They stand there from the beginning. Whoever has found a spot sparkles there.
        foreach (var choice in choices)
        {
            choice.IsSwitchedOn = true;
            choice.Get<LoosePiece>()!.Settled += () => Burst(choice);
        }
        sky.IsSwitchedOn = false;
    }

    protected override async Task Appear()
    {
        await Say(MS408_SoundKey.kr_ms408_na4_13);
        BeginTask(MS408_SoundKey.kr_ms408_na4_14);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.c0263_11_blockfail);
        choice.Get<LivingShape>()!.Figure.State.PlayOnce("wrong");
        // A circle was only let go beside the balloon.
        await Say(answers.Contains(choice) ? "" : choice.Name == "triangle" ? MS408_SoundKey.IsTriangle : MS408_SoundKey.IsRectangle);
    }

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.d0262_04_smalldown);
        var circle = choice.Get<LivingShape>()!;
        choice.ScaleTo(2 * MS408_HotBallon.SpotRadius / circle.Area.Width, FitSeconds).Ease(Ease.OutBack);
        circle.Figure.State.PlayOnce("smile");
        await Pause(0.5f);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlayFromKey(MS408_SoundKey.AllAboard);
        await Correct(choice);
        await cover.Change(() => FlyOff().Forget(), Visit);
        await Pause(SecondsToWatch);
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.mo617_xylophone_2);
    }

    private async Task FlyOff()
    {
        foreach (var other in choices.Except(answers))
            other.IsSwitchedOn = false;
        (meadow.IsSwitchedOn, sky.IsSwitchedOn) = (false, true);
        var balloon = hotBallon.Node;
        balloon.LocalAngles = new(0, 0, Tilt);
        balloon.LocalPosition -= new Vector3(0, Below, 0);
        balloon.MoveBy(new(0, Way), FlightSeconds);
        await Say(MS408_SoundKey.kr_l_char_04_01);
        await Say(MS408_SoundKey.kr_l_char_05_01);
    }
}
