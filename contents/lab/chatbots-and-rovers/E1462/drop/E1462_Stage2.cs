namespace Tovana.Contents.Exp.E1462;

/// <summary>The child blows up the airbags of a rover, and lets it fall from a crane. How it lands is the same whatever the child does.</summary>
public abstract class E1462_Stage2 : FennikExpStage, IKnowsNextMoves, IShowsOnCard
{
    private const float ZoomSeconds = 2, HookSeconds = 0.9f, LiftSeconds = 1.6f, HangsAt = 330, HangSeconds = 0.5f, FallSeconds = 0.75f, PullSeconds = 0.4f, PulledSeconds = 0.6f, LookSeconds = 1, Aside = 60, CountSeconds = 1, Swollen = 1.15f, AloneSeconds = 1, ComeSeconds = 0.5f;

    private bool _isPulled;
    private float _ground;

    /// <summary>All that is seen, so that one can look at it from near.</summary>
    public Node zoomRoot = null!;

    public AirbagRover airbagManager = null!;
    public TestCrane crane = null!;

    /// <summary>The lever with what it stands on, and what of it is pulled.</summary>
    public Node leverRoot = null!, leverAnim = null!;

    /// <summary>Its knob, which is touched.</summary>
    public Node leverClick = null!;

    /// <summary>Three, two, one.</summary>
    public IReadOnlyList<Node> countObjs = [];

    /// <summary>Vezo, who leads the test, and Bimo, who looks on.</summary>
    public SkeletonRenderer talkAnim = null!, bimo = null!;

    Node IShowsOnCard.OnCard => airbagManager.Node;

    /// <summary>Full airbags, seen from near.</summary>
    bool IShowsOnCard.IsWorthShowing => zoomRoot.LocalScale.X > 1.5f && airbagManager.Bags.All(static bag => bag.IsFull);

    /// <summary>Only the last airbag counts as an answer.</summary>
    protected override bool IsBegun => airbagManager.Bags.Any(static bag => bag.IsFull);

    /// <summary>All airbags are needed: the hand shows the next one.</summary>
    protected override bool IsAllRight => true;

    protected abstract DropLines Lines { get; }

    protected abstract IReadOnlyList<Bounce> Bounces { get; }

