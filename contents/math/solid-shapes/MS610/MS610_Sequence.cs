namespace Tovana.Contents.Math.MS610.Scripts;

/// <summary>The child builds as it likes, and says itself when it is done.</summary>
public sealed class MS610_Sequence : AskingStage, IKnowsNextMoves, IShowsOnCard
{
    /// <summary>How long the digger waits for the second touch.</summary>
    private const float SecondsToConfirm = 10, SecondsOfBreath = 2, HandComes = 2, HandStays = 2.2f, HandRests = 0.25f;

    /// <summary>Whatever has stayed for so long stays, and what is lower than this share of the full height has fallen off.</summary>
    private const float SecondsToFall = 3, Stacked = 0.6f;

    private const float FirstTower = -160, AboveGround = -200, Ground = -322;

    /// <summary>Where the hand builds, and what it takes from the shelf.</summary>
    private static readonly (int Spot, float X)[] s_tower = [(2, FirstTower), (0, 100), (4, FirstTower), (1, 100), (5, FirstTower), (5, 100)];

    public SolidShelf shelf = null!;

    /// <summary>Has begun a tower, and is pleased with all that comes on top.</summary>
    public SkeletonRenderer builder = null!;
    public MS610_Digger digger = null!;
    public MS610_LightManager light = null!;
    public ParticleSystem clear = null!;

    private bool _isDone;

    /// <summary>Where the child has held a solid last.</summary>
    private Vector3 _held;

    /// <summary>What the builder has begun with.</summary>
    private FallingSolid[] _begun = [];
    private double _askedAt = double.NegativeInfinity;

    Node? IShowsOnCard.OnCard => shelf.AtSite.FirstOrDefault()?.Node;

    /// <summary>How much of what stands there is built by the child: whoever has cleared all away begins anew.</summary>
    private int Built => System.Math.Min(shelf.AtSite.Count, StageResult!.correctCount.Value);

