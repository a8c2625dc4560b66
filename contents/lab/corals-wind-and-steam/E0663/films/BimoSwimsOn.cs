/*
 * Makes the four short films between the swim games, each of which shows more mended corals than
 * the one before: 1, 2, 4 and 6. Each starts with Begin, which builds the reef and lets Bimo swim
 * in, brings other animals in with Come, and ends with Clear, which sets off the cheer at a fixed
 * time. Slides run on while the story goes ahead, so the waits decide how much of a movement is
 * seen before the next words.
 */
namespace Tovana.Contents.Exp.E0663;

/// <summary>On the way from one broken coral to the next Bimo meets those who live in the reef. The music of the game goes on meanwhile.</summary>
internal static class BimoSwimsOn
{
    private const float CoralHeight = 190, Rest = 1.5f, LastRest = 2;

    public static Storyboard MeetsTheTurtle()
    {
        var (story, bimo) = Begin(Reef.Place, corals: 1);
        bimo.Say("One coral is fixed. On to the next one!");
        // Coming takes 1.5 seconds and the wait is 1.6, so the turtle has just arrived when Bimo
        // greets it.
        var turtle = Come(story, "turtle", new(330, 60), 1.1f);
        story.Wait(1.6f);
        bimo.Say("Hello, turtle! Will you come with me?");
        turtle.Act("greeting", then: "swim");
        return Clear(story, 8.5f, Rest);
    }

    public static Storyboard SeesTheSunset()
    {
        var (story, bimo) = Begin(Reef.Place, corals: 2);
        // Put straight where it stopped in the film before, at the same size, so it seems to have
        // come along. Come would let it swim in a second time.
        story.Add(Animals.Get("turtle"), x: 330, y: 60, size: 1.1f, order: 4).Act("swim", then: "swim");
        // The films after this one begin in the evening, so the change of light belongs here.
        story.GetLate(Daytime.Evening, 4);
        bimo.Say("Look, the water is getting darker. It's evening!");
        return Clear(story, 7.5f, Rest);
    }

    /// <summary>A squid squirts out water, and that pushes it away.</summary>
    public static Storyboard RacesTheSquid()
    {
        var (story, bimo) = Begin(Reef.Place.At(Daytime.Evening), corals: 4);
        var squid = Come(story, "squid", new(300, 120), 1.2f);
        story.Wait(1.6f);
        bimo.Say("Hello, squid! Shall we have a race?");
        story.Wait(0.5f);
        bimo.Say("Ready, set, go!");
        story.Sound("whoosh");
        // The squid's middle is read before it is sent off, so the bubbles stay where it started.
        // Without loops they come once.
        story.Effect(Particles.Bubbles with { Loops = false }, squid.Middle);
        squid.Slide(new(1500, 260), 1);
        bimo.Slide(new(-60, 130), 2.5f);
        story.Wait(1.6f);
        bimo.Say("Wow! It squirts out water, and that pushes it along.");
        Come(story, "pink fish", new(380, 0), 1);
        story.Wait(1.4f);
        bimo.Say("Hello, pink fish! Let's swim side by side.");
        return Clear(story, 19.5f, Rest);
    }

    public static Storyboard HasFixedThemAll()
    {
        var (story, bimo) = Begin(Reef.Place.At(Daytime.Evening), corals: 6);
        Come(story, "turtle", new(250, 190), 0.9f);
        story.Wait(0.5f);
        Come(story, "squid", new(560, 60), 0.9f);
        story.Wait(0.5f);
        // The three set off half a second apart. The last needs 1.5 seconds and the wait is 1.2,
        // so Bimo speaks while it covers the last stretch.
        Come(story, "pink fish", new(260, -60), 0.9f);
        story.Wait(1.2f);
        bimo.Say("Look, everybody has come to see the corals!");
        story.Wait(1.5f);
        bimo.Say("Now let's swim back to our little fish.");
        return Clear(story, 12.5f, LastRest);
    }

    /// <summary>The reef with so many corals that live again.</summary>
    private static (Storyboard Story, Actor Bimo) Begin(Backdrop place, int corals)
    {
        var story = new Storyboard(place);
        for (var i = 0; i < corals; i++)
        {
            // Feet stand 250 apart and by turns 50 higher: the sixth, index 5, is at x = 610 and
            // 10 below the ground line.
            var foot = new Vector2(-640 + (i * 250), story.Ground - 60 + (i % 2 * 50));
            story.Add(CoralRock.Look, foot + new Vector2(0, CoralRock.Height / 2), CoralRock.Height, order: 1);
            story.Add(Corals.Get(i), foot + new Vector2(0, CoralRock.Top + (CoralHeight / 2)), CoralHeight, order: 2);
        }
        var bimo = story.Add(Cast.Bimo, x: -1250, y: -110, size: 1.2f, order: 5);
        story.Do(() => bimo.Figure.Dive());
        story.Sound("swim", 0.5f);
        bimo.Act("swim", then: "swim").Slide(new(-260, 110), 2);
        // Bimo's slide takes 2 seconds, so the film goes on while he still has 0.8 to swim.
        story.Wait(1.2f);
        return (story, bimo);
    }

    private static Actor Come(Storyboard story, string animal, Vector2 to, float size) =>
        story.Add(Animals.Get(animal), x: 1400, y: to.Y, size: size, order: 4).Face(0).Act("swim", then: "swim").Slide(to, 1.5f);

    /// <summary>
    /// The time is a moment of the film, not a pause after the last words, so it has to be set anew
    /// when lines before it get longer or shorter. The film ends a rest later: 8.5 + 1.5 gives 10
    /// seconds for the turtle.
    /// </summary>
    private static Storyboard Clear(Storyboard story, float time, float rest)
    {
        story.At(time);
        story.Sound("bubbles");
        story.Sound("clear");
        story.Effect(Particles.Bubbles, new(0, -100));
        story.Effect(Particles.Clear, new(0, 100));
        story.Wait(rest);
        return story;
    }
}
