namespace Tovana.Contents.Math.Polygons;

/// <summary>Five shapes side by side, and something for each of them: the child gives everybody what has as many sides.</summary>
public sealed class GuestsStage : RuskelStage<RuskelShareData>
{
    public Guest[] guests = [];

    /// <summary>The keys of what is said at first, as the task, and at the end.</summary>
    public string opening = "", task = "", ending = "";

    protected override async Task Appear()
    {
        await Task.WhenAll(Say(opening), ShowChoices(Polygons_SoundKey.C0562_pop_up_object_2));
        await Say(task);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.c0263_11_blockfail);
        await Say(Polygons_SoundKey.Has(choice.Get<PolygonPiece>()!.shape.Sides));
        await Say(Polygons_SoundKey.WhoElse);
    }

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.d0262_04_smalldown);
        var guest = guests.First(guest => guest.Place == choice.Get<LoosePiece>()!.Place);
        guest.Figure.State.PlayOnce("correct");
        await Say(Polygons_SoundKey.Name(guest.Sides));
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mo617_xylophone_2);
        foreach (var guest in guests)
            guest.Figure.State.Set(0, "clear", loop: true);
        await Say(ending);
        await Pause(1);
    }
}
