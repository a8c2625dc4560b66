/*
 * Makes the storyboard that MO401Scene offers as its video: a meadow where Dozo jumps and takes a
 * tulip, then a room with a vase that has nothing in it. Flowers and vase are drawn by MO401Scene,
 * so the film shows the same pictures as the game.
 */
namespace Tovana.Contents.Math.MO401;

/// <summary>The film before the game: Dozo picks flowers, and his vase is empty.</summary>
internal static class EmptyVase
{
    /// <summary>Some grow behind him, some before him.</summary>
    private static readonly (string Flower, float X, float Y)[] s_meadow =
    [
        ("tulip", -800, -190), ("sunflower", -610, -230), ("tulip", -430, -180), ("sunflower", 190, -200), ("tulip", 380, -235), ("tulip", 560, -185), ("sunflower", 770, -225),
        ("sunflower", -730, -410), ("tulip", -500, -430), ("tulip", 300, -420), ("sunflower", 500, -400), ("tulip", 700, -430),
    ];

    public static Storyboard Find()
    {
        var story = new Storyboard(Backdrops.Meadow.In(Season.Spring));
        // The height decides the layer: the seven flowers between -180 and -235 get order -1, the
        // five from -400 down get 1.
        foreach (var (flower, x, y) in s_meadow)
            story.Add(MO401Scene.Flower(flower), new(x, y), 250, order: y > -300 ? -1 : 1);
        var dozo = story.Add(Cast.Dozo, x: -150);
        dozo.Say("What a lovely day! So many flowers!", "greeting");
        dozo.Act("jump").Hold(MO401Scene.Flower("tulip"), 250).Say("I'll take some home.", "clear");
        story.Change(Backdrops.Room, dozo);
        story.Add(MO401Scene.Vase(Colors.Blue), new(300, -240), 210);
        dozo.Say("Oh! There's nothing in my vase yet.", "surprise");
        dozo.Say("Will you help me fill it?", "greeting");
        return story;
    }
}
