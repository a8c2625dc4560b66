/*
 * Builds the films about the junk near the space station. Each film method returns a new
 * Storyboard, filled in playing order: backdrop and music first, then figures, movements, lines
 * and waits. The stage hands the methods themselves to the player as Func<Storyboard>, so nothing
 * is built before a method is called, and the class keeps no state between films. Meet() opens a
 * film inside the station with music and both friends, while Meet(story) adds just the friends to
 * a storyboard that is already begun. The three answers to the child's guess all run through
 * IsRocket.
 */
namespace Tovana.Contents.Exp.E1662;

/// <summary>The story of the junk: something has hit the space station, and it isn't alone.</summary>
internal static class JunkStory
{
    private const float CoverSeconds = 0.8f;

    public static Backdrop Workshop => Backdrops.ConveyorHall;

    private static Backdrop Inside => Backdrops.SpaceStation;

    /// <summary>Something flies past the station, too fast to be seen well.</summary>
    public static Storyboard SomethingFliesBy()
    {
        var story = new Storyboard(Backdrops.OpenSpace);
        story.Music("BGM001", 0.2f);
        story.Add(Orbit.Earth, Orbit.EarthAt, Orbit.EarthHeight);
        var station = story.Add(SpaceStation.Look, new(-60, -10), 330, order: 1);
        // The same red rocket that IsRocket shows in full colour, here as a plain silhouette, so
        // that the child has something to guess. Whoever changes the look here must change it
        // there, too, or the answer no longer fits the question.
        var junk = story.Add(SpaceJunk.Rocket(Colors.Red).Silhouette(Color.Rgb(0x8E7FD0)), new(1300, 250), 120, order: 2);
        // Not before the cover of the lecture is gone: this is what the child is asked about.
        story.Wait(CoverSeconds);
        story.Sound("whoosh");
        junk.Slide(new(-1400, 330), 1.4f);
        // The station reacts while the junk is on its way, not after it: the two waits add up to
        // 0.6 + 0.7 = 1.3 seconds, just under the 1.4 of the slide.
        story.Wait(0.6f);
        station.Act("wrong");
        story.Wait(0.7f);
        story.Change(Inside);
        var (lina, bimo) = Meet(story);
        lina.Say("Whoa! Did you see that?");
        bimo.Say("It nearly hit us again!");
        return story;
    }

    /// <summary>It goes on and on behind the question. With music of its own that would begin anew each time.</summary>
    public static Storyboard Wonders()
    {
        var story = new Storyboard(Inside);
        Meet(story);
        story.Wait(3);
        return story;
    }

    public static Storyboard IsNoBird() => IsRocket("A bird? Up here there's no air to fly in!");

    public static Storyboard IsNoStar() => IsRocket("A shooting star glows. This one was dark!");

    public static Storyboard IsOldRocket() => IsRocket("Yes, I think so, too!");

    /// <summary>
    /// Shown after each of the answers, so it has to fit all three. The looks at the windows are
    /// the second of each of the first two waves, placed 1110 apart: one drifts from x = -650 to
    /// -480, the other from 460 to 630.
    /// </summary>
    public static Storyboard ThereIsMore()
    {
        var (story, lina, bimo) = Meet();
        // Through both windows one sees some of it, far away.
        foreach (var (i, junk) in SpaceJunk.Waves.Take(2).Select(static wave => wave[1]).Index())
            story.Add(junk, new(-650 + (i * 1110), 230), 74).Slide(new(-480 + (i * 1110), 110), 9);
        lina.Say("That's space junk. Nobody needs it any more, but it flies round and round the earth!");
        bimo.Say("Look out of the window. There's more!");
        story.Change(Backdrops.OpenSpace);
        story.Add(Orbit.Earth, Orbit.EarthAt, Orbit.EarthHeight);
        story.Add(SpaceStation.Look, new(-560, 40), 230, order: 1);
        // A slanting row, one look from each wave: the first starts at (420, 290), the second at
        // (570, 140), and each slides 220 to the left at its own height. Every wave needs two
        // looks at least, because wave[1] is taken.
        foreach (var (i, junk) in SpaceJunk.Waves.Select(static wave => wave[1]).Index())
            story.Add(junk, new(420 + (i * 150), 290 - (i * 150)), 120, order: 1).Slide(new(200 + (i * 150), 290 - (i * 150)), 2);
        story.Wait(1.6f);
        return story;
    }

    public static Storyboard NeedsACleaner()
    {
        var (story, lina, bimo) = Meet();
        lina.Say("The junk will come back. It flies round and round!");
        bimo.Say("Somebody has to clean up here.");
        story.Change(Workshop);
        var dodu = story.Add(Cast.Dodu, x: -250, size: 1.3f);
        dodu.Think(CleanerParts.Body).Say("I have an idea: a little robot that cleans up space!", "correct");
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        // Not begun with Meet(), which would bring music and the wrong place. Nobody speaks, so
        // the wait is what gives the film its length.
        var story = new Storyboard(Workshop);
        story.Add(Cast.Dodu, x: -250, size: 1.3f);
        story.Wait(2);
        return story;
    }

    public static Storyboard GoesToTheRocket()
    {
        var story = new Storyboard(Backdrops.Bay.With(static place => PutUpRocket(place)));
        story.Music("BGM001", 0.2f);
        // Dodu is added first but answers second: the order of the Say calls makes the talk, not
        // that of the Add calls. Order 30 keeps both friends in front of the rocket, which has 10.
        var dodu = story.Add(Cast.Dodu, x: -560, y: -430, size: 1.1f, order: 30);
        story.Add(Cast.Dozo, x: 590, y: -430, order: 30).Say("How will our cleaner get into space?", "curious");
        dodu.Say("With a rocket! It stands by the sea.", "correct");
        return story;
    }

    /// <summary>The rocket by the sea, in the film and in the game that follows.</summary>
    public static CarrierRocket PutUpRocket(Node place) => LaunchPad.Add(place, new(0, -400), 660, order: 10);

    /// <summary>
    /// Just the first line differs between the answers. Lina is added a second time after the
    /// change of backdrop, now with a helmet as she is outside, which is why the Lina from Meet()
    /// is dropped.
    /// </summary>
    private static Storyboard IsRocket(string answer)
    {
        var (story, _, bimo) = Meet();
        bimo.Say(answer);
        story.Change(Backdrops.OpenSpace);
        story.Add(Orbit.Earth, Orbit.EarthAt, Orbit.EarthHeight);
        story.Add(SpaceJunk.Rocket(Colors.Red), new(190, 90), 260, order: 1).Act("dance", then: "dance");
        var lina = story.Add(Guests.Get("spacewoman"), x: -330, y: -260, size: 1.2f, order: 2);
        lina.WearSpaceHelmet();
        lina.Stay("float").Say("Here it is: a piece of an old rocket!");
        return story;
    }

    private static (Storyboard Story, Actor Lina, Actor Bimo) Meet()
    {
        var story = new Storyboard(Inside);
        story.Music("BGM001", 0.2f);
        var (lina, bimo) = Meet(story);
        return (story, lina, bimo);
    }

    /// <summary>Nothing falls down here, so they float.</summary>
    private static (Actor Lina, Actor Bimo) Meet(Storyboard story) =>
        (story.Add(Guests.Get("spacewoman"), x: -250, y: -300, size: 1.2f).Stay("float"), story.Add(Cast.Bimo, x: 260, y: -260, size: 1.2f).Stay("float"));
}
