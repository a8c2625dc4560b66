/*
 * Builds the three films that lead from the broken reef to the coloured one. E0662Scene lists them
 * in the order of the story, and E0662Stage3 plays the middle one between its games. Each starts
 * from Begin, which brings the music, the fish and Bimo. A coral keeps its number when it heals,
 * so Pale(i) turns into Get(i). At the cue Listen, E0662Stage3 stops the music of the game.
 */
namespace Tovana.Contents.Exp.E0662;

/// <summary>How the reef gets its colours back.</summary>
internal static class BrokenReef
{
    /// <summary>The moment at which the music of the game before it ends.</summary>
    public const string Listen = "listen";

    /// <summary>
    /// Apart spaces both the corals and the hollows drawn on the rack, so the two move together.
    /// With five corals the outer ones are 2 * 165 = 330 from the middle, and must stay on a board
    /// that reaches 425 to each side.
    /// </summary>
    private const float CoralHeight = 200, Apart = 165;
    private const int Broken = 5;

    /// <summary>The little fish has lost its home.</summary>
    public static Storyboard StormIsOver()
    {
        var (story, fish, bimo) = Begin(Reef.Place);
        for (var i = 0; i < Broken; i++)
            story.Add(Corals.Pale(i), new(-640 + (i * 170), story.Ground + (i % 2 * 40)), 150, order: 1);
        fish.Say("The storm has broken all my corals!", "wrong");
        bimo.Say("Don't worry, little fish. They can grow again!", "correct");
        return story;
    }

    /// <summary>In a quiet place, with light and clean water, they get their colours back.</summary>
    public static Storyboard CoralsGrow()
    {
        var (story, fish, bimo) = Begin(Reef.Place);
        var rack = story.Add(s_rack, new(-60, story.Ground + 100), 240, order: 1);
        // Counted from the middle of the rack: 120 up to the top edge of its picture, 100 more for
        // half a coral, and 14 less to let it stand in its hollow, which makes 206. Sideways they
        // are at -330, -165, 0, 165 and 330.
        var places = Enumerable.Range(0, Broken).Select(i => rack.Middle + new Vector2((i - 2) * Apart, 120 + (CoralHeight / 2) - 14)).ToArray();
        var pale = places.Select((at, i) => story.Add(Corals.Pale(i), at, CoralHeight, order: 2)).ToArray();
        bimo.Say("This is a nursery for corals. Here they get light and clean water.", "talk");
        fish.Say("Grow, little corals, grow!", "dance");
        // Stands before the first coral changes, so that the music of the game is gone when the
        // growing is heard.
        story.Cue(Listen);
        foreach (var (i, at) in places.Index())
        {
            // The coloured coral comes at the same place and one layer further in front, so it
            // covers the pale one as that goes. Five waits of half a second make 2.5 seconds for
            // the whole row.
            pale[i].Vanish();
            story.Add(Corals.Get(i), at, CoralHeight, order: 3).Appear();
            story.Sound("grow");
            story.Effect(Particles.Bubbles, at);
            story.Wait(0.5f);
        }
        story.Sound("clear", 0.6f);
        story.Effect(Particles.Clear, new(0, 100));
        bimo.Say("Their colors are back! Now they can move into the reef.", "clear");
        story.NoMusic();
        return story;
    }

    /// <summary>The corals are small yet, and the fish is tired.</summary>
    public static Storyboard ColoursAreBack()
    {
        var (story, fish, bimo) = Begin(Reef.Place.At(Daytime.Evening));
        for (var i = 0; i < Corals.Count; i++)
        {
            var foot = new Vector2(-700 + (i * 195), story.Ground - 60 + (i % 2 * 50));
            // Pictures are placed by their middles, so the rock goes 60 above its foot. The coral
            // goes 96 + 100 = 196 above the same foot, which sets its own foot in the hollow.
            story.Add(CoralRock.Look, foot + new Vector2(0, CoralRock.Height / 2), CoralRock.Height, order: 1);
            story.Add(Corals.Get(i), foot + new Vector2(0, CoralRock.Top + (CoralHeight / 2)), CoralHeight, order: 2);
        }
        story.Add(Animals.Get("pink fish"), x: -560, y: 60, size: 0.8f).Act("dance", then: "dance");
        story.Add(Animals.Get("fish"), x: 200, y: 170, size: 0.8f).Act("dance", then: "dance");
        fish.Say("My reef is full of colors again! Thank you!", "correct");
        fish.Say("But the corals are still so small. Where should I sleep?", "curious");
        bimo.Say("Hmm, let me think. I have an idea!", "surprise");
        return story;
    }

    private static (Storyboard Story, Actor Fish, Actor Bimo) Begin(Backdrop place)
    {
        var story = new Storyboard(place);
        story.Music("BGM005", 0.25f);
        var (fish, bimo) = (story.Add(Reef.LittleFish, x: -180, y: 60, size: 1.3f, order: 4), story.Add(Cast.Bimo, x: 520, size: 1.3f, order: 4));
        story.Do(() => bimo.Figure.Dive());
        return (story, fish, bimo);
    }

    /// <summary>A low table, on which the corals stand in rows.</summary>
    private static readonly Picture s_rack = Picture.Draw("nursery for corals", 860, 240, static p =>
    {
        foreach (var x in new[] { -350, 0, 350 })
            p.Solid(Craft.Box(x, -20, 34, 200, 10), Colors.Steel.Darker(0.1f), 6);
        p.Solid(Craft.Box(0, 98, 850, 40, 18), Color.Rgb(0xF6D58A), 10);
        // The hollows reach from 105 to 119 above the middle of the rack. In CoralsGrow the feet
        // of the corals are at 206 - 100 = 106, just inside them.
        for (var i = 0; i < Broken; i++)
            p.Fill(Shape.Ellipse(Rect.Around(new((i - 2) * Apart, 112), new(120, 14))), Color.Rgb(0xD9AE5C));
    });
}
