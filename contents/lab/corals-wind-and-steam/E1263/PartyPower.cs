/*
 * Builds the films about the missing power, from the dark lamps to the request for a song. Each
 * film method starts a new Storyboard, adds its steps in the order they are to be told, and
 * returns it to be played. Band4 sets up the backdrop and the four turtles, and Party adds the
 * chain of lamps to that. The order of Band is a rule for the whole class: band[3] is the one with
 * the guitar, and TigersBirthday pairs its actors with the same array.
 */
namespace Tovana.Contents.Exp.E1263;

/// <summary>At the tiger's party there is no power, until somebody makes some.</summary>
internal static class PartyPower
{
    private const float TurtleSize = 0.8f;

    /// <summary>What each of them plays, from the left to the right.</summary>
    public static readonly (SkeletonData Turtle, BandInstrument Plays)[] Band =
        [(BandTurtles.Pink, BandInstrument.Tambourine), (BandTurtles.Yellow, BandInstrument.Ocarina), (BandTurtles.Purple, BandInstrument.Drum), (BandTurtles.Blue, BandInstrument.Guitar)];

    public static Backdrop Place => Backdrops.Beach.At(Daytime.Evening);

    public static Storyboard IsMissing()
    {
        var (story, band) = Party(lights: 0);
        story.Music("BGM002", 0.15f);
        var bimo = story.Add(Cast.Bimo, x: -620, size: 1.05f, order: 5);
        RunningWheel.AddTo(story);
        band[3].Say("My guitar needs power, and there isn't any!", "wrong");
        bimo.Say("Then let's make some!", "correct");
        return story;
    }

    /// <summary>Wheel, lights and runner are over it already, and may move.</summary>
    public static Storyboard ComesFromRunning()
    {
        // Band4 and not Party, because the lamps are already shown over this film and would
        // otherwise be there twice.
        var (story, band) = Band4();
        band[1].Say("Bimo is in the wheel!", "surprise");
        band[3].Say("When he runs, the wheel makes power.", "curious");
        return story;
    }

    /// <summary>The band waits, and looks at the lights.</summary>
    public static Storyboard IsAwaited()
    {
        var (story, band) = Band4();
        // The wait is inside the loop, so the turtles look up one after another, and the film
        // takes 4 times 1.1, or 4.4.
        foreach (var one in band)
        {
            one.Act("curious");
            story.Wait(1.1f);
        }
        return story;
    }

    public static Storyboard IsHalfThere()
    {
        var (story, band) = Band4();
        // The number is spoken text and fits only while PartyLights.Count is 10.
        band[1].Say("Five lights are on. That's half of them!", "surprise");
        band[0].Say("Now the other half!", "correct");
        return story;
    }

    public static Storyboard IsThere()
    {
        var (story, band) = Party(lights: PartyLights.Count);
        // Wheel, runner and guitarist name the same act again as what follows, so they keep moving
        // through the wait and the line until another act replaces it.
        var wheel = RunningWheel.AddTo(story).Act("roll", then: "roll");
        var bimo = story.Add(Cast.Bimo, RunningWheel.Feet.X, RunningWheel.Feet.Y, RunningWheel.RunnerSize, order: 5).Act("run", then: "run");
        band[3].Act("drum", then: "drum");
        story.Sound("guitar");
        story.Wait(1.2f);
        band[3].Say("Hooray! Now my guitar has power!", "clear");
        wheel.Act("idle");
        bimo.Act("clear", then: "clear");
        story.Effect(Particles.Clear, new(0, 100));
        story.Sound("success");
        story.Wait(4);
        return story;
    }

    public static Storyboard WantsASong()
    {
        var (story, _) = Party(lights: PartyLights.Count);
        RunningWheel.AddTo(story);
        story.Add(Cast.Bimo, RunningWheel.Feet.X, RunningWheel.Feet.Y, RunningWheel.RunnerSize, order: 5);
        var tiger = story.Add(Guests.Get("tiger"), x: -740, size: 1.05f, order: 6).Enter();
        var dozo = story.Add(Cast.Dozo, x: -90, size: 0.95f, order: 6);
        tiger.Say("What will you play for my birthday?", "curious");
        dozo.Say("A new song! And our friend here will write it.", "greeting");
        return story;
    }

    internal static (Storyboard Story, Actor[] Band) Party(int lights)
    {
        var (story, band) = Band4();
        // Passing the picture's own height keeps it at the scale it was drawn in, so LampAt still
        // fits. Order 1 is below the turtles' 2.
        story.Add(PartyLights.Lit(lights), PartyLights.Place, PartyLights.Lit(lights).Size.Y, order: 1);
        return (story, band);
    }

    private static (Storyboard Story, Actor[] Band) Band4()
    {
        var story = new Storyboard(Place);
        // ToArray makes each turtle join the story once; a lazy sequence would add them again
        // whenever it is gone through.
        var band = Band.Select((one, i) => story.Add(one.Turtle, x: 130 + (i * 170), size: TurtleSize, order: 2)).ToArray();
        story.Do(() =>
        {
            // Pairs by position, which holds because the actors were made from Band in its own
            // order.
            foreach (var (actor, one) in band.Zip(Band))
                one.Plays.Give(actor.Figure);
        });
        return (story, band);
    }
}
