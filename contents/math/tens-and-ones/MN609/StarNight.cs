namespace Tovana.Contents.Math.MN609;

/// <summary>The film before the game: two friends want to sleep, and find stars in a jar.</summary>
internal static class StarNight
{
    public static Storyboard Falls()
    {
        var story = new Storyboard(Backdrops.Room.At(Daytime.Night));
        var dozo = story.Add(Cast.Dozo, x: 300);
        var bimo = story.Add(Cast.Bimo, x: -260);
        dozo.Say("It's so dark in here! I can't sleep.", "sad");
        bimo.Enter().Say("Look what I have found: jars full of little stars!", "greeting");
        dozo.Say("Ten stars are in each jar. Let's count them, and they will shine for us.", "clear");
        return story;
    }
}
