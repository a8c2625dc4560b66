namespace Tovana.Contents.Exp.E0762;

/// <summary>A flight for practice: only one of two arrows leads to the rings.</summary>
public sealed class E0762_Stage_3 : E0762_Flight
{
    /// <summary>Where the rings are, seen from the drone: one of (0, 1), (0, -1), (-1, 0), (1, 0).</summary>
    public Vector2 way;

    /// <summary>The keys of what is said: before the task, the task, at the first right arrow, at the first wrong one, and at the end.</summary>
    public string intro = "", task = "", correct = "", wrong = "", clear = "";

    /// <summary>Whether the hand shows at once that the arrow has to be held.</summary>
    public bool isFirst;

    /// <summary>Beside the arrow that the child holds.</summary>
    public Node correctMark = null!, wrongMark = null!;

    private bool _wasRight, _wasWrong;

    protected override bool KeepsMistakes => false;

    /// <summary>Whoever has found the arrow only has to hold it.</summary>
    protected override bool IsBegun => _wasRight;

    protected override async Task Run()
    {
        remote.Pressed += Judge;
        await Come();
        if (isFirst)
            Exp_TweenAni.ObjectShowTween(Guide);
        await Say(intro);
        BeginTask(task);
        await Show(rings);
        OpenTurn(task);
        if (isFirst)
            ShowNextMove(Visit).Forget();
        await Fly();
        EndFlight();
        await Say(clear);
        await Pause(0.6f);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        correctMark.IsSwitchedOn = wrongMark.IsSwitchedOn = false;
        Guide.IsSwitchedOn = !isFirst;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (remote.IsMoving)
            return;
        // Whoever only taps the right arrow hardly gets on.
        if (correctMark.IsSwitchedOn && Left.Count() == rings.Count)
            SoundLoader.PlayFromKeyIfNonePlaying(RestOf(task, isBegun: true)!);
        correctMark.IsSwitchedOn = wrongMark.IsSwitchedOn = false;
    }

    /// <summary>Each arrow moves the drone. The first time one hears whether that leads to the rings, and later how to find the right one.</summary>
    private void Judge(Vector2 pressed, Node arrow)
    {
        var isRight = pressed == way;
        var mark = isRight ? correctMark : wrongMark;
        mark.Position = arrow.Position;
        mark.IsSwitchedOn = true;
        mark.PopUp();
        if (!isRight)
            CountMiss();
        if (!isRight && MindSet.NeedsHelp(Misses))
            ShowStepWhenFree().Forget();
        // Whoever has turned around needn't hear it any more.
        if (isRight && (SoundLoader.IsSaying(wrong) || SoundLoader.IsSaying(E0762_SoundKey.OtherArrow)))
            SoundLoader.StopNarration();
        if (!(isRight ? _wasRight : _wasWrong))
            SoundLoader.PlayFromKey(isRight ? correct : wrong);
        else if (!isRight)
            SoundLoader.PlayFromKeyIfNonePlaying(E0762_SoundKey.OtherArrow);
        (_wasRight, _wasWrong) = (_wasRight || isRight, _wasWrong || !isRight);
    }
}
