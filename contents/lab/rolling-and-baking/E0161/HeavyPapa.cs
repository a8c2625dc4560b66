/*
 * Writes three short films as storyboards, each a list of lines, acts, sounds and waits in the
 * order they are added. Woods sets the same stage for all of them, with papa asleep between Tobi
 * and Bimo. The second stage's manager plays SleepsOn at its end; the third stage plays the other
 * two, with the high five between them.
 */
namespace Tovana.Contents.Exp.E0161;

/// <summary>The story after the game: nothing wakes papa bear, so he has to be brought home.</summary>
internal static class HeavyPapa
{
    /// <summary>It gets dark, and he sleeps on.</summary>
    public static Storyboard SleepsOn()
    {
        var (story, papa, tobi, bimo) = Woods(BearFamily.Woods);
        tobi.Say("Papa just sleeps on!", "wrong");
        papa.Act("sleep", then: "sleep");
        story.Sound("snore");
        story.Wait(1.4f);
        bimo.Say("Then let's take him home to his own bed.", "curious");
        tobi.Think(Pictures.Get("house")).Say("But our house is far away! Which way do we go?", "surprise");
        bimo.Think(Pictures.Get("world map")).Say("Let's look at the map!", "correct");
        return story;
    }

    /// <summary>The way is known: that is worth a high five.</summary>
    public static Storyboard KnowsTheWay()
    {
        var (story, _, tobi, bimo) = Woods(BearFamily.Woods.At(Daytime.Night));
        bimo.Say("Now we know the way home. You showed it to us!", "clear");
        tobi.Say("Hooray! You are great.", "correct");
        story.Look(bimo, 2.2f);
        // The film has to close with this request, as the manager waits for the high-five button
        // right after it.
        bimo.Say("Give me a high five!", "greeting");
        return story;
    }

    /// <summary>He can't be pushed. But what has wheels rolls by itself.</summary>
    public static Storyboard NeedsWheels()
    {
        var (story, papa, tobi, bimo) = Woods(BearFamily.Woods.At(Daytime.Night));
        bimo.Face(papa).Say("Off we go! I'll push papa bear. One, two, three!", "push");
        story.Sound("creak");
        bimo.Act("push", then: "push");
        story.Wait(1.6f);
        bimo.Say("Phew! He's much too heavy.", "wrong");
        story.Sound("roll");
        // The wheel's middle is 90 above the ground, half its size of 180, so it seems to roll on
        // the ground. It crosses from 1250 to -560, which is 1810 in 3.2 seconds.
        story.Add(Pictures.Get("wheel"), new(1250, story.Ground + 90), 180, order: 5).Act("roll", then: "roll").Slide(new(-560, story.Ground + 90), 3.2f);
        tobi.Say("Look, a wheel! How easily it rolls.", "surprise");
        bimo.Think(Pictures.Get("wheel")).Say("That's it! Let's build a wagon with wheels.", "correct");
        tobi.Say("And papa can sleep in it until we're home!", "dance");
        story.Look(papa);
        story.Sound("snore");
        story.Wait(1.5f);
        return story;
    }

    /// <summary>
    /// Papa is added first and the others get order 1, so that they stand in front of him. Callers
    /// unpack the actors by position: papa, Tobi, Bimo.
    /// </summary>
    private static (Storyboard Story, Actor Papa, Actor Tobi, Actor Bimo) Woods(Backdrop place)
    {
        var story = new Storyboard(place);
        var papa = story.Add(BearFamily.Papa, x: 80, size: 1.25f);
        papa.Act("sleep", then: "sleep");
        return (story, papa, story.Add(BearFamily.Tobi, x: -260, order: 1), story.Add(Cast.Bimo, x: 420, order: 1));
    }
}
