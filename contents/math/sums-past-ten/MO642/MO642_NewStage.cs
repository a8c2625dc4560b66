using Tovana.Contents.Math.MO641;

namespace Tovana.Contents.Math.MO642;

/// <summary>The child bursts both bubbles, and carries fish from one row to the other until ten swim there.</summary>
public sealed class MO642_NewStage : MO642_FishStage, IKnowsNextMoves
{
    /// <summary>Whether the fish on the left help those on the right; else it is the other way round.</summary>
    public bool fromLeft;

    private readonly List<MO641_TaskBubble> _closed = [];
    private DropPlace? _free;
    private List<Node> _helpers = [];

    private MO641_TaskBubble Filled => fromLeft ? rightBubble : leftBubble;
    private MO641_TaskBubble Helping => fromLeft ? leftBubble : rightBubble;
    private Numeral FilledNumber => fromLeft ? rightNumber : leftNumber;
    private Numeral HelpingNumber => fromLeft ? leftNumber : rightNumber;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? _closed.Select(static bubble => new Move.Tap(bubble.Node)) : [];

    protected override async Task Run()
    {
        foreach (var bubble in new[] { leftBubble, rightBubble })
        {
            _closed.Add(bubble);
            WhenTapped(bubble.Node, () => Pop(bubble));
            BrightEdge.Add(bubble.Node);
        }
        await ShowBubbles();
        if (task != hello)
            await Greet();
        GiveTask(task, leftBubble.Node, rightBubble.Node);
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        foreach (var bubble in _closed)
            bubble.Node.Pulse(0.85f, 0.6f, 2);
        return base.OnNoReactionGuideStart(token);
    }

    private void Pop(MO641_TaskBubble bubble)
    {
        if (!_closed.Remove(bubble))
            return;
        Hit();
        bubble.Node.Get<CircleCollider>()!.Enabled = false;
        bubble.Burst();
        if (_closed.Count == 0)
            AskForTen().Forget();
    }

    private async Task AskForTen()
    {
        CloseTurn();
        await Pause(1);
        Burst(Filled, FilledNumber, isUpper: true);
        Burst(Helping, HelpingNumber, isUpper: false);
        await Pause(SwimSeconds);
        task = task == hello ? MO642_SoundKey.FillUp : MO642_SoundKey.kr_mo642_na2_22;
        var count = Filled.Fishs.Count;
        var places = FreePlace.Show(Node, count, Ten);
        _helpers = [.. Helping.Fishs];
        var middle = (UpperSpot(count) + UpperSpot(Ten - 1)) / 2;
        var free = new Node("free places", Node) { LocalPosition = new(middle, 0) };
        free.Area(new((FreePlace.Size * 1.1f * (Ten - count)) + 40, 230));
        _free = free.Add<DropPlace>(place => (place.Room, place.Spot) = (Ten - count, i => UpperSpot(count + i) - middle));
        foreach (var fish in _helpers)
        {
            fish.Area(new(140, 200));
            var piece = fish.Add<LoosePiece>();
            piece.Dropped += drop => Keep(drop, places);
            piece.Settled += () => StaysAbove(fish);
            piece.Slipped += static _ => SoundLoader.PlayFromKey(MO642_SoundKey.mo523_02_back_02_01);
        }
        foreach (var fish in Filled.Fishs)
        {
            fish.Area(new(140, 200));
            StaysAbove(fish);
        }
        GiveTask(task, places);
    }

    /// <summary>Whoever takes a fish out of the upper row, or moves it along there, hears where the missing ones come from, and sees it.</summary>
    private void StaysAbove(Node fish)
    {
        WhenTapped(fish, SendBelow);
        fish.Add<DragEventObject>().OnBeginDragEvent += (_, _) => SendBelow();

        void SendBelow()
        {
            if (Interact is not { CanInteract: true })
                return;
            SoundLoader.PlayFromKey(MO642_SoundKey.mo523_02_back_02_01);
            fish.PunchTurn(14, 0.6f, swings: 2);
            SoundLoader.PlayFromKeyIfNonePlaying(MO642_SoundKey.FromBelow);
            ShowStep();
        }
    }

    /// <summary>There is one place for all, so no fish can be wrong.</summary>
    private void Keep(Drop drop, Node[] places)
    {
        Hit();
        SoundLoader.PlayFromKey(MO642_SoundKey.mo503_03_touch);
        places[_free!.Pieces.Count - 1].IsSwitchedOn = false;
        _helpers.Remove(drop.Piece.Node);
        var count = Filled.Fishs.Count + _free.Pieces.Count;
        SpokenNumber.Say(count);
        FilledNumber.Roll(count).Forget();
        HelpingNumber.Roll(_helpers.Count).Forget();
        CloseRanks();
        if (_free.IsFree)
            return;
        CloseTurn();
        Finish().Forget();
    }

    /// <summary>Those that stay swim up to the beginning of their row.</summary>
    private void CloseRanks()
    {
        foreach (var (i, fish) in _helpers.Index())
            fish.Get<LoosePiece>()!.GlideTo(new Vector3(LowerSpot(i), 0) - Helping.Node.Position);
    }

    private async Task Finish()
    {
        await Pause(1);
        await TellOfTen([.. Filled.Fishs, .. _free!.Pieces.Select(static piece => piece.Node)], _helpers);
        foreach (var number in new[] { leftNumber, rightNumber })
            number.Node.ExFadeActive(false, 0.3f);
        await Pause(1);
        await Tell();
    }
}
