namespace Tovana.Contents.Coding.C0566;

/// <summary>Why the fairies can't go home, and how they say good night.</summary>
internal static class NightFilms
{
    private static readonly (string Fairy, float X)[] s_fairies = [("bee fairy", 20), ("ant boy", 250), ("ladybird fairy", 480)];

    public static Storyboard Opening()
    {
        var (story, vezo) = Begin("surprise");
        vezo.Say("The party is over, and it's dark! The fairies can't find their way home.", "surprise");
        return story;
    }

    public static Storyboard Ending()
    {
        var (story, vezo) = Begin("greeting");
        foreach (var x in new[] { -590, -150, 680 })
            story.Add(NightPictures.Lamp(isLit: true), new(x, -200), 340);
        story.Sound("sparkle");
        vezo.Say("Thank you for the light! Now every fairy can find the way home. Good night!", "greeting");
        return story;
    }

    private static (Storyboard Story, Actor Vezo) Begin(string mood)
    {
        var story = new Storyboard(Backdrops.FairyLand.At(Daytime.Night));
        foreach (var (fairy, x) in s_fairies)
            story.Add(Guests.Get(fairy), x).Act(mood);
        return (story, story.Add(Cast.Vezo, x: -360));
    }
}
