using Command = Tovana.Contents.Coding.C1161.C1161_CommandType;

namespace Tovana.Contents.Coding.C1161;

/// <summary>
/// The child writes the dance whose shadows hang on the wall. Then the view goes on to the stage: each shadow flies to the dancer, who dances what
/// the script says, and one sees at once whether that was it.
/// </summary>
public sealed class C1161_Stage : CodingTaskStage, IShowsOnCard
{
    private const float StepSeconds = 1.8f, TravelSeconds = 1, VerdictAfter = 0.4f, VerdictSeconds = 1.2f, FadeSeconds = 0.3f, JoySeconds = 1, NoticeSeconds = 0.5f;
    private const float ShadowHeight = 230, PosterSeconds = 1, BeforeWords = 1;

    /// <summary>What has to be danced, one after the other.</summary>
    public IReadOnlyList<Command> answerCommands = [];

    /// <summary>Its shadows on the wall.</summary>
    public IReadOnlyList<Node> posters = [];

    /// <summary>Who dances, on the stage, and in the dressing room before that.</summary>
    public SkeletonRenderer dancer = null!, waiting = null!;

    /// <summary>Who decides.</summary>
    public SkeletonRenderer vovev = null!;

    public ShowLight light = null!;

    /// <summary>The key of the praise.</summary>
    public string clear = "";

    private int _answerIndex;
    private FailType _fail;

    /// <summary>The first shadow that was danced wrong.</summary>
    private Command? _missed;

    public C1161_Stage() => hintSound = Coding_SoundKey.PlayButtonClick;

    Node IShowsOnCard.OnCard => dancer.Node;

    bool IShowsOnCard.IsWorthShowing => dancer.Node.IsActive;

    protected override bool IsSolved => _fail == FailType.None && _answerIndex == answerCommands.Count;

    private Command? Expected => _answerIndex < answerCommands.Count ? answerCommands[_answerIndex] : null;

