namespace Tovana.Contents.Math.MN654;

/// <summary>
/// Five travel in the order of their numbers, but two have changed places. The child finds them, and takes each to where it belongs.
/// </summary>
public sealed class MN654_Stage : StageBase, IKnowsNextMoves
{
    private const int BeforeAll = 40;
    private const float LandSpeed = 260, OutX = 190, OutSeconds = 1, ComeSeconds = 3, GrowSeconds = 2.5f, FarSize = 0.6f, AwaySeconds = 2.6f, SecondsToWave = 1.5f, Away = 2300, FadeSeconds = 0.5f, Moment = 0.5f;

    public Panorama land = null!;

    /// <summary>From left to right, and the places below them.</summary>
    public MN654_Runner[] runners = [];
    public DropPlace[] places = [];

    /// <summary>Draws their numbers, from the smallest.</summary>
    public Func<int[]> draw = null!;

    /// <summary>How far apart the two are that have changed places.</summary>
    public int apart = 1;

    /// <summary>Where the two wait that were found.</summary>
    public float outY;

    /// <summary>The keys of what is told while they come, and of the task.</summary>
    public string story = "", task = "";

    /// <summary>The keys of what is heard as long as they travel, of their call at the end, and of the last words.</summary>
    public string start = "", end = "", farewell = "";

    private Node? _steps;
    private LectureHandGuide? _secondHand;

    private MN654_Runner[] Lost => [.. runners.Where((runner, i) => runner.Index != i)];

