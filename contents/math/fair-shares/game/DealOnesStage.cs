namespace Tovana.Contents.Math.FairShares;

/// <summary>The things lie about: the child deals them out one by one. Whoever has enough takes no more.</summary>
public sealed class DealOnesStage : DealStage
{
    public LoosePiece[] things = [];

    /// <summary>The example has begun it.</summary>
    protected override bool IsBegun => true;

    protected override void OnCreate()
    {
        foreach (var thing in things)
            Carry(thing);
    }

    protected override async Task Open()
    {
        await base.Open();
        await Explain(task, [.. things.Select(static thing => thing.Node)]);
        foreach (var (plate, thing) in plates.Zip(things))
            await Demonstrate(thing, plate.Place!);
    }

    /// <summary>A full plate takes no more.</summary>
    protected override string WhyNot(LoosePiece piece) =>
        Array.Exists(plates, plate => !plate.Place!.IsFree && plate.Place.Covers(piece.Node.ExGetSeenMiddle())) ? FairShares_SoundKey.enough : "";

    protected override async Task<bool> Receive(LoosePiece piece, DropPlace place)
    {
        var plate = place.Node.Get<Plate>()!;
        plate.Keep(piece.Node);
        Thank(plate);
        await Pause(SpokenNumber.Say(plate.Things.Count));
        return Array.TrueForAll(plates, static plate => !plate.Place!.IsFree);
    }
}
