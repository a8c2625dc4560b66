namespace Tovana.Modules.Coloring;

/// <summary>
/// A white picture in pieces with numbers, and tools that paint certain numbers. The child takes a tool to a piece, or touches first the tool and then
/// the piece. The stage ends when all is painted.
/// </summary>
public abstract class ColorStage : StageBase
{
    public PaintPicture picture = null!;

    /// <summary>The number of each piece.</summary>
    public int[] numbers = [];
    public PaintTool[] tools = [];

    protected PaintTool? Picked => Array.Find(tools, static tool => tool.IsPicked);

    /// <summary>How long a piece is painted.</summary>
    protected virtual float PaintSeconds => 1.7f;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var (i, piece) in picture.Pieces.Index())
        {
            piece.Node.GetOrAdd<DropPlace>().Takes = dropped => !piece.IsPainted && dropped.Node.Get<PaintTool>() is { } tool && tool.Fits(numbers[i]);
            WhenTapped(piece.Node, () => TouchPiece(piece, i));
        }
        foreach (var tool in tools)
        {
            tool.piece.Tapped += _ => Pick(tool);
            tool.piece.Dropped += drop => Judge(tool, drop);
        }
        Run().Forget();
    }

    protected override void OnCreate()
    {
        var isLong = numbers.Any(static number => number > 9);
        foreach (var (i, piece) in picture.Pieces.Index())
        {
            piece.Number.Text = $"{numbers[i]}";
            if (isLong)
                piece.Number.Style = piece.Number.Style with { Size = piece.Number.Style.Size * 0.8f };
            piece.Node.GetOrAdd<DropPlace>().Spot = null;
        }
    }

    /// <summary>Says the task.</summary>
    protected abstract Task Tell();

    /// <summary>Whether a tool is used up after one piece.</summary>
    protected abstract bool IsUsedUp { get; }

    /// <summary>Told of a tool that the child has touched.</summary>
    protected virtual void OnPick(PaintTool tool) { }

    protected abstract void PlayWrong();

    protected abstract void PlayBrush();

    /// <summary>All is painted.</summary>
    protected abstract Task Finish();

    private async Task Run()
    {
        await Tell();
        OpenTurn();
    }

    /// <summary>Only one is picked; a second touch puts it back.</summary>
    private void Pick(PaintTool tool)
    {
        Interact!.ClickInteraction();
        var isPicked = !tool.IsPicked;
        Picked?.Pick(false);
        tool.Pick(isPicked);
        if (isPicked)
            OnPick(tool);
    }

    private void TouchPiece(PaintedPiece piece, int i)
    {
        if (Picked is { } tool && tool.Fits(numbers[i]) && !piece.IsPainted)
            Paint(tool, piece, numbers[i]).Forget();
        else if (Picked is null)
            HintTools();
        else
            Fail(piece.Node);
    }

    /// <summary>A piece alone can't be painted.</summary>
    private void HintTools()
    {
        foreach (var tool in tools.Where(static tool => tool.Node.IsSwitchedOn))
            tool.look.Pulse(1.1f);
        PlayWrong();
    }

    private void Judge(PaintTool tool, Drop drop)
    {
        if (drop.IsRight && drop.Place?.Node.Get<PaintedPiece>() is { } piece)
        {
            tool.piece.GoHome().Forget();
            Paint(tool, piece, numbers[picture.Pieces.ToList().IndexOf(piece)]).Forget();
        }
        else
            Fail(tool.look);
    }

    private void Fail(Node shaken)
    {
        PlayWrong();
        shaken.ShakePlace(new(18, 0));
        MissAndHelp();
    }

    private async Task Paint(PaintTool tool, PaintedPiece piece, int number)
    {
        Interact!.CanInteract = false;
        Hit();
        tool.look.IsSwitchedOn = false;
        if (IsUsedUp)
            tool.Pick(false);
        var said = SpokenNumber.Say(number);
        PlayBrush();
        var brush = Node.Picture(tool.brush, default, 260, order: 200).Node;
        brush.Position = piece.Node.Position + new Vector3(90, 110, 0);
        brush.MoveBy(new(-130, -70), 0.28f).BackAndForth((int)(PaintSeconds / 0.28f));
        piece.Paint(tool.color).Forget();
        await Pause(MathF.Max(PaintSeconds, said));
        brush.Destroy();
        tool.look.IsSwitchedOn = true;
        tool.Node.IsSwitchedOn = !IsUsedUp;
        if (picture.IsPainted)
            await Finish();
        else
            Interact.CanInteract = true;
    }
}
