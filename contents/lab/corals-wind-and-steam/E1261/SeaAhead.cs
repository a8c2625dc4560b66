/*
 * Builds the films of the end of the journey. Three of them share Journey, which puts the bus on
 * the beach road far to the left: in one it runs dry and rolls on, and in two Arrive brings it to
 * a stop and lets the blue turtle speak. HasNoBridge stands apart, at the bay and without the bus.
 * The caller picks the film.
 */
namespace Tovana.Contents.Exp.E1261;

/// <summary>The last bit of the way, which depends on how much the child has filled in, and the sea at its end.</summary>
internal static class SeaAhead
{
    private const float BusSize = 1.05f, TurtleSize = 1.05f;

    /// <summary>Beside the road: nobody stands in the lane.</summary>
    private const float Verge = -280;

    public static Storyboard IsNearlyReached()
    {
        var (story, bus) = Journey();
        bus.Drive(to: -400, seconds: 2.4f);
        // As long as the drive, so the roll starts where that ends. The pace falls from about 458
        // a second to 100.
        story.Wait(2.4f);
        bus.Roll(to: 500, seconds: 9);
        bus.Say(BandTurtles.Blue, "The tank is empty again. But I can see the sea!");
        bus.Say(BandTurtles.Blue, "And we're still rolling. We'll just make it!");
        story.Wait(1);
        return story;
    }

    public static Storyboard IsReached() => Arrive(seconds: 3, "We're at the sea! That was just the right amount of fuel.");

    /// <summary>
    /// The same 1560 to go as in IsReached, but in 2.4 seconds instead of 3.
    /// </summary>
    public static Storyboard HasFuelLeft() => Arrive(seconds: 2.4f, "We're at the sea! And there's enough fuel left for the way home.");

    public static Storyboard HasNoBridge()
    {
        var story = new Storyboard(Backdrops.Bay);
        story.Music("BGM001", 0.2f);
        var bimo = story.Add(Cast.Bimo, x: 520, size: 1.2f);
        var blue = story.Add(BandTurtles.Blue, x: -60, size: TurtleSize).Enter();
        var pink = story.Add(BandTurtles.Pink, x: -290, size: TurtleSize).Enter();
        story.Add(BandTurtles.Yellow, x: -510, size: TurtleSize).Enter();
        story.Add(BandTurtles.Purple, x: -730, size: TurtleSize).Enter();
        story.Wait(1.5f);
        bimo.Say("Hello, band! Tiger lives over there, on the other side.", "greeting");
        pink.Say("But there isn't a bridge!", "surprise");
        story.Cue(FarewellStage.NearlyOver);
        blue.Say("Then we need a boat.", "correct");
        return story;
    }

    private static Storyboard Arrive(float seconds, string line)
    {
        var (story, bus) = Journey();
        bus.Drive(to: 60, seconds);
        // Stopping begins 0.2 seconds before the slide ends, so the time given must be longer than
        // that.
        story.Wait(seconds - 0.2f);
        bus.Stop();
        story.Wait(0.9f);
        var blue = story.Add(BandTurtles.Blue, x: 600, y: Verge, size: TurtleSize, order: 5).Appear();
        // Window 1 is the blue turtle's seat in FilmBus; left full, it would be seen twice.
        bus.Empty(1);
        blue.Say(line, "clear");
        return story;
    }

    private static (Storyboard Story, FilmBus Bus) Journey()
    {
        var story = new Storyboard(Backdrops.Beach.WithRoad);
        story.Music("BGM001", 0.2f);
        story.Sound("engine", 0.5f);
        return (story, FilmBus.Add(story, x: -1500, BusSize));
    }
}
