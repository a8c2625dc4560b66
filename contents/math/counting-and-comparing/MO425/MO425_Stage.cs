namespace Tovana.Contents.Math.MO425;

/// <summary>The child covers all squares of a picture with two of three pieces, and the picture appears.</summary>
public sealed class MO425_Stage : AskingStage, IKnowsNextMoves
{
    private const int FirstHelp = 3;
    private const float SlideSeconds = 0.15f, ShakeSeconds = 0.5f, LookSeconds = 2.4f;

    public MO425_DragBlock[] blocks = [];

    /// <summary>All squares, and where they lie.</summary>
    public Cells whole = null!;

    public Node slot = null!;

    public DropPlace place = null!;

    /// <summary>What is hidden.</summary>
    public Picture picture = null!;

    /// <summary>How large it is, measured by the shorter side of all squares.</summary>
    public float pictureSize = 1;

    /// <summary>How many squares there are.</summary>
    public Node pictureNumberTf = null!;

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    private readonly List<(MO425_DragBlock Block, Cells Cells)> _contained = [];

    /// <summary>The numbers of two pieces whose sum the child has heard, the smaller one first.</summary>
    private readonly HashSet<(int, int)> _told = [];

    /// <summary>How often in a row a piece was let go beside the picture.</summary>
    private int _beside;

    private IEnumerable<MO425_DragBlock> Loose => blocks.Where(static block => block.IsLoose);