    /// <summary>The last stage ended in the hall.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        LookAtPosters();
    }

    protected override bool AsksEachTime => true;

    protected override float PanelSlideSeconds => 1;

    protected override float SecondsToSee => 2.2f;

    protected override void OnCreate()
    {
        base.OnCreate();
        vovev.State.Set(0, "sit", loop: true);
        foreach (var poster in posters)
            poster.IsSwitchedOn = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        LookAtPosters();
    }

    protected override async Task Run()
    {
        await Appear();
        BeginTask(task);
        BeginBuilding();
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        (_answerIndex, _fail, _missed) = (0, FailType.None, null);
        await Travel(dancer.Node.Position.X);
        light.ShineOn(dancer.Node.Position);
        await Send(Expected, run);
        await base.PlayCommandsRoutine(run);
        if (Expected is { } missing)
        {
            if (_fail == FailType.None)
                _fail = FailType.ShortDance;
            Judge(missing, isRight: false).Forget();
        }
        dancer.State.Set(0, "idle", loop: true);
    }

    /// <summary>Neither a wrong move nor one too many ends the dance.</summary>
    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var (move, expected) = ((Command)block.Command, Expected);
        if (expected is null)
            _fail = FailType.OverDance;
        else if (expected != move)
            (_fail, _missed) = (FailType.WrongDance, _missed ?? expected);
        _answerIndex++;
        // One block is one jump, and can be counted; a run is many steps.
        if (move == Command.Dash)
            dancer.State.Set(0, DancePictures.NameOf(move), loop: true);
        else
            dancer.State.PlayOnce(DancePictures.NameOf(move));
        Judge(expected ?? move, expected == move).Forget();
        await Task.WhenAll(EnterCommandBlock(block, StepSeconds, run), isLast ? Task.CompletedTask : Send(Expected, run));
        return true;
    }

    protected override async Task Fail()
    {
        dancer.State.PlayOnce("wrong");
        // One sees first what was wrong.
        await Pause(BeforeWords);
        SoundLoader.PlaySfxFromKey(C1161_SoundKey.c0162_07_down_02);
        vovev.State.Set(0, "talk", loop: true);
        await Pause(NoticeSeconds);
        SoundLoader.PlaySfxFromKey(C1161_SoundKey.c0163_01_notification);
        var verdict = _fail == FailType.WrongDance && _missed is { } missed ? Show(missed, isRight: false) : null;
        await Explain(_fail switch
        {
            FailType.WrongDance when this.SplitsPart() || this.StartsOverTooSoon() => Coding_SoundKey.PartInFrame,
            FailType.WrongDance when _missed is Command.Hop => C1161_SoundKey.IsJumping,
            FailType.WrongDance when _missed is Command.Dash => C1161_SoundKey.IsRunning,
            FailType.WrongDance => C1161_SoundKey.kr_c1161_dancer_08_2,
            // Whoever counts the shadows here finds a number that is too big.
            _ when answer[0].Inside.Count > 1 && WrongNumber is { } number => number,
            FailType.OverDance => C1161_SoundKey.OverDance,
            _ => C1161_SoundKey.ShortDance,
        });
        verdict?.Destroy();
        vovev.State.Set(0, "sit", loop: true);
    }

    protected override Task StartOver()
    {
        light.Brighten();
        return Travel(0);
    }

    protected override async Task Succeed()
    {
        await Pause(PanelSlideSeconds);
        SoundLoader.PlaySfxFromKey(C1161_SoundKey.mm609_correct_3);
        dancer.State.Set(0, "clear", loop: true);
        vovev.State.Set(0, "clear", loop: true);
        await Pause(JoySeconds);
        await Praise(clear);
        CompleteStage();
    }

    private async Task Appear()
    {
        foreach (var poster in posters)
        {
            var place = poster.Position;
            poster.IsSwitchedOn = true;
            poster.MoveTo(place, PosterSeconds).From(place + new Vector3(Backdrop.Width / 2, 0, 0)).Ease(Ease.OutSine);
        }
        await Pause(PosterSeconds);
        await ShowPanel();
    }

    private void LookAtPosters()
    {
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = camera.Node.Position with { X = 0 };
    }

    private Task Travel(float x) => Game.Screen.MainCamera!.Node.MoveXTo(x, TravelSeconds).Ease(Ease.InOutQuad).Finished(Visit);

    /// <summary>The shadow of the next move flies to the dancer, and is there when it has to be danced.</summary>
    private async Task Send(Command? move, CancellationToken run)
    {
        if (move is not { } next)
            return;
        // It comes from the right, behind the dancer.
        var to = dancer.Node.Position + new Vector3(0, ShadowHeight / 2, 0);
        var shadow = dancer.Node.Parent!.Picture(DancePictures.Shadow(next), new(Backdrop.Width / 2, 0), ShadowHeight, dancer.SortingOrder - 1).Node;
        await shadow.MoveTo(to, StepSeconds).From(to + new Vector3(Backdrop.Width / 2, 0, 0)).Ease(Ease.Linear).Finished(run);
        shadow.Destroy();
    }

    /// <summary>Beside the dancer one sees what had to be danced, and whether it was.</summary>
    private async Task Judge(Command move, bool isRight)
    {
        await Pause(VerdictAfter);
        SoundLoader.PlaySfxFromKey(isRight ? C1161_SoundKey.d0262_04_smalldown : C1161_SoundKey.c0362_11_fail_02);
        var verdict = Show(move, isRight);
        await Pause(VerdictSeconds);
        verdict.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        verdict.Destroy();
    }

    private Node Show(Command move, bool isRight)
    {
        var verdict = Node.Picture(DancePictures.Verdict(move, isRight), dancer.Node.Position.AsVector2() + new Vector2(-230, 270), 230, order: 50).Node;
        verdict.PopUp();
        return verdict;
    }
}
