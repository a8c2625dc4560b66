/*
 * Makes the films in which the fish finds its corals too small and Bimo offers his printer.
 * E0663Stage2 plays IsTired, lets the child choose during Wonders, with Waits as a detour, and
 * goes on with HasAPrinter. Each gets its reef and both actors from Begin, so they join without a
 * jump. FishMovesIn uses Begin as well, so moving somebody here moves them there too.
 */
namespace Tovana.Contents.Exp.E0663;

/// <summary>The corals are planted, but they are too small to sleep in.</summary>
internal static class FishNeedsAHome
{
    /// <summary>The height of corals that are just planted.</summary>
    private const float Young = 150;

    public static Storyboard IsTired()
    {
        var (story, fish, bimo) = Begin(Reef.Place.At(Daytime.Evening));
        fish.Say("I'm so tired! But my corals are too small to sleep in.", "wrong");
        bimo.Say("Then you need another home!", "surprise");
        return story;
    }

    /// <summary>Goes on and on while the child thinks.</summary>
    public static Storyboard Wonders()
    {
        // Bimo and then the fish get 2.5 seconds each, so a round takes 5.
        var (story, fish, bimo) = Begin(Reef.Place.At(Daytime.Evening));
        bimo.Act("curious");
        story.Wait(2.5f);
        fish.Act("curious");
        story.Wait(2.5f);
        return story;
    }

    /// <summary>Corals take years.</summary>
    public static Storyboard Waits()
    {
        var (story, fish, bimo) = Begin(Reef.Place);
        bimo.Say("One day, two days, three days...", "talk");
        // Day turns into evening while the corals grow from 150 to 165, little enough to bear out
        // what Bimo says next. Fish and Bimo are handed over so that they stay in the changed
        // scene.
        story.Change(Planted(Reef.Place.At(Daytime.Evening), Young * 1.1f), fish, bimo);
        bimo.Say("They're only a tiny bit bigger! Corals grow very slowly.", "surprise");
        fish.Say("I can't stay awake for so long!", "wrong");
        return story;
    }

    public static Storyboard HasAPrinter()
    {
        var (story, fish, bimo) = Begin(Reef.Place.At(Daytime.Evening));
        bimo.Say("My printer can build a home out of clay, layer by layer!", "correct");
        fish.Say("Hooray! Let's go and see it.", "dance");
        return story;
    }

    /// <summary>The reef with the corals that the child has planted.</summary>
    /// <param name="height">So much they have grown.</param>
    private static Backdrop Planted(Backdrop reef, float height) => reef.With(place =>
    {
        for (var i = 0; i < 4; i++)
        {
            // Reckoned with Young and not with the height, so that the feet stay put when corals
            // grow. At 150 the middle is 75 above the foot and at 165 it is 82.5: they only get
            // taller upwards.
            var foot = new Vector2(-700 + (i * 170), reef.Where(Place.Ground).Bottom + (i % 2 * 40) - (Young / 2));
            place.Picture(CoralRock.Flat, CoralRock.FlatBelow(foot), 56, order: 1);
            place.Picture(Corals.Get(i), foot + new Vector2(0, height / 2), height, order: 1);
        }
    });

    /// <summary>
    /// Adds the young corals to whatever backdrop comes in, also to one that already holds the
    /// home.
    /// </summary>
    internal static (Storyboard Story, Actor Fish, Actor Bimo) Begin(Backdrop place)
    {
        var story = new Storyboard(Planted(place, Young));
        var (fish, bimo) = (story.Add(Reef.LittleFish, x: -180, y: 40, size: 1.4f, order: 4), story.Add(Cast.Bimo, x: 480, size: 1.35f, order: 4));
        story.Do(() => bimo.Figure.Dive());
        return (story, fish, bimo);
    }
}
