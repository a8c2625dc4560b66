namespace Tovana.Contents.Logic.LD601;

/// <summary>Fruit rides by on a belt. The child feeds a hungry friend what its bubble shows.</summary>
public sealed class LD601_Stage : AskingStage, IKnowsNextMoves, IShowsOnCard
{
    private const float Speed = 200, Apart = 500, FirstAt = 640, Entrance = 1140, FruitSize = 165, Margin = 40, BiteSeconds = 0.25f, ChewSeconds = 1, Depth = 620, RiseSeconds = 0.7f, SecondsToRumble = 9;
    private const int FruitOrder = 60;

    /// <summary>What rides by here is shown by the hand: the child can still reach it afterwards.</summary>
    private const float InReach = 250;

    private readonly List<(Node Node, int Kind)> _fruits = [];
    private int _others;
    private bool _isFull;

    public SkeletonRenderer hero = null!;
    public Belt belt = null!;

    /// <summary>Where the friend takes what it is given.</summary>
    public DropPlace dropArea = null!;

    public LD601_Bubble bubble = null!;

    /// <summary>What rides by, and what the friend says to each; it wants the first kind.</summary>
    public (Picture Look, string Reply)[] examples = [];

    /// <summary>How many it wants.</summary>
    public int answerLength;

    /// <summary>What is said at first, as the task, and at the end.</summary>
    public string intro = "", question = "", smile = "";

    private ParticleSystem _paper = null!;

    public LD601_Stage() => noReactionGuideInterval = Hesitation.Short;

    Node IShowsOnCard.OnCard => hero.Node;

    protected override bool RepeatsExample => IsFirstStage;

    protected override float SecondsAfterMistake => 0;

