/*
 * Lays out a landscape with two friends and a tray of four flowers. Everything placed is an
 * Example_Thing known by its type, and a friend's wish is a test on that number. A flower's type
 * is its index in s_flowers, which also finds its picture.
 */
namespace Tovana.SchoolDebug.Examples.Landscape;

/// <summary>The smallest landscape for free play. Which flower comes next out of the tray is up to chance, and whoever carries Bimo about hears his wish. Komi stays where she is until hers has come true.</summary>
public sealed class TT473Scene : OpenWorldScene
{
    private const float Width = 2600, Horizon = -140, FriendSize = 0.62f, FlowerHeight = 150;
    /// <summary>
    /// Sunflower must stay the index of "sunflower" in s_flowers. The friends' numbers lie far
    /// above the flowers' 0 to 3, so that no test for a flower takes a friend for one.
    /// </summary>
    private const int Sunflower = 1, Bimo = 100, Komi = 101;

    private static readonly string[] s_flowers = ["tulip", "sunflower", "hibiscus", "rose"];

    public override string Title => "Example of a landscape for free play";

    protected override void Build() => Build<Example_Landscape, PlacedThing>(Backdrops.Meadow, Width, Horizon, static stage =>
    {
        // The picture shows a tulip, but the test lets any flower pass: types 0 to 3 do, while 100
        // and 101 do not.
        Friend(stage, Bimo, Cast.Bimo, -200).Wishes(stage.Guides, TT473_SoundKey.Wish, Pictures.Get(s_flowers[0]), static type => type < s_flowers.Length);
        // Only type 1 fulfils this wish, so a rose, type 3, does not count.
        Friend(stage, Komi, Cast.Komi, 200).Wishes(stage.Guides, TT473_SoundKey.Sunflower, Pictures.Get(s_flowers[Sunflower]), static type => type == Sunflower)
            .Node.Get<PlavoOpenWorldGuideObject>()!.canDragAllState = false;
        var tray = stage.AddTray(Colors.Cream, [.. s_flowers.Select((_, type) => Flower(stage, type))]);
        // Single throws unless the tray has exactly one sample. The four flowers therefore have to
        // go in as one flat list, from which that sample picks by chance.
        tray.ObjectSamples.Single().createPickType = PlavoObjectSample.CreatePickType.Random;
    });

    private static Example_Thing Friend(Example_Landscape stage, int type, SkeletonData figure, float x)
    {
        var friend = stage.Node.Figure(figure, new(x, -210), FriendSize).Placeable<Example_Thing>(own => (own.type, own.destroyable) = (type, false), reaction: "greeting");
        stage.characters.Add(friend);
        return friend;
    }

    private static ObjectPair Flower(Example_Landscape stage, int type)
    {
        var picture = Pictures.Get(s_flowers[type]);
        return new(type, picture, () => stage.Node.Figure(Rigs.Prop(picture, FlowerHeight), default).Placeable<Example_Thing>(own => own.type = type));
    }
}
