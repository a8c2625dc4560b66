namespace Tovana.Contents.Math.FairShares;

/// <summary>How often does the number fit? Groups are taken away one by one, and counted.</summary>
public abstract class GroupsStage : ShareStage
{
    public Pile pile = null!;

    public DropPlace place = null!;

    /// <summary>How many things are left, and how many groups are served.</summary>
    public CountCard left = null!, served = null!;

    /// <summary>The keys: who is here, how many things there are, and what came of giving them away.</summary>
    public string who = "", what = "", ending = "";

    private int _served;

    protected IReadOnlyList<Bundle> Groups => pile.Groups;

    protected int Size => Groups[0].Items.Count;

    protected override void OnCreate()
    {
        left.Node.IsSwitchedOn = served.Node.IsSwitchedOn = false;
        place.Room = Groups.Count;
        place.Spot = null;
        foreach (var group in Groups)
        {
            Carry(group.Node.Add<LoosePiece>());
            group.Node.IsSwitchedOn = false;
        }
    }

    /// <summary>Whom the first line is about.</summary>
    protected abstract IReadOnlyList<Node> Hosts { get; }

    protected override async Task Open()
    {
        await Explain(who, Hosts);
        left.Node.PopUp();
        served.Node.PopUp();
        await Present();
        await ShowTask(Groups[0].Items, Groups[0].Node.Get<LoosePiece>()!, place);
    }

    /// <summary>One sees how many there are.</summary>
    protected virtual Task Present() => BringIn(what, [.. Groups.Select(static group => group.Node)]);

    protected override async Task<bool> Receive(LoosePiece piece, DropPlace place)
    {
        var count = ++_served;
        Burst(piece.Node);
        // What is left of it mustn't lie over another group.
        piece.Node.Get<Collider>()!.Enabled = false;
        left.Show(LeftAfter(count));
        served.Show(count);
        await Serve(piece.Node.Get<Bundle>()!, count);
        return count == Groups.Count;
    }

    /// <summary>How many things are there when so many groups are served.</summary>
    protected virtual int LeftAfter(int count) => (Groups.Count - count) * Size;

    /// <summary>Something happens with a group, which is counted.</summary>
    protected abstract Task Serve(Bundle group, int count);
}
