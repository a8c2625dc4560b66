namespace Tovana.Contents.Math.MS404;

/// <summary>The film before the game: Dozo's cat has lost some parts, and the room is full of things.</summary>
internal static class MessyRoom
{
    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.ToyRoom);
        var cat = story.Add(ShapeCat.Picture, new(300, story.Ground + 230), 460);
        var dozo = story.Add(Cast.Dozo, -300, order: 3);
        foreach (var (i, thing) in new[] { "cookie", "envelope", "pizza", "egg", "star", "kite" }.Index())
            story.Add(Pictures.Get(thing), new(-640 + (i * 250), story.Ground - 60), 110, order: 5);
        dozo.Enter().Say("Oh dear, what a mess!", "surprise");
        story.Look(cat, 1.5f);
        dozo.Say("And some parts of my cat are missing!");
        story.LookBack();
        dozo.Say("We'll find them when we tidy up!", "greeting");
        return story;
    }
}
