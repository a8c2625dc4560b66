namespace Tovana.Contents.Math.MN445;

/// <summary>The film before the game: nine friends wait for a tenth.</summary>
internal static class TenFriends
{
    public static Storyboard Count()
    {
        var story = new Storyboard(Backdrops.CarPark);
        var bimo = story.Add(Cast.Bimo, x: -420);
        var vezo = story.Add(Cast.Vezo, x: 60);
        vezo.Enter();
        bimo.Enter().Say("Look at this big car park! It has ten places.", "greeting");
        vezo.Say("One, two, three, four, five, six, seven, eight, nine, ten!", "dance");
        return story;
    }
}