    private IEnumerable<Node> Wanted => _fruits.Where(static fruit => fruit.Kind == 0 && fruit.Node.Get<LoosePiece>() is { Enabled: true, IsLoose: true }).Select(static fruit => fruit.Node);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true }
        ? [Wanted.MinBy(static fruit => MathF.Abs(fruit.Position.X - InReach)) is { } next ? new Move.Drag(next, dropArea.Node) : new Move.Wait(1)]
        : [];

    protected override async Task Run()
    {
        Rise(Depth);
        await Pause(RiseSeconds);
        hero.State.PlayOnce("greeting");
        if (!IsFirstStage)
            SoundLoader.PlaySfxFromKey(LD601_SoundKey.bubble);
        bubble.Show();
        TellAndAsk(intro, question);
        Rumble().Forget();
    }

    protected override void OnCreate()
    {
        _paper = Node.Effect(Particles.Confetti, order: FruitOrder + 1);
        hero.Node.LocalPosition -= new Vector3(0, Depth, 0);
        (dropArea.Room, dropArea.Takes) = (answerLength, piece => KindOf(piece.Node) == 0);
        OnlyShown.Add(bubble.Node, LD601_SoundKey.inBubble);
        belt.Arrived += static fruit => fruit.Destroy();
        // The first one is wanted, so that nobody has to wait.
        Put(FirstAt, 0);
        for (var x = FirstAt + Apart; x < Entrance; x += Apart)
            Put(x, Next());
    }

    protected override void OnUpdate()
    {
        _fruits.RemoveAll(static fruit => !fruit.Node.IsAlive);
        // What the hand points at waits for the child.
        belt.Speed = shareData?.HandGuide is { Sequence.IsActive: true } ? 0 : -Speed;
        if (!_isFull && (belt.Load.Count == 0 || belt.Load.Max(static fruit => HomeOf(fruit)) < Entrance - Apart))
            Put(Entrance, Next());
        // Nobody can take what isn't on the screen yet; what the child has already stays in its hand.
        var edge = RuskelShareData.CanvasHalfWidth - Margin;
        foreach (var piece in _fruits.Select(static fruit => fruit.Node.Get<LoosePiece>()!))
            piece.Enabled = piece.IsDragging || MathF.Abs(piece.Node.Position.X) < edge;
    }

    private static float HomeOf(Node fruit) => fruit.Get<LoosePiece>()!.Home.X;

    /// <summary>After two that aren't wanted comes one that is.</summary>
    private int Next()
    {
        var kind = _others == 2 ? 0 : Game.Random.Range(0, examples.Length);
        _others = kind == 0 ? 0 : _others + 1;
        return kind;
    }

    private void Put(float x, int kind)
    {
        var look = examples[kind].Look;
        var height = FruitSize * MathF.Min(1, look.Size.Y / look.Size.X);
        var fruit = belt.Node.Picture(look, new(x, Belt.Top + (height / 2)), height, FruitOrder).Node;
        fruit.Area(new(FruitSize));
        _fruits.Add((fruit, kind));
        var piece = fruit.Add<LoosePiece>();
        piece.Dropped += drop => Judge(drop, kind);
        piece.Settled += () => Vanish(fruit);
        piece.Slipped += _ => Regret();
        // Its mouth stays open until the fruit comes, or is let go.
        piece.OnBeginDragEvent += (_, _) => hero.State.PlayOnce("shout", then: "stay");
        piece.OnEndDragEvent += (_, _) => hero.State.Set(0, "idle", loop: true);
        belt.Carry(fruit);
    }

    private int KindOf(Node fruit) => _fruits.Find(one => one.Node == fruit).Kind;

    private void Judge(Drop drop, int kind)
    {
        if (drop.IsRight)
            Eat().Forget();
        else
            Refuse(kind).Forget();
    }

    private void Regret()
    {
        SoundLoader.PlaySfxFromKey(LD601_SoundKey.fail);
        hero.State.Set(0, "wrong");
        hero.State.Add(0, "wrong");
        hero.State.Add(0, "idle", loop: true);
    }

    private Task Refuse(int kind)
    {
        Regret();
        return MissAndReply(examples[kind].Reply);
    }

    private async Task Eat()
    {
        var had = dropArea.Pieces.Count;
        if (had == answerLength)
            CloseTurn();
        Hit();
        hero.State.PlayOnce("eat");
        SoundLoader.PlaySfxFromKey(LD601_SoundKey.eat);
        bubble.SetCorrect().Forget();
        if (had < answerLength)
        {
            // The next one is riding by already.
            await GoOn(() => Pause(SpokenNumber.Say(had)));
            return;
        }
        _paper.PlayOnce();
        await Pause(MathF.Max(ChewSeconds, SpokenNumber.Say(had)));
        hero.State.Set(0, "clear", loop: true);
        await Say(smile);
        // Nobody wants what is left.
        _isFull = true;
        foreach (var (fruit, _) in _fruits.Where(static fruit => fruit.Node.IsActive))
            fruit.ExFadeActive(false, RiseSeconds);
        if (!IsLastStage)
        {
            bubble.Node.ExFadeActive(false, RiseSeconds);
            Rise(-Depth);
            await Pause(RiseSeconds);
        }
        CompleteStage();
    }

    /// <summary>Comes up from behind the belt, or sinks.</summary>
    private void Rise(float way) => hero.Node.MoveBy(new(0, way), RiseSeconds).Ease(Ease.InOutQuad);

    /// <summary>An empty stomach is heard now and then, but never into what is said. Or the friend sighs, or only looks about.</summary>
    private async Task Rumble()
    {
        while (dropArea.Pieces.Count < answerLength)
        {
            await Pause(SecondsToRumble);
            if (!Interact!.CanInteractAndNotInteracting || SoundManager.Instance.IsPlayingNar)
                continue;
            var (sound, pose) = Game.Random.Pick([(LD601_SoundKey.hungry, "curious"), (LD601_SoundKey.heroWorry, "watch"), ("", "idle2")]);
            SoundLoader.PlaySfxFromKey(sound);
            hero.State.PlayOnce(pose);
        }
    }

    private static void Vanish(Node fruit) => fruit.ScaleTo(fruit.LocalScale * 0.3f, BiteSeconds).OnComplete(() => fruit.IsSwitchedOn = false);
}
