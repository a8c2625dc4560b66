namespace Tovana.Contents.Math.FairShares;

/// <summary>The things lie about: the child deals them out one by one. Whoever has enough takes no more.</summary>
public sealed class DealOnesStage : DealStage
{
    public LoosePiece[] things = [];

    /// <summary>The key of how many there are.</summary>
    public string what = "";

    /// <summary>Whether the hand also shows the child its first move, after those that it has made itself.</summary>
    public bool showsFirst;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var thing in things)
        {
            Carry(thing);
            thing.Node.IsSwitchedOn = false;
        }
    }

    protected override async Task Open()
    {
        await base.Open();
        total.Node.PopUp();
        Node[] all = [.. things.Select(static thing => thing.Node)];
        await BringIn(what, all);
        await ShowTask(all, things[0], plates[0].Place!);
        foreach (var (plate, thing) in plates.Zip(things).Skip(1))
            await Demonstrate(thing, plate.Place!);
    }

    protected override void Begin()
    {
        base.Begin();
        if (showsFirst)
            ShowStep();
    }

    protected override DropPlace? PlaceBeside(LoosePiece piece) => plates.MinBy(plate => Vector3.Distance(plate.Node.Position, piece.Node.Position))?.Place;

    protected override async Task<bool> Receive(LoosePiece piece, DropPlace place)
    {
        var plate = place.Node.Get<Plate>()!;
        if (!isTakenInSilence)
            Burst(piece.Node);
        plate.Keep(piece.Node);
        Thank(plate);
        var (said, isDone) = (SpokenNumber.Say(plate.Things.Count), plates.Sum(static plate => plate.Things.Count) == things.Length);
        // The next number cuts this one off.
        await Pause(isDone ? said : 0);
        return isDone;
    }
}
