namespace Tovana.Contents.Math.Filling;

/// <summary>
/// Some blocks are missing to ten. The child touches the other number, which falls apart, and carries the part that is missing to its place:
/// so it is ten and some more.
/// </summary>
public abstract class FillTenStage : StageBase, IKnowsNextMoves
{
    private const int ResultPart = 4;
    private const float Swelling = 1.15f, PartSeconds = 0.8f, CountSeconds = 0.6f, PointSeconds = 0.7f, LookSeconds = 1, Apart = 50, MarkSeconds = 0.95f, MarkFrom = 0.9f, MarkBeside = 68, GrabMargin = 100, DigitToTouch = 120;

    public FillTenRound round = null!;

    /// <summary>The whole sum.</summary>
    public Formula upNumber = null!;

    /// <summary>The blocks that become ten, and those that fall apart, each with its number.</summary>
    public Blocks filled = null!, split = null!;

    public Numeral filledNumber = null!, splitNumber = null!;

    /// <summary>The frame of those that fall apart, with all that is in it.</summary>
    public Node splitRoot = null!;

    /// <summary>They mark the empty places.</summary>
    public IReadOnlyList<Node> blanks = [];

    public DropPlace gap = null!;

    /// <summary>Where the part waits to be carried.</summary>
    public Vector2 waiting;

    public SkeletonRenderer friend = null!;
    public ParticleSystem particle = null!, correctParticle = null!;

    private Node? _part;

    /// <summary>The blocks that are carried, and their number.</summary>
    private Node[] _carried = [];
    private Node? _mark;
    private int _touchesInVain;