    /// <summary>Touching those that aren't found yet, and then taking both back into the row.</summary>
    private Move[] Open => Interact is not { CanInteractAndNotInteracting: true } ? [] : Array.Exists(Lost, static lost => !lost.IsFound)
        ? [.. Lost.Where(static lost => !lost.IsFound).Select(static lost => new Move.Tap(lost.Node))]
        : [.. Lost.Where(static lost => lost.Node.Get<LoosePiece>() is { Place: null }).Select(lost => new Move.Drag(lost.Node, () => places[lost.Index].Node.ExGetSeenMiddle()))];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Open;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var runner in runners)
            WhenTapped(runner.Node, () => Touch(runner));
        var learnt = SpokenNumber.Learn(runners.Select(static runner => runner.Number));
        _steps = SoundLoader.PlaySfxLoopFromKey(start, FadeSeconds);
        await Task.WhenAll(Come(), Say(story), learnt);
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        var first = Game.Random.Range(0, runners.Length - apart);
        var row = draw();
        for (var i = 0; i < runners.Length; i++)
        {
            var index = i == first ? first + apart : i == first + apart ? first : i;
            runners[i].SetNumber(row[index], index);
            runners[i].Node.LocalPosition -= new Vector3(Away, 0, 0);
            runners[i].Node.LocalScale = new(FarSize);
            runners[i].plate.IsSwitchedOn = false;
        }
        foreach (var place in places)
            place.Node.IsSwitchedOn = false;
    }

    protected override void OnDisable() => _steps?.Destroy();

    protected override void OnUpdate() => land.Way += LandSpeed * Game.Clock.Step;

    /// <summary>Only when they are side by side one sees their numbers.</summary>
    private async Task Come()
    {
        Travel(ComeSeconds, Ease.Linear);
        foreach (var runner in runners)
            runner.Node.ScaleTo(1, GrowSeconds).Ease(Ease.Linear);
        await Pause(ComeSeconds);
        SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.slot);
        foreach (var runner in runners)
            runner.plate.PopUp();
        await Pause(Moment);
    }

    /// <summary>They come from the left, and go away to the right.</summary>
    private void Travel(float seconds, Ease ease)
    {
        foreach (var runner in runners)
            runner.Node.MoveBy(new(Away, 0), seconds).Ease(ease);
    }

    private void Touch(MN654_Runner runner)
    {
        SpokenNumber.Say(runner.Number);
        if (Lost.Contains(runner))
        {
            Interact!.CanInteract = false;
            Hit();
            var goal = Game.Input.Events?.NodeAt(Game.Input.Position)?.FindAbove<MN654_Runner>();
            TakeOut(runner).Forget();
            if (goal != runner)
                GoOnFrom(goal);
            return;
        }
        SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.fail);
        runner.Node.SayNo();
        Refuse(Scripts.MN654_SoundKey.inPlace).Forget();
    }

    /// <summary>Whoever carries one to the other has found both; whoever carries it elsewhere is asked for the other one.</summary>
    private void GoOnFrom(MN654_Runner? goal)
    {
        if (goal is { IsFound: false } && Lost.Contains(goal))
            Touch(goal);
        else if (Interact is { CanInteract: true })
            AskAgain();
    }

    /// <summary>Two are asked for: whoever needs the hand sees both. Both are touched at once, but carried one after the other.</summary>
    private async Task Refuse(string reason)
    {
        var (misses, hand) = (Misses, shareData!.HandGuide!);
        var refused = MissAndReply(reason);
        if (NeedsHelp)
            await Wait.Until(() => refused.IsCompleted || hand.Node.IsSwitchedOn, Visit);
        if (!refused.IsCompleted && Open is [_, Move.Tap other])
        {
            _secondHand ??= AddHand();
            await Task.WhenAll(refused, HandGuideUtils.Show(_secondHand, other)!.SequenceToUniTask(Visit));
            return;
        }
        await refused;
        // A touch ends the help.
        if (NeedsHelp && Misses == misses + 1 && !Game.Input.IsDown() && Open is [_, var second])
            await HandGuideUtils.Show(hand, second)!.SequenceToUniTask(Visit);
    }

    private LectureHandGuide AddHand()
    {
        var hand = LectureHandGuide.Create(Node).SetSortingOrder(ShareData.DefaultHandGuideSortingOrder);
        hand.MayAct = () => Interact is { CanInteract: true };
        return hand;
    }

    private async Task TakeOut(MN654_Runner runner)
    {
        var isFromLeft = runner.Index > Array.IndexOf(runners, runner);
        (runner.IsFound, runner.Node.Get<ClickableObject>()!.Enabled) = (true, false);
        var isLast = Lost.All(static lost => lost.IsFound);
        if (!isLast)
            ReopenTurn();
        SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.success);
        Sparkle(runner.Node);
        runner.figure.State.PlayOnce("correct", then: MN654Scene.Going);
        await Pause(Moment);
        // Also before the bushes that pass by.
        foreach (var part in runner.Node.FindAll<Renderer>())
            (part.SortingLayer, part.SortingOrder) = (SortingLayers.Foreground, part.SortingOrder + BeforeAll);
        runner.Node.MoveLocalTo(new Vector2(isFromLeft ? -OutX : OutX, outY), OutSeconds).Ease(Ease.InOutQuad);
        if (!isLast)
            return;
        await Pause(OutSeconds + Moment);
        await SoundLoader.Quiet(Visit);
        AskForPlaces();
    }

    private void AskForPlaces()
    {
        foreach (var runner in runners)
            runner.Node.Get<ClickableObject>()!.Enabled = false;
        SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.slot);
        foreach (var runner in runners.Except(Lost))
            StaysHere(runner.Node, Scripts.MN654_SoundKey.canStay);
        foreach (var lost in Lost)
        {
            places[lost.Index].Node.PopUp();
            places[lost.Index].Takes = piece => piece.Node == lost.Node;
            lost.Node.Add<LoosePiece>(piece =>
            {
                piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.drag);
                piece.CameHome += static () => SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.back);
                piece.Dropped += drop =>
                {
                    SpokenNumber.Say(lost.Number);
                    Judge(lost, drop);
                };
            });
        }
        GiveTask(Scripts.MN654_SoundKey.narr_3);
    }

    private void Judge(MN654_Runner lost, Drop drop)
    {
        if (drop.IsRight)
        {
            Interact!.CanInteract = false;
            Hit();
            drop.Place!.Node.ExFadeActive(false, 0.3f);
            SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.success);
            Sparkle(drop.Place.Node);
            GoOn().Forget();
        }
        else
        {
            SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.fail);
            // Beside both places the child hears the end of the task.
            Refuse(drop.Place is null ? "" : Array.IndexOf(places, drop.Place) < lost.Index ? Scripts.MN654_SoundKey.tooHigh : Scripts.MN654_SoundKey.tooLow).Forget();
        }
    }

    private void Sparkle(Node thing) => Node.Effect(Particles.Stars, order: 60).PlayOnce(thing.ExGetSeenMiddle());

    private async Task GoOn()
    {
        if (Lost.Any(static lost => lost.Node.Get<LoosePiece>()!.Place is null))
        {
            ReopenTurn();
            return;
        }
        await SoundLoader.Quiet(Visit);
        foreach (var runner in runners.OrderBy(static runner => runner.Number))
        {
            runner.Node.Pulse(1.15f);
            await Pause(0.25f);
        }
        _steps?.Destroy();
        _steps = null;
        SoundLoader.PlaySfxFromKey(end);
        await Pause(1);
        await Say(farewell);
        await Pause(1);
        // The last row stays to be seen.
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(Scripts.MN654_SoundKey.stageClear);
            Travel(AwaySeconds, Ease.InQuad);
            await Pause(SecondsToWave);
        }
        CompleteStage();
    }
}
