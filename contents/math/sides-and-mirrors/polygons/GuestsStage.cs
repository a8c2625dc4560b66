namespace Tovana.Contents.Math.Polygons;

/// <summary>Five shapes side by side, and something for each of them: the child gives everybody what has as many sides.</summary>
public sealed class GuestsStage : ShapesStage
{
    private const float FarAway = 1900, RideSeconds = 2.5f;

    public Guest[] guests = [];

    /// <summary>What they ride in, if anything: it brings them, and takes them away with their things.</summary>
    public Node? train;

    /// <summary>The keys of what is said at first, as the task, and at the end.</summary>
    public string opening = "", task = "", ending = "";

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var guest in guests)
            StaysHere(guest.Node);
        if (train is not null)
            train.LocalPosition -= new Vector3(FarAway, 0, 0);
    }

    protected override async Task Appear()
    {
        if (train is not null)
            await Task.WhenAll(Ride(train, Ease.OutSine), Say(opening));
        else
            await Say(opening);
        await ShowChoices(Polygons_SoundKey.C0562_pop_up_object_2);
        BeginTask(task);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.c0263_11_blockfail);
        var sides = choice.Get<PolygonPiece>()!.shape.Sides;
        await Say(Polygons_SoundKey.Has.Of(sides));
        await Say(sides == 0 ? Polygons_SoundKey.WhoIsRound : Polygons_SoundKey.WhoElse);
    }

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.d0262_04_smalldown);
        var guest = guests.First(guest => guest.Place == choice.Get<LoosePiece>()!.Place);
        Burst(guest.Place.Node);
        guest.Figure.State.PlayOnce("correct");
        await Say(Polygons_SoundKey.Name(guest.Sides));
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        foreach (var guest in guests)
            guest.Figure.State.Set(0, "clear", loop: true);
        foreach (var thing in choices)
            thing.Pulse(1.2f, 0.6f, 8);
        await Say(ending);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mo617_xylophone_2);
        if (train is not null)
            await Ride(train, Ease.InSine);
        else
            await Pause(1);
    }

    private async Task Ride(Node wagons, Ease ease)
    {
        var fronts = wagons.FindAll<Ride>().Select(static wagon => wagon.Front).ToArray();
        foreach (var front in fronts)
            front.State.Set(0, "move", loop: true);
        wagons.MoveBy(new(FarAway, 0), RideSeconds).Ease(ease);
        await Pause(RideSeconds).Heard(Polygons_SoundKey.rolls);
        foreach (var front in fronts)
            front.State.Set(0, "idle", loop: true);
    }
}