    /// <summary>There is one part and one place for it: the hand gives nothing away.</summary>
    protected FillTenStage() => firstHelp = 3;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract && _part is null ? [new Move.Tap(split.Node)] : [];

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        WhenTapped(split.Node, OnSplitTapped);
        // "Touch the four!" can mean the one in the sum, too.
        var digit = upNumber.Parts[round.SplitsFirst ? 0 : 2];
        digit.Area(new(DigitToTouch));
        WhenTapped(digit, OnSplitTapped);
        WhenTapped(gap.Node, OnFilledTapped);
        friend.State.PlayOnce("greeting");
        await Say(round.Hello);
        if (BringsBlocks)
        {
            foreach (var block in filled.Ones.Concat(split.Ones))
                block.PopUp(MarkSeconds);
            await Pause(LookSeconds);
        }
        var numbers = new[] { (filledNumber, round.Filled), (splitNumber, round.Split) };
        foreach (var (mark, number) in round.SplitsFirst ? numbers.Reverse() : numbers)
        {
            mark.Node.PopUp(MarkSeconds, MarkFrom);
            await Pause(MathF.Max(PartSeconds, SpokenNumber.Say(number)));
        }
        await Pause(LookSeconds);
        await Explain(round.Missing, filled.Node);
        foreach (var (i, blank) in blanks.Index())
        {
            blank.IsSwitchedOn = true;
            Mark(blank);
            await Pause(MathF.Max(CountSeconds, SpokenNumber.Say(i + 1)));
        }
        await Pause(LookSeconds);
        Swell(split.Ones);
        AddEdges(split.Node, split.Ones);
        GiveTask(round.Touch);
        while (true)
        {
            await Pause(BeckonSeconds);
            if (_part is not null)
                return;
            Swell(split.Ones);
        }
    }

    /// <summary>The blocks swell every so many seconds until they are touched.</summary>
    protected virtual float BeckonSeconds => 7;

    /// <summary>Whether the frames are empty at first.</summary>
    protected virtual bool BringsBlocks => false;

    /// <summary>So long one hears what the ten and the rest make before the rest joins the ten.</summary>
    protected virtual float JoinsAfter => 0;

    /// <summary>Shows an empty place that is counted.</summary>
    protected virtual void Mark(Node blank) => blank.Pulse(Swelling);

    protected override void OnCreate()
    {
        upNumber.Ask(ResultPart);
        foreach (var late in blanks.Concat([filledNumber.Node, splitNumber.Node]).Concat(BringsBlocks ? filled.Ones.Concat(split.Ones) : []))
            late.IsSwitchedOn = false;
    }

    private void OnSplitTapped()
    {
        if (_part is not null)
        {
            OnFilledTapped();
            return;
        }
        SoundLoader.PlayFromKey(FillTen_SoundKey.mo523_03_dragtouch);
        FallApart().Forget();
    }

    /// <summary>It isn't asked for: those that are to be touched or carried swell, and one hears once more which.</summary>
    private void OnFilledTapped()
    {
        SoundLoader.PlayFromKey(FillTen_SoundKey.mo523_02_back_02_01);
        Swell(_part is null ? split.Ones : _carried);
        // Whoever touches the empty places again hears why it isn't their turn.
        if (_part is null && ++_touchesInVain % 2 == 0)
            SoundLoader.PlayFromKey(FillTen_SoundKey.WaitsForMore);
        else
            AskAgain();
    }

    private async Task FallApart()
    {
        CloseTurn();
        _part = split.Split(round.Lacks);
        SoundLoader.PlayFromKey(FillTen_SoundKey.MM413_pluck_4);
        splitNumber.Roll(round.Rest).Forget();
        await _part.MoveLocalTo(waiting, PartSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        foreach (var edge in split.Node.FindAll<BrightEdge>().ToArray())
            edge.Destroy();
        _carried = [.. _part.Children];
        var area = _part.ExGetSeenArea()!.Value;
        _mark = _part.Picture(Things.Card("", Colors.Yellow, 96, 92), new((area.Size.X / 2) + MarkBeside, 0), order: 13).Node;
        _mark.Words($"{round.Lacks}", new(0, 3), 64, Colors.Ink, order: 14);
        _mark.PopUp(MarkSeconds, MarkFrom);
        // First the whole, and then its parts with their words.
        var said = Pause(SoundLoader.PlayFromKey(round.SplitSum));
        await Point(splitNumber.Node, PointSeconds / 2);
        foreach (var part in round.SplitsFirst ? [split.Node, _part] : new[] { _part, split.Node })
            await Point(part, PointSeconds);
        await said;
        _part.Area(area.Size + new Vector2(GrabMargin));
        var piece = _part.Add<LoosePiece>();
        AddEdges(_part, _carried);
        piece.Dropped += Judge;
        piece.Settled += () => Fill().Forget();
        GiveTask(round.Carry);
        ShowStep();
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            Interact!.CanInteract = false;
            SoundLoader.PlayFromKey(FillTen_SoundKey.mo613_11_getcoin01);
            return;
        }
        SoundLoader.PlayFromKey(FillTen_SoundKey.mo523_02_back_02_01);
        MissAndHelp();
        // Whoever has heard the task once more, and doesn't find the place, needs to know what it looks like.
        if (StageResult!.wrongCount.Value % 2 == 0)
            SoundLoader.PlayFromKey(FillTen_SoundKey.LookAbove);
    }

    private async Task Fill()
    {
        foreach (var blank in blanks)
            blank.Destroy();
        var ten = filled.Number + round.Lacks;
        _mark!.Destroy();
        await filled.Take(_carried);
        correctParticle.PlayOnce(filled.Node.Position);
        friend.State.PlayOnce("correct");
        Swell(filled.Ones);
        filledNumber.Roll(ten).Forget();
        await Say(round.TenSum);
        await Pause(LookSeconds);
        await Task.WhenAll(TellRest(), Join());
        correctParticle.PlayOnce(split.Node.Position);
        SoundLoader.PlaySfxFromKey(FillTen_SoundKey.mn607_07_marimba);
        await Pause(PointSeconds);
        await TellSum();
        friend.State.Set(0, "clear", loop: true);
        particle.PlayOnce();
        await CompleteStage(FillTen_SoundKey.MM413_cleaned_up_1);
    }

    /// <summary>The rest comes to the ten.</summary>
    private async Task Join()
    {
        await Pause(JoinsAfter);
        SoundLoader.PlaySfxFromKey(FillTen_SoundKey.MM413_pluck_4);
        splitRoot.MoveBy(new(round.SplitsFirst ? Apart : -Apart, 0), PartSeconds).Ease(Ease.InOutQuad);
        await Pause(LookSeconds);
    }

    private async Task TellRest()
    {
        var groups = round.SplitsFirst ? new[] { (split, splitNumber), (filled, filledNumber) } : [(filled, filledNumber), (split, splitNumber)];
        var seconds = SoundLoader.PlayFromKey(round.RestSum);
        foreach (var (blocks, number) in groups)
        {
            Swell(blocks.Ones);
            number.Node.Pulse(1.3f);
            await Pause(seconds / groups.Length);
        }
        await Pause(PointSeconds);
    }

    /// <summary>Both numbers, and then the answer, which comes with its word.</summary>
    private async Task TellSum()
    {
        var said = Pause(SoundLoader.PlayFromKey(round.Sum));
        await Point(upNumber.Parts[0], PointSeconds);
        await Point(upNumber.Parts[2], PointSeconds);
        upNumber.Show(ResultPart);
        Burst(upNumber.Parts[ResultPart]);
        await Point(upNumber.Parts[ResultPart], PointSeconds);
        await said;
    }

    private Task Point(Node thing, float seconds)
    {
        thing.Pulse(1.25f, PointSeconds);
        return Pause(seconds);
    }

    /// <summary>As long as all of them can be touched or carried together.</summary>
    private static void AddEdges(Node whole, IEnumerable<Node> blocks)
    {
        foreach (var block in blocks.ToArray())
            BrightEdge.Add(whole, look: block.Find<SpriteRenderer>());
    }

    private static void Swell(IEnumerable<Node> blocks)
    {
        foreach (var block in blocks)
            block.Pulse(Swelling);
    }
}