    /// <summary>The squares that nothing covers yet.</summary>
    private (int X, int Y)[] Free => [.. whole.All.Except(_contained.SelectMany(static one => one.Cells.All))];

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!Interact!.CanInteract)
            return [];
        var lying = _contained.Select(static one => one.Block).FirstOrDefault();
        return (lying is null ? blocks[0] : Loose.FirstOrDefault(block => block.cells.HasShapeOf(Free))) is { } next
            ? [new Move.Drag(next.Node, slot)]
            : [];
    }

    /// <summary>A piece that doesn't complete what lies there.</summary>
    IEnumerable<Move> IKnowsNextMoves.Mistakes() =>
        Interact!.CanInteract && _contained.Count > 0 && Loose.FirstOrDefault(block => !block.cells.HasShapeOf(Free)) is { } wrong ? [new Move.Drag(wrong.Node, slot)] : [];

    /// <summary>Nothing counts before all is covered. Whoever has laid a piece that nothing can complete isn't asked for the rest.</summary>
    protected override bool IsBegun => _contained.Count > 0 && Loose.Any(block => block.cells.HasShapeOf(Free));

    protected override bool RingsAtEnd => true;

    /// <summary>One piece is too many.</summary>
    protected override IEnumerable<Node> Choices => Loose.Select(static block => block.Node);

    protected override async Task Run()
    {
        foreach (var block in blocks)
            block.Node.PopUp();
        await Pause(1);
        GiveTask(task, pictureNumberTf);
        if (IsFirstStage)
            ShowStep(Demonstrate);
    }

    /// <summary>The hand brings both right pieces, unless the child is faster.</summary>
    private async Task Demonstrate(CancellationToken token)
    {
        foreach (var block in blocks[..2])
            await HandGuideUtils.Show(shareData!.HandGuide, new Move.Drag(block.Node, slot))!.SequenceToUniTask(token);
    }

    protected override void OnCreate()
    {
        place.Room = blocks.Length;
        place.Spot = null;
        // What belongs there is found out with the second piece.
        place.Wants = static _ => false;
        foreach (var block in blocks)
        {
            block.KeepHome();
            block.Node.IsSwitchedOn = false;
            block.OnBeginDragEvent += (_, _) =>
                SoundLoader.PlayFromKey(MO425_SoundKey.mo503_03_touch);
            block.Dropped += _ => Lay(block).Forget();
            block.Slipped += _ =>
            {
                SoundLoader.PlayFromKey(MO425_SoundKey.mo523_02_back_02_01);
                if (++_beside % FirstHelp == 0)
                    HelpBeside().Forget();
            };
        }
    }

    /// <summary>A piece glides to free squares of its shape: to its own ones, if it can.</summary>
    private async Task Lay(MO425_DragBlock block)
    {
        CloseTurn();
        _beside = 0;
        if (PlaceFor(block) is not { } cells)
        {
            await StartOver(block, Refuse(block));
            return;
        }
        _contained.Add((block, cells));
        block.Cover(cells.Part(picture, whole, pictureSize));
        await block.Node.MoveTo(slot.ToWorld(new Vector3(cells.Middle - whole.Middle, 0)), SlideSeconds).Finished(Visit);
        var isWhole = _contained.Sum(static one => one.Cells.All.Length) == whole.All.Length;
        SoundLoader.PlayFromKey(isWhole ? MO425_SoundKey.mn607_07_marimba : MO425_SoundKey.mn509_02_objectdrop);
        if (isWhole)
            await Finish();
        else if (_contained.Count == 1)
        {
            ReopenTurn();
            AskForOther(() => _contained.Exists(one => one.Block == block)).Forget();
        }
        else
            await StartOver(block, Pause(LookSeconds));
    }

    private async Task Refuse(MO425_DragBlock block)
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MO425_SoundKey.c0361_12_blockfail);
        await block.Node.ShakePlace(new(12, 0), ShakeSeconds).Finished(Visit);
        block.GoHome().Forget();
    }

    /// <summary>These two don't make the picture: the child hears what they make, and all pieces go home.</summary>
    /// <param name="last">The piece that was laid last.</param>
    /// <param name="seen">What is seen meanwhile.</param>
    private async Task StartOver(MO425_DragBlock last, Task seen)
    {
        var needsHelp = Miss();
        ShowNumbers();
        // Whoever has seen enough needn't hear it out.
        var reason = await Reason(last);
        SoundLoader.PlayFromKey(reason);
        await seen;
        foreach (var (block, _) in _contained)
        {
            block.Uncover();
            block.GoHome().Forget();
        }
        _contained.Clear();
        if (reason != MO425_SoundKey.TooMany)
            pictureNumberTf.Pulse(1.3f, 0.8f);
        SoundLoader.PlayFromKey(MO425_SoundKey.mo523_02_back_02_01);
        await Pause(ShakeSeconds);
        ReopenTurn();
        if (needsHelp || Misses == FirstHelp)
            CallRight();
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    /// <summary>
    /// "Two and one make three. But there are four squares!", from the left. Whoever lays the same two again hears which piece to look for. Where the number is right the
    /// shape isn't.
    /// </summary>
    private async Task<string> Reason(MO425_DragBlock last)
    {
        int[] numbers = [.. _contained.Select(static one => one.Block).Append(last).Distinct().OrderBy(static block => block.Node.Position.X).Select(static block => block.cells.All.Length)];
        if (numbers.Length < 2 || numbers.Sum() == whole.All.Length)
            return MO425_SoundKey.TooMany;
        var sum = Formula.Sum(numbers[0], numbers[1]);
        if (_told.ExIsSecondTime((numbers.Min(), numbers.Max())))
            return numbers.Sum() < whole.All.Length ? MO425_SoundKey.LargerPiece : MO425_SoundKey.SmallerPiece;
        await Formula.Learn([sum]);
        return await SoundLoader.Join(sum, MO425_SoundKey.Squares.Of(whole.All.Length));
    }

    /// <summary>Of the pieces in the picture, as soon as one hears what they make.</summary>
    private void ShowNumbers()
    {
        foreach (var (block, _) in _contained)
            block.dragNumberObject.PopUp();
    }

    /// <summary>Whoever lets go beside the picture again and again sees which pieces can cover it, and where they go.</summary>
    private async Task HelpBeside()
    {
        CallRight();
        // The hand that only shows how things are carried gives way to it.
        await Wait.NextFrame(Visit);
        ShowStep();
    }

    private void CallRight()
    {
        foreach (var block in blocks.Where(block => block.IsLoose && CanCover(block)))
            block.Node.Pulse(1.1f, 1, 2);
    }

    /// <summary>Whether it is one of the two that make the picture, or just like one of them.</summary>
    private bool CanCover(MO425_DragBlock block) => blocks[..2].Any(right => block.cells.HasShapeOf(right.cells.All));

    private async Task Finish()
    {
        Hit();
        await Pause(1);
        var told = Say(sum);
        foreach (var (block, _) in _contained.OrderBy(static one => one.Cells.Middle.X))
        {
            block.dragNumberObject.PopUp();
            await Pause(0.8f);
        }
        pictureNumberTf.Pulse(1.3f, 0.8f);
        await Task.WhenAll(told, Pause(1));
        Node.Effect(Particles.Clear, order: 50).PlayOnce(slot.Position);
        foreach (var (block, _) in _contained)
            block.dragNumberObject.ExFadeActive(false, 0.4f);
        slot.Pulse(1.1f);
        await CompleteStage(MO425_SoundKey.mn401_02_stageclear);
    }

    /// <summary>The nearest squares from which another piece can complete the picture, if there are any.</summary>
    private Cells? PlaceFor(MO425_DragBlock block)
    {
        var free = Free;
        Cells[] places = [.. Enumerable.Range(-5, 11).SelectMany(static x => Enumerable.Range(-2, 5).Select(y => (X: x, Y: y)))
            .OrderBy(static step => System.Math.Abs(step.X) + System.Math.Abs(step.Y))
            .Select(step => block.cells.Move(step.X, step.Y))
            .Where(cells => cells.All.All(free.Contains))];
        return places.FirstOrDefault(cells => Loose.Any(other => other != block && other.cells.HasShapeOf([.. free.Except(cells.All)])))
            ?? places.MinBy(cells => Vector3.Distance(slot.ToWorld(new Vector3(cells.Middle - whole.Middle, 0)), block.Node.Position));
    }
}
