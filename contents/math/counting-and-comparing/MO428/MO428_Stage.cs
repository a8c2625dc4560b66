namespace Tovana.Contents.Math.MO428;

/// <summary>The child finds neighbours whose numbers make the one on the roof. Their windows open.</summary>
public sealed class MO428_Stage : AskingStage, IKnowsNextMoves
{
    private const float Swelling = 1.2f, ComeSeconds = 3;
    private const int MissesUntilTask = 3;

    private static readonly Dictionary<(int, int), string> s_sums = new()
    {
        [(1, 2)] = MO428_SoundKey.kr_mo422_na2_02,
        [(2, 1)] = MO428_SoundKey.kr_mo422_na2_04,
        [(1, 3)] = MO428_SoundKey.kr_mo415_na_04_02,
        [(3, 1)] = MO428_SoundKey.kr_mo422_na2_03,
        [(2, 2)] = MO428_SoundKey.kr_mo502_na2_21,
        [(1, 4)] = MO428_SoundKey.kr_mo415_na_12_02,
        [(4, 1)] = MO428_SoundKey.kr_mo420_na_05,
        [(2, 3)] = MO428_SoundKey.kr_mo428_na2_01,
        [(3, 2)] = MO428_SoundKey.kr_mo415_na_08_02,
    };

    /// <summary>The windows, row by row.</summary>
    public MO428_Item[] clickThings = [];

    /// <summary>The number on the roof.</summary>
    public Node upNumber = null!;

    public int answer;

    private MO428_Item? _first;

    /// <summary>One of the two is found.</summary>
    protected override bool IsBegun => _first is not null;

    private IEnumerable<MO428_Item> Shut => clickThings.Where(static item => !item.IsAnswer);

