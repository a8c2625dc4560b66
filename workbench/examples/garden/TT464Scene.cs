/*
 * Lays out a garden with two flower beds, two friends and a tray that holds one flower for each
 * bed. A bed's index in s_beds ties it all together: it numbers the platform, the tray's entry and
 * the flower that belongs there. The spoken intro and ending come from Example_Garden.
 */
namespace Tovana.SchoolDebug.Examples.Garden;

/// <summary>The smallest garden, with two friends who have more to say than others: one shows where something grows, and one waits to be asked.</summary>
public sealed class TT464Scene : OpenWorldScene
{
    private const float Width = 3000, Horizon = -140, FlowerHeight = 180, BedPlace = -240;

    private static readonly Vector2 s_bed = new(300, 150);

    /// <summary>
    /// The order counts, since the index is the number by which flower and bed are matched: 0 for
    /// the tulip at -600, 1 for the rose at 600.
    /// </summary>
    private static readonly (string Flower, float X, string Line)[] s_beds = [("tulip", -600, TT464_SoundKey.Tulip), ("rose", 600, TT464_SoundKey.Rose)];

    public override string Title => "Example of a garden, with signs and hints over friends";

    protected override void Build() => Build<Example_Garden, PlacedThing>(Backdrops.Meadow, Width, Horizon, static stage =>
    {
        foreach (var (number, bed) in s_beds.Index())
        {
            stage.Node.Soil(new(bed.X, BedPlace), s_bed);
            stage.Platform(number, new(bed.X, BedPlace), s_bed, bed.Line, Vector2.Zero);
        }
        // The friends' numbers, 10 and 11, keep clear of the flowers' 0 and 1.
        Friend(stage, 10, Cast.Bimo, -200, TT464_SoundKey.Bimo).HintsAt(1, Pictures.Get("rose"));
        Friend(stage, 11, Cast.Komi, 200).WaitsToBeAsked("walk", TT464_SoundKey.Answer, Pictures.Get("footprints"));
        // Each flower is wrapped in an array of its own, so the tray gets two groups of one pair.
        // The figure itself is made only when the pair's function is called.
        stage.AddTray(Colors.Cream, [.. s_beds.Select((bed, number) => new[] { new ObjectPair(number, Pictures.Get(bed.Flower), () => Flower(stage, number)) { Count = 1 } })]);
    });

    private static PabboOpenWorldPlatformItem Flower(Example_Garden stage, int number) =>
        stage.Node.Figure(Rigs.Prop(Pictures.Get(s_beds[number].Flower), FlowerHeight), default).Node.Add<PabboOpenWorldPlatformItem>(own => own.platformCorrectIndex = number);

    /// <summary>
    /// Adds the friend to the stage's characters as well, and returns it so that the caller can
    /// hang hints or a question on it.
    /// </summary>
    private static GardenFriend Friend(Example_Garden stage, int type, SkeletonData figure, float x, string line = "")
    {
        var friend = stage.Node.Figure(figure, new(x, -160), size: 0.62f).Placeable<GardenFriend>(own => (own.objectType, own.destroyable) = (type, false), line, "greeting");
        stage.characters.Add(friend);
        return friend;
    }
}
