namespace Tovana.Contents.Math.MS404;

/// <summary>The film before the game: Dozo's cat has lost some parts, and the room is full of things.</summary>
internal static class MessyRoom
{
    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.ToyRoom);
        var cat = story.Add(ShapeCat.Picture, new(300, story.Ground + 230), 460);
        var dozo = story.Add(Cast.Dozo, -300, order: 3);
        foreach (var (thing, x, y, turn) in new[] { ("cookie", -700f, -40f, 20f), ("envelope", -560, -120, 34), ("pizza", -120, -130, -50), ("oval mirror", 60, -60, 78), ("star", 250, -140, 24), ("kite", 700, -90, -64) })
        {
            var left = story.Add(MS404Scene.Thing(thing), new(x, story.Ground + y), 120, order: 5);
            story.Do(() => left.Figure.Node.LocalAngles = new(0, 0, turn));
        }
        dozo.Enter().Say("Oh dear, what a mess!", "surprise");
        story.Look(cat, 1.5f);
        dozo.Say("And some parts of my cat are missing!");
        story.LookBack();
        story.Effect(Particles.Stars with { Duration = 2 }, new(300, story.Ground + 230));
        dozo.Say("We'll find them when we clean up!", "greeting");
        return story;
    }
}