    /// <summary>Whether all that the child has brought lies on the ground.</summary>
    private bool IsFlat => shelf.AtSite.Except(_begun).ToArray() is { Length: > 0 } brought
        && Array.TrueForAll(brought, static solid => solid.Node.Position.Y < Ground + solid.Pose.Size.Y);

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        if (Built >= s_tower.Length)
            return light.IsOn ? [new Move.Confirm()] : [new Move.Tap(light.Node)];
        var (spot, x) = s_tower[Built];
        return [new Move.Drag(shelf.OnShelf[spot].Node, () => new(x, 0, 0))];
    }

    protected override async Task Run()
    {
        shareData?.HandGuide?.PressSound = MS610_SoundKey.mo503_03_touch;
        WhenTapped(light.Node, light.Switch);
        WhenTapped(digger.Node, () => Ask().Forget());
        light.Switched += () =>
        {
            foreach (var solid in shelf.OnShelf.Concat(shelf.AtSite))
                solid.Glow(light.IsOn);
        };
        shelf.Offered += solid => solid.Glow(light.IsOn);
        shelf.Offered += Prepare;
        foreach (var solid in shelf.OnShelf)
            Prepare(solid);
        shelf.Bring(0, new(FirstTower, AboveGround));
        await Pause(0.6f);
        // The digger says hello.
        SoundLoader.PlaySfxFromKey(MS610_SoundKey.c0761_cloth1_4);
        shelf.Bring(1, new(FirstTower, AboveGround));
        // What lies there at first is no answer.
        await Pause(0.6f);
        task = MS610_SoundKey.kr_ms610_na3_01;
        _begun = [.. shelf.AtSite];
        foreach (var solid in _begun)
            Keep(solid);
        shelf.Brought += Keep;
        shelf.Brought += _ => Count();
        shelf.Brought += solid => Watch(solid).Forget();
        GiveTask(task);
        await Introduce(MS610_SoundKey.kr_ms610_na3_06, digger.Node);
        await Introduce(MS610_SoundKey.kr_ms610_na3_02, light.Node);
    }

    private void Prepare(FallingSolid solid)
    {
        // One builds more exactly with the middle of a solid under the finger, wherever it was taken.
        solid.Piece.OnDragEvent += (pointer, _) => solid.Node.Position = _held = pointer.WorldPosition;
        // Whoever lets go below the ground has laid it back on the shelf.
        solid.Piece.Slipped += _ => SoundLoader.PlayFromKeyIfNonePlaying(_held.Y > Ground ? MS610_SoundKey.NotHere : "");
    }

    /// <summary>Whoever pulls at a solid that stands there already hears that it stays.</summary>
    private void Keep(FallingSolid solid) => disposer.Add(solid.Node.GetOrAdd<BeginDragTrigger>().Events.Subscribe(_ =>
    {
        if (Interact is { CanInteractAndNotInteracting: true })
            SoundLoader.PlayFromKeyIfNonePlaying(MS610_SoundKey.Stays);
    }));

    /// <summary>Says what the hand shows. At first it doesn't show how to end: that was just said.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        Built >= s_tower.Length && light.IsOn && NoReactionGuide is { Hints: 1 } ? Task.CompletedTask
        : Remind(Built < s_tower.Length ? task : light.IsOn ? MS610_SoundKey.kr_mn452_na_01_b : MS610_SoundKey.kr_ms610_na3_02, token);

    /// <summary>Tells what else there is. The hand shows it to whoever holds nothing.</summary>
    private async Task Introduce(string line, Node thing)
    {
        await SoundLoader.Quiet(Visit);
        if (_isDone)
            return;
        await Task.WhenAll(Explain(line, thing), PointAt(thing));
    }

    private async Task PointAt(Node thing)
    {
        await Pause(HandComes);
        if (Interact is not { CanInteractAndNotInteracting: true } || shareData?.HandGuide is not { } hand)
            return;
        hand.Stop();
        hand.ShowAt(thing.Position).Delay(HandRests).AppendCallback(static () => SoundLoader.PlaySfxFromKey(MS610_SoundKey.mo503_03_touch)).Click1().Delay(HandRests).Hide();
        await Pause(HandStays);
    }

    /// <summary>Whoever sets a solid on top of another one, be it only on its edge, and sees it fall off or lean, hears what holds it.</summary>
    private async Task Watch(FallingSolid solid)
    {
        var below = shelf.AtSite.Where(IsUnder).MaxBy(static other => other.Node.Position.Y);
        if (below is null)
            return;
        var onTop = below.Node.Position.Y + ((below.Pose.Size.Y + solid.Pose.Size.Y) / 2 * Stacked);
        var settled = Game.Clock.Time + SecondsToFall;
        await Wait.Until(() => HasFallen() || Game.Clock.Time > settled, Visit);
        var why = HasFallen() ? MS610_SoundKey.FellOff : solid.IsLeaning ? MS610_SoundKey.Leans : "";
        if (why.Length == 0)
            return;
        await SoundLoader.Quiet(Visit);
        // Whoever builds on knows better by now.
        if (!_isDone && shelf.AtSite.LastOrDefault() == solid)
            SoundLoader.PlayFromKeyIfNonePlaying(why);

        // What is set down at the same height is meant to stand beside it.
        bool IsUnder(FallingSolid other) => other != solid && other.Node.Position.Y + (other.Pose.Size.Y / 4) < _held.Y
            && MathF.Abs(other.Node.Position.X - _held.X) < (other.Pose.Size.X + solid.Pose.Size.X) / 2;

        bool HasFallen() => solid.IsAlive && solid.Node.Position.Y < onTop;
    }

    private void Count()
    {
        Hit();
        builder.State.PlayOnce("happy");
        if (StageResult!.correctCount.Value > 1)
            return;
        End().Forget();
    }

    /// <summary>Nobody shall lose a tower by a single touch.</summary>
    private async Task Ask()
    {
        Interact!.ClickInteraction();
        digger.Node.Pulse(1.1f, 0.5f);
        if (shelf.AtSite.Count == 0 || digger.IsDriving)
            return;
        SoundLoader.PlaySfxFromKey(MS610_SoundKey.c0761_cloth1_4);
        if (Game.Clock.Time - _askedAt > SecondsToConfirm)
        {
            _askedAt = Game.Clock.Time;
            SoundLoader.PlayFromKey(MS610_SoundKey.kr_ms610_na3_07);
            // One sees for how long a second touch counts.
            while (Game.Clock.Time - _askedAt < SecondsToConfirm)
            {
                digger.Node.Pulse(1.15f, SecondsOfBreath);
                await Pause(SecondsOfBreath);
            }
            return;
        }
        _askedAt = double.NegativeInfinity;
        SoundLoader.StopNarration();
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MS610_SoundKey.mn619_wood_2);
        builder.State.PlayOnce("surprised");
        var pushed = shelf.AtSite.ToArray();
        await digger.Push(ReopenTurn, () => Remove(pushed), Visit);
    }

    private void Remove(FallingSolid[] pushed)
    {
        SoundLoader.PlaySfxFromKey(MS610_SoundKey.c0362_07_paper);
        foreach (var solid in pushed)
            shelf.Remove(solid);
    }

    private async Task End()
    {
        await this.UntilDone(MS610_SoundKey.kr_mn452_na_01_b, Visit);
        _isDone = true;
        if (!light.IsOn)
            light.Switch();
        clear.PlayOnce();
        builder.State.Set(0, "dance", loop: true);
        // The digger may have cleared it away.
        if (shelf.AtSite.Count > 0)
            await Say(IsFlat ? MS610_SoundKey.Flat : MS610_SoundKey.kr_ms610_na3_08);
        if (IsLastStage)
            await Say(MS610_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }
}
