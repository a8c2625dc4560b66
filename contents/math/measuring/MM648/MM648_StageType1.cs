namespace Tovana.Contents.Math.MM648.Scripts;

/// <summary>Three bottles of all shapes are poured into glasses with marks. Now the child sees which one held the most, or the least.</summary>
public sealed class MM648_StageType1 : MostOrLeastStage<MM648_MeasurementObject>
{
    private const float SignAbove = 62, OutOfSight = -1000, UntilBottles = 1, RiseSeconds = 1;

    /// <summary>So much of a sign, and around it, a finger finds.</summary>
    private static readonly Vector2 s_sign = new(230, 120);

    public MeasuringGlass[] cups = [];

    /// <summary>Where the bottles stand at first.</summary>
    public Vector2[] spawnPositions = [];

    /// <summary>How high each glass is filled.</summary>
    public LevelLine[] displayLines = [];

    public ParticleSystem correctParticle = null!;

    /// <summary>Who looks on from behind the table.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>The key of what the child shall do with the bottles.</summary>
    public string pour = "";

    protected override void React(bool isRight)
    {
        SoundLoader.PlaySfxFromKey(isRight ? MM648_SoundKey.mm646_right_touch : MM648_SoundKey.mm646_wrong_touch);
        friend.State.PlayOnce(isRight ? "clear" : "wrong");
    }

    protected override async Task Run()
    {
        await Pause(UntilBottles);
        SoundLoader.PlaySfxFromKey(MM648_SoundKey.mm647_object);
        foreach (var (thing, place) in Showing.Zip(spawnPositions))
        {
            (thing.Node.IsSwitchedOn, thing.Node.LocalPosition) = (true, new(place.X, OutOfSight, 0));
            // The hand takes the first one: that on the left.
            thing.Node.SiblingIndex = -1;
            thing.Node.MoveLocalYTo(place.Y, RiseSeconds).Ease(Ease.InOutQuad);
        }
        await Pause(RiseSeconds);
        var table = Node.Add<PouringTable>(table =>
        {
            (table.bottles, table.glasses) = ([.. Showing.Select(static thing => thing.dragObject)], cups);
            (table.takeSound, table.placeSound, table.pourSound) = (MM648_SoundKey.mm647_drag_start, MM648_SoundKey.mm647_drag_drop, MM648_SoundKey.mm648_liquid);
            table.poursAlone = true;
            table.Poured = (bottle, glass) => Tell(Array.Find(Showing, thing => thing.dragObject == bottle)!, glass);
        });
        var isPoured = table.PourAll(this, pour, Visit, story: Of(aim));
        // Each bottle may go into each glass: the hand gives nothing away.
        ShowStep();
        await isPoured;
        await table.PairUp();
        foreach (var thing in Showing)
        {
            var glass = table.Filled[thing.dragObject];
            var sign = LineOf(glass).Told!;
            sign.Area(s_sign);
            StandsFor(glass.Node, thing);
            StandsFor(sign, thing);
        }
        await Find();
        SoundLoader.PlaySfxFromKey(MM648_SoundKey.mm648_right_particle2);
        correctParticle.PlayOnce(Correct.Node.Position + new Vector3(0, 120, 0));
        await Explain(Of(closing), Correct.Node, table.Filled[Correct.dragObject].Node);
        await Pause(0.5f);
        CompleteStage();
    }

    private LevelLine LineOf(MeasuringGlass glass) => displayLines[Array.IndexOf(cups, glass)];

    /// <summary>A line shows how high the glass is filled, and a sign and a voice say how much that is.</summary>
    private async Task Tell(MM648_MeasurementObject thing, MeasuringGlass glass)
    {
        var line = LineOf(glass);
        glass.Scale!.Glow(thing.amount);
        SoundLoader.PlaySfxFromKey(MM648_SoundKey.mm646_dot_line);
        await line.DrawIn(glass, thing.amount, 0.4f, Visit);
        line.Tell(Measures.Volume(thing.amount), new(glass.Node.Position.X, glass.Node.Position.Y + glass.Look.Height + SignAbove));
        await Say(thing.line);
    }
}
