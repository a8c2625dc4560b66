namespace Tovana.Contents.Math.MS409;

/// <summary>Three shapes come by with their wagons, and each takes along those who have as many sides.</summary>
public sealed class MS409_Stage : ShapesStage
{
    public Wagon[] wagons = [];

    private int _wagon;

    private Wagon Current => wagons[_wagon];

    protected override bool HoldsTurn => !Current.Place.IsFree;

    protected override async Task Appear()
    {
        await Task.WhenAll(ShowChoices(Polygons_SoundKey.C0562_pop_up_object_2), Current.Come());
        Ask();
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.c0263_11_blockfail);
        Current.Regret();
        var sides = choice.Get<LivingShape>()!.Friend.Corners.Count;
        // Who may come along was only let go beside the wagon: "Find them!" alone would sound as if it were another one.
        if (sides == Current.Sides)
        {
            await Say(RestOf(Current.task, IsBegun) ?? Current.task);
            return;
        }
        await Say(Polygons_SoundKey.Has.Of(sides));
        await Say(Polygons_SoundKey.Wants.Of(Current.Sides));
    }

    protected override async Task Correct(Node choice)
    {
        if (Current.Place.IsFree)
            Current.Cheer();
        await Sit(choice);
        if (Current.Place.IsFree)
            return;
        await Leave();
        _wagon++;
        await Current.Come();
        Ask();
    }

    protected override async Task StageClear(Node choice)
    {
        await Sit(choice);
        HideOthers(choice);
        Node.Effect(Particles.Firework, at: new(0, 230), order: 60).PlayOnce();
        await Leave();
    }

    private void Ask() => TellAndAsk(Current.greeting, Current.task);

    private async Task Sit(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.d0262_04_smalldown);
        choice.Get<LivingShape>()!.Figure.State.PlayOnce("smile");
        Burst(choice);
        await Pause(0.6f);
    }

    private async Task Leave()
    {
        Current.Cheer();
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mm412_03_complete_02);
        await Say(Current.ending);
        await Current.Leave();
    }
}
