namespace Tovana.Contents.Exp.E1362;

/// <summary>The child sets an air conditioner, degree by degree, until the friends neither shiver nor sweat.</summary>
public sealed class E1362_HouseStage : StageBase, IKnowsNextMoves
{
    public const int Coldest = 18, Right = 26, Warmest = 28;

    private const int First = 21;
    private const float StepSeconds = 0.5f, RiseSeconds = 0.5f, LookSeconds = 1, SeeSeconds = 0.5f, BreezeSeconds = 0.6f, RiseWay = 700;

    private static readonly Vector2 s_breeze = new(0, -22);

    private int _degrees = First;

    /// <summary>What the air conditioner and the remote control show.</summary>
    public IReadOnlyList<TextRenderer> displays = [];
    public Node remote = null!, up = null!, down = null!, done = null!;
    public IReadOnlyList<SkeletonRenderer> friends = [];

    /// <summary>What the air conditioner blows.</summary>
    public Node air = null!;

    /// <summary>Drops that are seen when it is too warm.</summary>
    public Node sweat = null!;

    /// <summary>Whoever went too far goes back: the hand shows what leads on.</summary>
    protected override bool IsAllRight => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } ? []
        : [new Move.Tap(_degrees == Right ? done : _degrees < Right ? up : down)];

    /// <summary>The friends freeze already while the cover opens, and the remote control lies below.</summary>
    public override void ActivateStage()
    {
        remote.ExSetLocalPositionY(remote.LocalPosition.Y - RiseWay);
        done.IsSwitchedOn = false;
        base.ActivateStage();
        Show();
    }

    protected override async Task Run()
    {
        WhenTapped(up, () => Turn(1).Forget());
        WhenTapped(down, () => Turn(-1).Forget());
        WhenTapped(done, Leave);
        air.MoveBy(s_breeze, BreezeSeconds).Ease(Ease.InOutSine).BackAndForth();
        await Pause(LookSeconds);
        await Say(E1362_SoundKey.kr_E1362_black_03);
        await remote.MoveLocalYTo(remote.LocalPosition.Y + RiseWay, RiseSeconds).Ease(Ease.OutQuad).Finished(Visit);
        await Pause(SeeSeconds);
        GiveTask(E1362_SoundKey.kr_E1362_bi_08);
        ShowHow(alsoWhich: true);
    }

    /// <summary>One degree at a time: what is pressed meanwhile does nothing.</summary>
    private async Task Turn(int step)
    {
        CloseTurn();
        var wasRight = done.IsSwitchedOn;
        done.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.c0262_01_waterpop);
        SoundLoader.StopNarration();
        (step > 0 ? up : down).Pulse();
        await Pause(StepSeconds);
        _degrees = System.Math.Clamp(_degrees + step, Coldest, Warmest);
        Show();
        if (_degrees == Right)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(E1362_SoundKey.Shine);
            Exp_TweenAni.ObjectShowTween(done);
            GiveTask(E1362_SoundKey.JustRight);
            return;
        }
        if (wasRight)
            SoundLoader.PlayFromKey(_degrees < Right ? E1362_SoundKey.TooCold : E1362_SoundKey.TooWarm);
        else if (_degrees < Right == step < 0)
            SoundLoader.PlayFromKey(step < 0 ? E1362_SoundKey.PlusWarms : E1362_SoundKey.MinusCools);
        else
            SpokenNumber.Say(_degrees);
        OpenTurn(E1362_SoundKey.kr_E1362_bi_08);
    }

    private void Show()
    {
        foreach (var display in displays)
            display.Text = $"{_degrees}";
        sweat.IsSwitchedOn = _degrees > Right;
        foreach (var friend in friends)
        {
            friend.Feel(_degrees == Right ? Mood.Glad : _degrees < Right ? Mood.Sad : Mood.Tired);
            friend.State.Set(0, _degrees == Right ? "dance" : _degrees < Right ? "shiver" : "yawn", loop: true);
        }
    }

    private void Leave()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.c0262_01_waterpop);
        CompleteStage();
    }
}
