/*
 * Makes the two films around the stages. Both start from Begin, which sets the night backdrop and
 * Vezo, and then place the fairies from C0566Scene.Homes in the order of the rounds. C0566Scene
 * lists both methods under the names of its videos.
 */
namespace Tovana.Contents.Coding.C0566;

/// <summary>Why the fairies can't go home, and how they say good night.</summary>
internal static class NightFilms
{
    public static Storyboard Opening()
    {
        var (story, vezo) = Begin();
        // Five fairies stand 190 apart, from x = -60 to 700, to the right of Vezo at -360.
        foreach (var (i, (fairy, _)) in C0566Scene.Homes.Index())
            story.Add(Guests.Get(fairy), -60 + (i * 190), size: 0.85f).Act("surprise");
        vezo.Say("The party is over, and it's dark! The fairies can't find their way home.", "surprise");
        return story;
    }

    public static Storyboard Ending()
    {
        var (story, vezo) = Begin();
        foreach (var (i, (fairy, roof)) in C0566Scene.Homes.Index())
            LookOut(story, fairy, roof, -110 + (i * 205));
        story.Add(NightPictures.Lamp(isLit: true), new(-600, -200), 340);
        story.Sound("sparkle");
        vezo.Say("Thank you for the light! Now every fairy can find the way home. Good night!", "greeting");
        return story;
    }

    private static (Storyboard Story, Actor Vezo) Begin()
    {
        var story = new Storyboard(Backdrops.FairyLand.At(Daytime.Night));
        return (story, story.Add(Cast.Vezo, x: -360));
    }

    /// <summary>Waves from the lit window of its mushroom.</summary>
    private static void LookOut(Storyboard story, string fairy, Color roof, float x)
    {
        // The fairy at order 11 stands between the lit back of the mushroom at 10 and its front at
        // 12, so she shows through the round window. Both halves need the same place and height to
        // fit together.
        const float Middle = -150, Height = NightPictures.MushroomHeight * 0.76f, Size = 0.46f, Feet = -313;
        story.Add(NightPictures.Mushroom(Depth.Back, roof), new(x, Middle), Height, order: 10);
        story.Add(Guests.Get(fairy), x, Feet, Size, order: 11).Act("greeting", then: "greeting");
        story.Add(NightPictures.Mushroom(Depth.Front, roof), new(x, Middle), Height, order: 12);
    }
}
