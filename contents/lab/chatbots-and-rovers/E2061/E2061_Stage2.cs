namespace Tovana.Contents.Exp.E2061;

/// <summary>A café full of guests and of things to play with, wider than the screen. After five different ones the bell leads on.</summary>
public sealed class E2061_Stage2 : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float ThereSeconds = 2, BackSeconds = 1.4f, RingSeconds = 1, CallSeconds = 5, Away = 40, Seen = 850, TakeSeconds = 0.5f;

    /// <summary>Before the counter, where there is nothing else to take hold of.</summary>
    private static readonly Vector3 s_pull = new(330, -95, 0);

    public TellingThings things = null!;
    public Node bell = null!;
    public BackgroundDrag dragRoot = null!;

    /// <summary>In the middle of what one sees; who pulls it pulls the room.</summary>
    public Node grip = null!;
    public IReadOnlyList<E2061_CafeCharater> characters = [];

    /// <summary>They are further on in the room, and wave.</summary>
    public IReadOnlyList<SkeletonRenderer> others = [];

    private bool _isBellReady;

    Node? IShowsOnCard.OnCard => null;

    private static Node View => Game.Current.Screen.MainCamera!.Node;

    private bool IsAway => View.Position.X > Away;

    /// <summary>Of the things that one sees, and that the child hasn't touched yet, the one nearest to the middle.</summary>
    private E2061_ClickPlayObject? Nearest => Node.FindAll<E2061_ClickPlayObject>().Where(static thing => thing.IsNew && FromMiddle(thing) < Seen).MinBy(FromMiddle);

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E2061_SoundKey.BGM003);
        foreach (var piece in Node.FindAll<LoosePiece>())
            dragRoot.GoAlongWith(piece);
        foreach (var guest in others)
            WhenTapped(guest.Node, () => guest.State.PlayOnce("greeting"));
        foreach (var (door, food) in Node.FindAll<E2061_ClickPlayObject>().SelectMany(static door => door.inside.Select(food => (door, food))))
        {
            food.piece.Dropped += drop =>
            {
                if (!drop.IsRight)
                    return;
                food.BeServed(Visit, door).Forget();
                things.Count(food.Node);
                OfferBell();
            };
            food.piece.Tapped += _ => door.Play();
        }
        BeginTask(E2061_SoundKey.kr_E2061_bi_02);
        await ShowRoom();
        dragRoot.Enabled = true;
        await things.Explore(Play, E2061_SoundKey.kr_E2061_bi_02, Visit);
        dragRoot.Enabled = false;
        Ring();
        await Pause(RingSeconds);
        CompleteStage();
    }

    protected override void OnCreate() => dragRoot.Enabled = false;

    /// <summary>What comes next is seen from the middle.</summary>
    protected override void OnDisable()
    {
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.ExSetPositionX(0);
    }

    /// <summary>Whoever has just pulled the room along knows how, and is called back only when it waits.</summary>
    protected override Task ShowWay(CancellationToken token) => IsAway && NoReactionGuide is { Hints: 0 } ? Task.CompletedTask : base.ShowWay(token);

    protected override void OnUpdate() => grip.Position = new(View.Position.X, grip.Position.Y, 0);

    /// <summary>At the far end of the room the child is shown what is new there; then it comes back first.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => !IsAway || Interact is not { CanInteractAndNotInteracting: true } ? []
        : !things.IsEnough && Nearest is { } thing ? [new Move.Tap(thing.Node)]
        : things.IsEnough && MathF.Abs(bell.Position.X - View.Position.X) < Seen ? [new Move.Tap(bell)]
        : [new Move.Drag(grip, () => grip.Position + new Vector3(MathF.Min(600, View.Position.X), 0, 0))];

    /// <summary>Nobody has to wait until somebody has eaten, or has said something.</summary>
    private async Task Play(Node thing)
    {
        if (thing == bell)
            Ring();
        else if (thing.Get<E2061_ClickPlayObject>() is { } changing)
        {
            changing.Play();
            await Pause(TouchRules.SecondsOfADoubleTap);
        }
        else if (thing.Find<E2061_Food>() is { piece.Place: not null } food)
            food.BeServed(Visit).Forget();
        else if (thing.Get<E2061_Cafe>() is { } cafe)
            SoundLoader.PlayFromKey(await cafe.Fill(Visit) ? E2061_SoundKey.CoffeeIsReady : E2061_SoundKey.ForAGuest);
        else
            SoundLoader.PlayFromKey(thing.Get<E2061_Food>()!.line);
        OfferBell();
    }

    private void OfferBell()
    {
        if (!things.IsEnough || _isBellReady)
            return;
        _isBellReady = true;
        CallWithBell().Forget();
        SoundLoader.PlayFromKey(E2061_SoundKey.kr_E2061_bi_03);
    }

    /// <summary>It stirs again and again until it is rung.</summary>
    private async Task CallWithBell()
    {
        while (dragRoot.Enabled)
        {
            bell.Pulse(1.3f, 0.4f, times: 3);
            await Pause(CallSeconds);
        }
    }

    private void Ring()
    {
        SoundLoader.PlaySfxFromKey(E2061_SoundKey.LM401_01_elevatorbell);
        bell.PunchTurn(14, RingSeconds, 8);
    }

    /// <summary>One sees that there is more of it than the screen shows, and how a hand pulls it along.</summary>
    private async Task ShowRoom()
    {
        HandGuideUtils.PressDown(shareData?.HandGuide, s_pull, ThereSeconds)!.SequenceToUniTask(Visit).Forget();
        await Pause(TakeSeconds);
        await View.MoveXTo(dragRoot.maxPositionX, ThereSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        await ComeBack();
    }

    private static float FromMiddle(E2061_ClickPlayObject thing) => MathF.Abs(thing.Node.Position.X - View.Position.X);

    private Task ComeBack() => View.MoveXTo(0, View.Position.X > 0 ? BackSeconds : 0).Ease(Ease.InOutQuad).Finished(Visit);
}