    /// <summary>Two windows that belong together and are still shut.</summary>
    private IEnumerable<MO428_Item> NextPair => Shut.Select(item => Shut.Where(other => Belong(item, other)).Take(1).Prepend(item).ToArray())
        .FirstOrDefault(static pair => pair.Length > 1) ?? [];

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!Interact!.CanInteract)
            return [];
        var next = _first is null ? Shut.Where(item => Shut.Any(other => Belong(item, other))) : Shut.Where(item => Belong(_first, item));
        return next.Select(static item => new Move.Tap(item.Node));
    }

    protected override async Task Run()
    {
        WrongPair.Learn(from one in clickThings from other in clickThings where one != other select (one.number, other.number), answer).Forget();
        if (IsFirstStage)
        {
            await Pause(1);
            await Task.WhenAll(Say(MO428_SoundKey.kr_mo428_na2_02), Game.Screen.MainCamera!.GoTo(new(default, Seconds: ComeSeconds)).Finished(Visit));
            await Explain(task, upNumber);
            await Demonstrate(clickThings[0], clickThings[1]);
            OpenTurn(task);
        }
        else
            GiveTask(task, upNumber);
    }

    protected override void OnCreate()
    {
        // One comes to the first house from near its roof.
        if (IsFirstStage)
        {
            var camera = Game.Screen.MainCamera!;
            (camera.Node.Position, camera.Size) = (new(0, 160, camera.Node.Position.Z), 380);
        }
        foreach (var item in clickThings)
        {
            item.shine.IsSwitchedOn = false;
            item.ClickPredicate += (_, _) => Interact!.CanInteractAndNotInteracting && !item.IsAnswer;
            item.OnClick += (_, _) => Pick(item);
        }
    }

    /// <summary>Whoever has picked a window sees which ones are its neighbours.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) => _first is not null && !NeedsAnswer
        ? RepeatTask(token, Shut.Where(other => _first?.IsNeighbour(other) == true).Select(static other => other.Node), Swelling)
        : base.OnNoReactionGuideStart(token);

    /// <summary>Whoever has none yet can begin with any window: the hand gives no answer away.</summary>
    protected override Task ShowWay(CancellationToken token) => ShowNextMove(token);

    private async Task Demonstrate(MO428_Item one, MO428_Item two)
    {
        foreach (var (item, line) in new[] { (one, MO428_SoundKey.kr_mo428_na2_07), (two, MO428_SoundKey.kr_mo428_na2_08) })
        {
            await Say(line);
            HandGuideUtils.Show(shareData?.HandGuide, new Move.Tap(item.Node));
            await Pause(1);
            item.shine.IsSwitchedOn = true;
            SoundLoader.PlaySfxFromKey(item == one ? MO428_SoundKey.mn618_cutobject_2 : MO428_SoundKey.mn618_cutobject_1);
            if (item == one)
                CallNeighbours(one);
            else
                Shade(other => other != one && other != two);
            await Pause(0.5f);
        }
        await Prove(one, two);
        Open(one, two);
        await Say(MO428_SoundKey.kr_mo428_na2_10);
    }

    private void Pick(MO428_Item item)
    {
        Interact!.ClickInteraction();
        if (_first is not { } first)
        {
            SoundLoader.PlaySfxFromKey(MO428_SoundKey.mo503_03_touch);
            _first = item;
            item.shine.IsSwitchedOn = true;
            CallNeighbours(item);
        }
        else if (!first.IsNeighbour(item))
            SoundLoader.PlayFromKey(MO428_SoundKey.kr_mo428_na2_12);
        else if (Belong(first, item))
        {
            Hit();
            _first = null;
            item.shine.IsSwitchedOn = true;
            Answer(first, item).Forget();
        }
        else
        {
            SoundLoader.PlaySfxFromKey(MO428_SoundKey.c0361_12_blockfail);
            item.Node.SayNo();
            ShowWrong(first, item).Forget();
            // These two are neighbours.
            SoundLoader.StopSaying(MO428_SoundKey.kr_mo428_na2_12);
            MissAndHelp();
            SwellForHelp(NextPair.Select(static one => one.label));
            SoundLoader.PlayFromKeyIfNonePlaying(Wrong(first, item));
            if (Misses % MissesUntilTask == 0)
                RepeatQuestion().Forget();
        }
    }

    private async Task Answer(MO428_Item first, MO428_Item second)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MO428_SoundKey.mn607_07_marimba);
        Shade(other => other != first && other != second);
        await Prove(first, second);
        Open(first, second);
        SoundLoader.PlaySfxFromKey(MO428_SoundKey.mn401_02_stageclear);
        if (Shut.Any())
        {
            ReopenTurn();
            return;
        }
        await Pause(1.5f);
        Node.Effect(Particles.Clear, order: 50).PlayOnce(upNumber.Position);
        await Pause(1);
        CompleteStage();
    }

    /// <summary>Tells what both numbers make, in the order in which they are named, before the windows hide them.</summary>
    private async Task Prove(MO428_Item first, MO428_Item second)
    {
        var pair = clickThings.Where(item => item == first || item == second).Select(static item => item.label);
        await Explain(Sum(first, second), [.. pair, upNumber]);
        await Pause(2);
    }

    private void Open(MO428_Item first, MO428_Item second)
    {
        SoundLoader.PlaySfxFromKey(MO428_SoundKey.ld402_01_open_02);
        SoundLoader.PlaySfxFromKey(MO428_SoundKey.Cheer);
        Shade(static _ => false);
        first.Open();
        second.Open();
        Burst(first.Node);
        Burst(second.Node);
    }

    /// <summary>Unless the child has begun anew meanwhile.</summary>
    private async Task RepeatQuestion()
    {
        await SoundLoader.Quiet(Visit);
        if (_first is null)
            SoundLoader.PlayFromKeyIfNonePlaying(task);
    }

    /// <summary>One sees for a moment which two were wrong. The child can begin anew meanwhile.</summary>
    private async Task ShowWrong(params MO428_Item[] pair)
    {
        Shade(other => !pair.Contains(other));
        foreach (var item in pair)
            item.shine.IsSwitchedOn = true;
        await Pause(1);
        // Until then it may still be joined to another neighbor.
        if (_first == pair[0])
            Forget();
        foreach (var item in pair.Where(item => item != _first && Interact!.CanInteract))
            item.shine.IsSwitchedOn = false;
        if (_first is null && Interact!.CanInteract)
            Shade(static _ => false);
    }

    /// <summary>Only they can go with it: all others lie in the shade.</summary>
    private void CallNeighbours(MO428_Item item)
    {
        foreach (var other in Shut.Where(item.IsNeighbour))
            other.label.Pulse(Swelling);
        Shade(other => other != item && !item.IsNeighbour(other));
    }

    private void Shade(Func<MO428_Item, bool> isShaded)
    {
        foreach (var item in Shut)
            item.Node.Shade(isShaded(item));
    }

    /// <summary>The key of what two windows make that don't belong together. It begins with one whose partner is beside it.</summary>
    private string Wrong(MO428_Item one, MO428_Item other)
    {
        var (from, second) = Shut.Any(partner => Belong(one, partner)) ? (one, other) : (other, one);
        return WrongPair.Tell(from.number, second.number, answer);
    }

    /// <summary>The key of what two windows make that belong together. The upper or the left one is named first.</summary>
    private string Sum(MO428_Item one, MO428_Item other)
    {
        var pair = Array.IndexOf(clickThings, one) < Array.IndexOf(clickThings, other) ? (one.number, other.number) : (other.number, one.number);
        return s_sums[pair];
    }

    private void Forget()
    {
        _first!.shine.IsSwitchedOn = false;
        _first = null;
        Shade(static _ => false);
    }

    private bool Belong(MO428_Item one, MO428_Item other) => one.IsNeighbour(other) && one.number + other.number == answer;
}
