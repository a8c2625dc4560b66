namespace Tovana.Contents.Math.Comparing;

/// <summary>The child shares out what lies on the board between two places, and may change its mind.</summary>
public abstract class CarryStage : CompareStage
{
    private const float OutOfSight = 400, RiseSeconds = 0.5f;

    public BoardPiece[] pieces = [];
    public DropPlace[] places = [];

    /// <summary>How far apart they lie.</summary>
    public float apart = Board.Apart;

    /// <summary>What they lie on. It comes up when all else is there.</summary>
    public Node board = null!;

    /// <summary>The key of what is heard when something is taken.</summary>
    public string takeKey = "";

    private IEnumerable<Node> Offered => pieces.Where(static piece => piece.start is null && piece.Node.IsSwitchedOn).Select(static piece => piece.Node).Prepend(board);

    protected override bool IsDone => Array.TrueForAll(pieces, static piece => piece.Place is not null);

    protected override async Task Run()
    {
        foreach (var piece in pieces)
            if (piece.start is { } place)
                piece.Stand(place);
        foreach (var piece in pieces)
            piece.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(takeKey);
        foreach (var place in places)
            place.Wants = piece => place.Takes(piece) && piece is BoardPiece { IsTakenBack: false };
        Board.KeepTogether(pieces, apart);
        Node[] offered = [.. Offered];
        await Arrive();
        SoundLoader.PlaySfxFromKey(GardenHelp_SoundKey.Board);
        await Task.WhenAll(offered.Select(thing => thing.MoveBy(new(0, OutOfSight), RiseSeconds).Ease(Ease.OutBack).Finished(Visit)));
        Listen(pieces);
        GiveTask(task);
        // One sees what there is to build.
        foreach (var (place, side) in places.Zip(new[] { sides.First, sides.Second }))
            if (Array.Exists(pieces, piece => place.Takes(piece)))
                Comparison.Swell(side);
        ShowStep();
    }

    protected override void OnCreate()
    {
        foreach (var thing in Offered)
            thing.LocalPosition -= new Vector3(0, OutOfSight, 0);
    }

    /// <summary>What only came back to its place has changed nothing.</summary>
    protected sealed override Task OnSettled(LoosePiece piece) => ((BoardPiece)piece).IsBack ? Task.CompletedTask : OnBrought();

    /// <summary>The child has put something into its place.</summary>
    protected virtual Task OnBrought() => Tell();

    /// <summary>What happens before the board comes up, and the task with it.</summary>
    protected virtual Task Arrive() => Task.CompletedTask;
}
