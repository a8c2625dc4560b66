namespace Tovana.Contents.Math.FairShares;

/// <summary>How often does the number fit? Groups are taken away one by one, and counted.</summary>
public abstract class GroupsStage : ShareStage
{
    public Pile pile = null!;

    public DropPlace place = null!;

    /// <summary>How many things are left, and how many groups are served.</summary>
    public CountCard left = null!, served = null!;

    /// <summary>The keys: who is here, how many things there are, what to do with them, and what came of it.</summary>
    public string who = "", what = "", task = "", ending = "";

    protected IReadOnlyList<Bundle> Groups => pile.Groups;

    private int Size => Groups[0].Items.Count;

    protected override void OnCreate()
    {
        place.Room = Groups.Count;
        place.Spot = null;
        foreach (var group in Groups)
            Carry(group.Node.Add<LoosePiece>());
    }

    /// <summary>Whom the first line is about.</summary>
    protected abstract IReadOnlyList<Node> Hosts { get; }

    protected override async Task Open()
    {
        await Explain(who, Hosts);
        left.Node.Pulse(1.2f);
        await Explain(what, pile.Shown);
        await Explain(task, Groups[0].Items);
        await Demonstrate(Groups[0].Node.Get<LoosePiece>()!, place);
    }

    protected override async Task<bool> Receive(LoosePiece piece, DropPlace place)
    {
        var count = place.Pieces.Count;
        left.Show((Groups.Count - count) * Size);
        served.Show(count);
        var comeMore = pile.Refill(count);
        await Serve(piece.Node.Get<Bundle>()!, count);
        if (comeMore)
            await Refilled();
        return count == Groups.Count;
    }

    /// <summary>More groups have come into the tray.</summary>
    protected virtual Task Refilled() => Task.CompletedTask;

    /// <summary>Something happens with a group, which is counted.</summary>
    protected abstract Task Serve(Bundle group, int count);
}
