namespace Tovana.Contents.Math.FairShares;

/// <summary>Many things for all friends: they are dealt out until nothing is left, and everybody has the same number.</summary>
public abstract class DealStage : ShareStage
{
    private const float Nearer = 170, ComeSeconds = 0.6f;

    public Plate[] plates = [];

    /// <summary>How many things there are.</summary>
    public CountCard total = null!;

    /// <summary>The keys: who is here, what to do with all these things, and how many each has got.</summary>
    public string who = "", task = "", ending = "";

    protected abstract IReadOnlyList<Node> Waiting { get; }

    protected override async Task Open()
    {
        await Explain(who, [.. friends.Select(static friend => friend.Node)]);
        total.Node.Pulse(1.2f);
        await Explain(task, Waiting);
    }

    /// <summary>All things, all friends, one friend, and what it has.</summary>
    protected override async Task Close()
    {
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        // They come nearer, to where the tray was.
        foreach (var one in friends.Select(static friend => friend.Node).Concat(plates.Select(static plate => plate.Node)))
            one.MoveBy(new(0, -Nearer), ComeSeconds);
        await Say(FairShares_SoundKey.kr_good_01_2);
        await Explain(ending, [total.Node, .. plates.Select(static plate => plate.Node)]);
        await CountAloud(plates[0].Things);
    }
}
