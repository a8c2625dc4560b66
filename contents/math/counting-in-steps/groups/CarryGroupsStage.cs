namespace Tovana.Contents.Math.Groups;

/// <summary>The child carries groups to where they are wanted, and at the end they are counted once more.</summary>
public sealed class CarryGroupsStage : GroupStage
{
    private const float SettleSeconds = 0.5f;

    public GroupPiece[] pieces = [];

    /// <summary>Where they are wanted. Its spots are the places of the groups.</summary>
    public DropPlace showCase = null!;

    /// <summary>Whether new groups come only when all of the first ones are gone.</summary>
    public bool refillsTogether;

    protected override IEnumerable<Bundle> Counted => showCase.Pieces.OfType<GroupPiece>().Select(static piece => piece.things);

    protected override IReadOnlyList<Node> Coming => [.. pieces.Except(pieces.Select(static piece => piece.Next)).Select(static piece => piece!.Node)];

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => 0.5f;

    /// <summary>One sees the stage before it starts.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var piece in pieces)
            piece.Node.IsSwitchedOn = false;
    }

    protected override Task Run()
    {
        foreach (var piece in pieces)
        {
            piece.Dropped += drop => Judge(piece, drop.IsRight).Forget();
            piece.Tapped += pointer =>
            {
                piece.Stir();
                // The groups before had only to be touched.
                if (CountOne(piece.things, pointer.WorldPosition))
                    AskAgain();
            };
        }
        return base.Run();
    }

    protected override async Task Recount()
    {
        foreach (var (i, group) in Counted.Index())
        {
            group.Node.Pulse(1.2f, 0.5f);
            await Pause(ShowNumber(i + 1));
        }
        await Pause(0.4f);
    }

    private async Task Judge(GroupPiece piece, bool isRight)
    {
        if (!isRight)
        {
            SoundLoader.PlaySfxFromKey(Groups_SoundKey.ld401_03_fail);
            MissAndHelp();
            return;
        }
        Accept();
        await Pause(SettleSeconds);
        if (!refillsTogether)
            Bring(piece.Next);
        else if (!pieces.Any(static piece => piece.IsLoose && piece.Node.IsActive))
            foreach (var gone in pieces.Where(static piece => piece.Place is not null))
                Bring(gone.Next);
        await Count(piece.Node);
    }

    private static void Bring(GroupPiece? next)
    {
        if (next is null or { Place: not null })
            return;
        next.Node.PopUp();
    }
}
