/*
 * Makes the films around the finished home: the way to the broken corals, the invitation, the
 * photo, the high five and the good night. Those with the fish start from AtHome, which puts the
 * home into the reef and leaves corals and actors to FishNeedsAHome.Begin, so both sets of films
 * share their places. The two around the high five start from Near, which shows Bimo alone and
 * large. E0663Stage22 plays the last four in turn.
 */
namespace Tovana.Contents.Exp.E0663;

/// <summary>The way to the reef, and the first night in the new home.</summary>
internal static class FishMovesIn
{
    private const float HomeHeight = 457;

    /// <summary>The middle of the home.</summary>
    private static readonly Vector2 s_home = new(150, Reef.Place.Where(Place.Ground).Bottom + 110);

    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    /// <summary>On the way to the reef there is more to do.</summary>
    public static Storyboard FindsBrokenCorals()
    {
        // The home stands at x = 150, between the fish at -180 and Bimo at 480, so neither covers
        // its middle.
        var (story, fish, bimo) = AtHome(Reef.Place);
        fish.Think(Corals.Pale(0)).Say("Look, some more corals are broken over there!", "surprise");
        bimo.Say("I'll swim there and fix them. But which way is it?", "curious");
        return story;
    }

    public static Storyboard IsInvited()
    {
        var (story, fish, bimo) = AtHome(Reef.Place.At(Daytime.Evening));
        fish.Say("All the corals are fixed, and my new home is so pretty!", "dance");
        bimo.Say("Let's take a photo!", "correct");
        return story;
    }

    public static Storyboard ShowsThePhoto()
    {
        var (story, fish, bimo) = AtHome(Reef.Place.At(Daytime.Evening));
        story.Music("BGM010", 0.2f);
        // The photo comes where it swims.
        fish.Slide(new(250, 190), 0.6f);
        // E0663Stage22 hands the same constant to ShowPhoto, which is how film and stage agree on
        // the moment. The slide before it doesn't hold the film up, so the cue comes as the fish
        // sets off.
        story.Cue(Photo);
        story.Sound("sparkle");
        bimo.Say("Look, here's your photo! It will always remind us of you.", "correct");
        fish.Say("Thank you for my lovely home!", "dance");
        story.Wait(1);
        return story;
    }

    /// <summary>Goes on and on, until the child gives Bimo five.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        // One round takes 2.4 + 2 = 4.4 seconds and has no words in it, so nothing is said again
        // and again while the child takes its time.
        var (story, bimo) = Near();
        bimo.Act("greeting");
        story.Wait(2.4f);
        bimo.Act("curious");
        story.Wait(2);
        return story;
    }

    public static Storyboard IsHappy()
    {
        var (story, bimo) = Near();
        bimo.Say("Splash! That was a wet one.", "clear");
        return story;
    }

    public static Storyboard SaysGoodNight()
    {
        var (story, fish, bimo) = AtHome(Reef.Place.At(Daytime.Night));
        story.Music("BGM006", 0.25f);
        fish.Say("Now I can sleep at last. Good night!", "talk");
        fish.Slide(s_home - new Vector2(0, 20), 1);
        // The fish needs a second to reach the home and vanishes after 0.9, just before it would
        // stop in front of it. The bubbles at the same spot cover its going.
        story.Wait(0.9f);
        fish.Vanish();
        story.Effect(Particles.Bubbles, s_home);
        story.Effect(Particles.Clear, new(0, 150));
        bimo.Say("Sleep well, little fish. And goodbye to you, my dear helper!", "greeting");
        return story;
    }

    private static (Storyboard Story, Actor Fish, Actor Bimo) AtHome(Backdrop place) => FishNeedsAHome.Begin(MadeHome.At(place, s_home, HomeHeight));

    /// <summary>
    /// Both films take Bimo's place and size from here, so he doesn't jump when the child's high
    /// five leads from one to the other.
    /// </summary>
    private static (Storyboard Story, Actor Bimo) Near()
    {
        var story = new Storyboard(Reef.Place.At(Daytime.Evening));
        var bimo = story.Add(Cast.Bimo, x: -240, y: -440, size: 2, order: 1);
        story.Do(() => bimo.Figure.Dive());
        return (story, bimo);
    }
}