    /// <summary>How near one looks at the airbags.</summary>
    protected abstract float Nearness { get; }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        return leverRoot.IsSwitchedOn ? [new Move.Drag(leverClick, () => leverClick.Position + new Vector3(200, -60, 0))] : airbagManager.Bags.Where(static bag => !bag.IsFull).Take(1).Select(static bag => new Move.Tap(bag.Node));
    }

    /// <summary>What is in the middle then.</summary>
    private Vector2 NearPlace
    {
        get
        {
            var (at, lowest) = (airbagManager.Node.LocalPosition.AsVector2(), (Screen.Height / Nearness / 2) - (Backdrop.Height / 2));
            return at with { X = at.X - Aside, Y = MathF.Max(at.Y, lowest) };
        }
    }

    protected override void OnCreate()
    {
        talkAnim.Node.IsSwitchedOn = false;
        leverRoot.IsSwitchedOn = false;
        foreach (var count in countObjs)
            count.IsSwitchedOn = false;
        foreach (var bag in airbagManager.Bags)
            WhenTapped(bag.Node, () => Fill(bag)).ClickPredicate += (_, _) => !bag.IsFull;
        WhenTapped(leverClick, () => _isPulled = true);
        leverClick.Add<DragEventObject>(pull =>
        {
            pull.BeginDragPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true };
            pull.OnBeginDragEvent += (_, _) => _isPulled = true;
        });
    }

    protected override async Task Run()
    {
        await Meet();
        GiveTask(Lines.Task);
        foreach (var bag in airbagManager.Bags)
            bag.Node.Pulse(Swollen);
        ShowNextMove(Visit).Forget();
        await Wait.Until(() => airbagManager.Bags.All(static bag => bag.IsFull), Visit);
        CloseTurn();
        Hit();
        await Say(Lines.Full);
        await Pause(LookSeconds);
        await Lift();
        await PullLever();
        await CountDown();
        await Fall();
        await Land();
        await Pause(LookSeconds);
        CompleteStage();
    }

    /// <summary>The rover is there, and one sees it from near in the end.</summary>
    protected abstract Task Meet();

    /// <summary>It hits the ground, the first time with 0.</summary>
    protected abstract void Bump(int bounce);

    /// <summary>It lies still. What has become of it?</summary>
    protected abstract Task Land();

    protected Task LookNear()
    {
        zoomRoot.ScaleTo(Nearness, ZoomSeconds).Ease(Ease.InOutSine);
        return zoomRoot.MoveLocalTo(-NearPlace * Nearness, ZoomSeconds).Ease(Ease.InOutSine).Finished(Visit);
    }

    /// <summary>The same from the start.</summary>
    protected void BeNear() => (zoomRoot.LocalScale, zoomRoot.LocalPosition) = (new(Nearness), new(-NearPlace * Nearness, 0));

    /// <summary>One looks around first, and then Vezo is there, too.</summary>
    protected async Task LetVezoCome()
    {
        await Pause(AloneSeconds);
        talkAnim.Node.IsSwitchedOn = true;
        talkAnim.Node.PopUp();
        await Pause(ComeSeconds);
    }

    private void Fill(Airbag bag)
    {
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.c0262_01_waterpop);
        airbagManager.Fill(bag);
    }

    /// <summary>The hook comes down, and takes the rover up.</summary>
    private async Task Lift()
    {
        var rover = airbagManager.Node;
        _ground = rover.LocalPosition.Y;
        // From here on one only hears Vezo.
        await ChangeScene(() => (zoomRoot.LocalScale, zoomRoot.LocalPosition, talkAnim.Node.IsSwitchedOn) = (Vector3.One, default, false));
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.Crane);
        await crane.HookTo(rover.LocalPosition.Y + airbagManager.Top, HookSeconds).Finished(Visit);
        crane.HookTo(HangsAt, LiftSeconds);
        await rover.MoveLocalYTo(HangsAt - airbagManager.Top, LiftSeconds).Ease(Ease.InOutSine).Finished(Visit);
    }

    private async Task PullLever()
    {
        leverRoot.IsSwitchedOn = true;
        leverRoot.PopUp();
        GiveTask(Lines.Lever);
        ShowNextMove(Visit).Forget();
        await Wait.Until(() => _isPulled, Visit);
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.e0362_lever_1);
        await leverAnim.TurnLocalTo(-leverAnim.LocalAngles.Z, PullSeconds).Ease(Ease.OutBack).Finished(Visit);
        await Pause(PulledSeconds);
        leverRoot.IsSwitchedOn = false;
    }

    private async Task CountDown()
    {
        foreach (var (count, line) in countObjs.Zip([E1462_SoundKey.Three, E1462_SoundKey.Two, E1462_SoundKey.One]))
        {
            count.IsSwitchedOn = true;
            count.PopUp();
            SoundLoader.PlaySfxFromKey(E1462_SoundKey.e1462_count2_01);
            await Task.WhenAll(Say(line), Pause(CountSeconds));
            count.IsSwitchedOn = false;
        }
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.e1462_count2_02);
    }

    /// <summary>What is said is short: one wants to hear each bounce.</summary>
    private async Task Fall()
    {
        var rover = airbagManager.Node;
        SoundLoader.PlayFromKey(Lines.Falls);
        await Pause(HangSeconds);
        await rover.MoveLocalYTo(_ground, FallSeconds).Ease(Ease.InQuad).Finished(Visit);
        foreach (var (i, bounce) in Bounces.Index())
        {
            airbagManager.Squash();
            Bump(i);
            if (i == 0)
                SoundLoader.PlayFromKey(Lines.Bumps);
            rover.SpinBy(bounce.Turn, bounce.Seconds).Ease(Ease.Linear);
            await rover.JumpTo(rover.Position.AsVector2() + new Vector2(bounce.Way, 0), bounce.Height, bounce.Seconds).Finished(Visit);
        }
        airbagManager.Squash();
        Bump(Bounces.Count);
    }
}
