namespace Tovana.Contents.Math.Polygons;

/// <summary>Boxes ride in on a belt, one after the other. The child fills their lids with shapes, and they ride out.</summary>
public sealed class LidStage : ShapesStage
{
    private const float BeltWay = 1700, RideSeconds = 2;

    public Belt belt = null!;
    public LidBox[] boxes = [];

    /// <summary>Who wants the boxes.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>The keys of what the friend says at first and at the end, if anything.</summary>
    public string opening = "", closing = "";

    /// <summary>The key of the sound when a lid is full.</summary>
    public string full = Polygons_SoundKey.mm412_03_complete_02;

    private int _box;

    private LidBox Current => boxes[_box];

    protected override bool HoldsTurn => Current.IsFull;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var box in boxes)
            box.Node.LocalPosition += new Vector3(BeltWay, 0, 0);
    }

    protected override async Task Appear()
    {
        await Bring();
        await Ask(opening);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.c0263_11_blockfail);
        friend.State.PlayOnce("wrong");
        var sides = choice.Get<PolygonPiece>()!.shape.Sides;
        // What is looked for was only let go beside the lid: "Find them!" alone would sound as if it were another one.
        if (IsBeside && Current.MissingSides.Contains(sides))
        {
            await Say(RestOf(Current.task, IsBegun) ?? Current.task);
            return;
        }
        await Say(Polygons_SoundKey.Has.Of(sides));
        var wanted = Polygons_SoundKey.LooksFor(Current.MissingSides);
        // Whoever brings the shape of the whole lid has looked well.
        await Say(wanted == Polygons_SoundKey.Wants3or4 && sides == Current.Sides ? Polygons_SoundKey.LikeWholeLid : wanted);
    }

    protected override async Task Correct(Node choice)
    {
        await Lay(choice);
        if (!Current.IsFull)
            return;
        await Finish();
        await TakeAway();
        friend.State.Set(0, "idle", loop: true);
        _box++;
        await Bring();
        await Ask("");
    }

    protected override async Task StageClear(Node choice)
    {
        await Lay(choice);
        await Finish();
        friend.State.PlayOnce("greeting", then: "smile");
        await Say(closing);
        await TakeAway();
        if (!IsLastStage)
            SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mo617_xylophone_2);
    }

    private async Task Lay(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.d0262_04_smalldown);
        Burst(choice.Get<LoosePiece>()!.Place!.Node);
        friend.State.PlayOnce("smile");
        await Pause(0.3f);
        choice.Pulse(1.08f);
    }

    private async Task Finish()
    {
        Current.isOpen = false;
        foreach (var rest in Current.pieces.Where(static piece => piece.Get<LoosePiece>()!.Place is null))
            rest.ExFadeActive(false, 0.5f);
        await Pause(0.8f);
        SoundLoader.PlaySfxFromKey(full);
        friend.State.PlayOnce("clear", then: "smile");
        await Explain(Current.ending, Current.Node);
    }

    private Task Bring()
    {
        belt.Carry(Current.Node);
        return Ride(-BeltWay);
    }

    /// <summary>What is full leaves where it came from.</summary>
    private Task TakeAway() => Ride(BeltWay);

    private Task Ride(float way) => belt.Run(way, RideSeconds).Heard(Polygons_SoundKey.c0662_cranehook_2);

    private async Task Ask(string story)
    {
        Current.isOpen = true;
        await ShowChoices(Polygons_SoundKey.C0562_pop_up_object_2, Current.pieces);
        TellAndAsk(story, Current.task);
    }
}
