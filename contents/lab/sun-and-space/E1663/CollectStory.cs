/*
 * Builds the films of the clean-up, each as a new Storyboard. Begin gives open space with the
 * earth and music, and NearTheEarth the same without music. Scatter then fills the sky with junk,
 * and Meet adds Lina and Bimo, floating in helmets. A film puts these together and adds its own
 * lines and effects in playing order.
 */
namespace Tovana.Contents.Exp.E1663;

/// <summary>The story of the great clean-up: from a full sky to an empty one.</summary>
internal static class CollectStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    /// <summary>
    /// All places lie above the friends, who float at about y = -300. Scatter pairs them with the
    /// looks in SpaceJunk.All and stops at the shorter list, so at most five pieces appear; a sixth
    /// needs a place of its own here.
    /// </summary>
    private static readonly (float X, float Y)[] s_places = [(-620, 270), (-560, -20), (5, 330), (580, 60), (630, 320)];

    public static Storyboard IsFullOfJunk()
    {
        var story = Begin();
        Scatter(story);
        var (lina, bimo) = Meet(story);
        lina.Say("Oh dear, look at all this junk!");
        bimo.Say("Don't worry. Today we'll clean up!");
        return story;
    }

    public static Storyboard NeedsTheCleaner()
    {
        var story = Begin();
        Scatter(story);
        story.Add(SpaceStation.Look, new(-560, 190), 520);
        var (lina, bimo) = Meet(story);
        lina.Say("Our station is much too big to fly everywhere.");
        bimo.Think(CleanerParts.Body).Say("But our little cleaner can do that!");
        return story;
    }

    public static Storyboard IsClean()
    {
        // The sky is empty just because Scatter isn't called; nothing has to be removed, as no
        // film takes over figures from another.
        var story = Begin();
        var (lina, bimo) = Meet(story);
        story.Effect(Particles.Twinkle, new(0, 260));
        lina.Say("Not a single piece of junk! Now I can see all the stars.");
        bimo.Say("And nothing will bump into your station any more!");
        return story;
    }

    public static Storyboard LooksAtThePhoto()
    {
        // Lina is alone and far to the right here, so Meet with its fixed places for two isn't
        // used.
        var story = Begin();
        var lina = story.Add(Guests.Get("spacewoman"), x: 440, y: -330, size: 1.25f, order: 2);
        lina.WearSpaceHelmet();
        lina.Stay("float");
        // E1663Stage9 hands this same name to ShowPhoto together with the film. The cue stands
        // before the sound and the line, so that the photo is there when Lina praises it.
        story.Cue(Photo);
        story.Sound("sparkle");
        lina.Say("What a lovely photo! I'll hang it up in my space station.");
        return story;
    }

    /// <summary>It goes on and on, so it has no music: that would begin anew each time.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var story = NearTheEarth();
        Meet(story);
        story.Wait(3);
        return story;
    }

    public static Storyboard SaysGoodbye()
    {
        var story = Begin();
        var (lina, bimo) = Meet(story);
        lina.Say("Thank you, my friends! Come and visit me again.", "greeting");
        bimo.Say("Goodbye, Lina! Look after the stars!", "greeting");
        story.Effect(Particles.Firework, new(0, 370));
        story.Sound("cheer");
        // Gives the fireworks and the cheer some time after the last line, before the film ends.
        story.Wait(1.6f);
        return story;
    }

    private static void Scatter(Storyboard story)
    {
        foreach (var ((x, y), look) in s_places.Zip(SpaceJunk.All))
            story.Add(look, new(x, y), 110, order: 1).Act("dance", then: "dance");
    }

    private static Storyboard Begin()
    {
        var story = NearTheEarth();
        story.Music("BGM002", 0.2f);
        return story;
    }

    private static Storyboard NearTheEarth()
    {
        var story = new Storyboard(Backdrops.OpenSpace);
        story.Add(Orbit.Earth, Orbit.EarthAt, Orbit.EarthHeight);
        return story;
    }

    private static (Actor Lina, Actor Bimo) Meet(Storyboard story)
    {
        var (lina, bimo) = (story.Add(Guests.Get("spacewoman"), x: -250, y: -330, size: 1.15f, order: 2), story.Add(Cast.Bimo, x: 260, y: -290, size: 1.15f, order: 2));
        foreach (var friend in new[] { lina, bimo })
        {
            friend.WearSpaceHelmet();
            friend.Stay("float");
        }
        return (lina, bimo);
    }
}
