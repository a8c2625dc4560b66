namespace Tovana.Contents.Math.MO401;

/// <summary>The film before the game: Dozo picks flowers, and his vase is empty.</summary>
internal static class EmptyVase
{
    public static Storyboard Find()
    {
        var story = new Storyboard(Backdrops.Meadow.In(Season.Spring));
        var dozo = story.Add(Cast.Dozo, x: -150);
        dozo.Enter().Say("What a lovely day! So many flowers!", "greeting");
        dozo.Act("jump").Hold(Pictures.Get("tulip")).Say("I'll take some home.", "clear");
        story.Change(Backdrops.Room, dozo);
        story.Add(MO401Scene.Vase(Colors.Blue), new(300, -240), 210).Appear();
        dozo.Say("Oh! My vase is empty.", "surprise");
        dozo.Say("Will you help me fill it?", "greeting");
        return story;
    }
}
