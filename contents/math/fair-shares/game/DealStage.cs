namespace Tovana.Contents.Math.FairShares;

/// <summary>Many things for all friends: they are dealt out until nothing is left, and everybody has the same number.</summary>
public abstract class DealStage : ShareStage
{
    private const float Nearer = 170, ComeSeconds = 0.6f, LeaveSeconds = 1.6f;

    public Plate[] plates = [];

    /// <summary>What the plates stand on, where that isn't the ground.</summary>
    public Node? table;

    /// <summary>Who gets something where that are no friends.</summary>
    public Node[] hosts = [];

    /// <summary>Where sleds, boats and the like go at the end, with all that is on them.</summary>
    public Vector2 departure;

    /// <summary>The key of what is heard then.</summary>
    public string leaves = "";

    /// <summary>How many things there are, and in the end how many each has got.</summary>
    public CountCard total = null!, share = null!;

    /// <summary>The keys: who is here, and how many each has got.</summary>
    public string who = "", ending = "";

    /// <summary>It comes with the things.</summary>
    protected override void OnCreate() => total.Node.IsSwitchedOn = false;

    protected override Task Open() => Explain(who, [.. plates.Select(static plate => plate.Host)]);

    /// <summary>Whose plate it is likes what came.</summary>
    protected static void Thank(Plate plate)
    {
        if (plate.Host.Get<SkeletonRenderer>() is { } friend)
            friend.State.PlayOnce("correct");
        else
            plate.Host.Pulse();
    }

    /// <summary>All things, all friends, one friend, and what it has.</summary>
    protected override async Task Close()
    {
        foreach (var plate in plates)
            plate.Host.Get<SkeletonRenderer>()?.State.Set(0, "clear", loop: true);
        // They come nearer, to where the tray was.
        Move(new(0, -Nearer), ComeSeconds);
        await Say(FairShares_SoundKey.kr_good_01_2);
        share.Node.PopUp();
        await Explain(ending, [total.Node, share.Node, .. plates.Select(static plate => plate.Node)]);
        await CountAloud(plates[0].Things);
        if (departure == default)
            return;
        SoundLoader.PlaySfxFromKey(leaves);
        Move(departure, LeaveSeconds);
        await Pause(LeaveSeconds);
    }

    private void Move(Vector2 way, float seconds)
    {
        foreach (var one in plates.SelectMany(static plate => new[] { plate.Host, plate.Node }).Append(table).OfType<Node>())
            one.MoveBy(way, seconds).Ease(Ease.InOutQuad);
    }
}
