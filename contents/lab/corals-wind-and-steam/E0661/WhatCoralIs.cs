/*
 * Builds the films that ask and answer what coral is, on a reef that Begin fills with corals, the
 * fish and Bimo. AtTheReef adds the music for the films here, while StormComes calls Begin itself
 * with an evening reef. E0661Stage9 plays IsTurningPale, shows Wonders during the choice, and then
 * takes LooksLikeAPlant for guess 0 or else IsAnAnimal. Both end in the same close look, Catch,
 * and IsAHome follows either way.
 */
namespace Tovana.Contents.Exp.E0661;

/// <summary>What looks like a plant, and catches its food with tiny arms.</summary>
internal static class WhatCoralIs
{
    private const float Near = 300;

    /// <summary>
    /// From left to right, with the middle one highest. Catch sends bite number i to polyp number
    /// i, so this order also decides which one eats first.
    /// </summary>
    private static readonly Vector2[] s_polyps = [new(-640, -330), new(-330, -230), new(0, -190), new(340, -235), new(650, -330)];

    public static Storyboard IsTurningPale()
    {
        var (story, fish, bimo) = AtTheReef();
        fish.Say("There you are! Look, these two are turning white.", "wrong");
        bimo.Say("Poor corals! Maybe they're sick. But what is coral?", "curious");
        return story;
    }

    /// <summary>Goes on and on while the child thinks.</summary>
    public static Storyboard Wonders()
    {
        var (story, fish, bimo) = AtTheReef();
        bimo.Act("curious");
        story.Wait(2.5f);
        fish.Act("curious");
        story.Wait(2.5f);
        story.NoMusic();
        return story;
    }

    public static Storyboard LooksLikeAPlant()
    {
        var (story, fish, _) = AtTheReef();
        fish.Say("It does look like a plant! But come closer, and you'll be surprised.", "smile");
        return Catch(story, fish, "Look, tiny arms! They're catching their food. Coral is an animal!");
    }

    public static Storyboard IsAnAnimal()
    {
        var (story, fish, _) = AtTheReef();
        fish.Say("Yes, coral is an animal! Come closer, and you'll see it.", "correct");
        return Catch(story, fish, "Look, tiny arms! They're catching their food. No plant has arms!");
    }

    public static Storyboard IsAHome()
    {
        var (story, fish, bimo) = AtTheReef();
        bimo.Say("So many tiny animals, and together they've built a reef!", "surprise");
        fish.Say("It's our home! My friends live here, too. But they're shy.", "talk");
        return story;
    }

    /// <summary>The same coral from very near.</summary>
    private static Storyboard Catch(Storyboard story, Actor fish, string tale)
    {
        // Only the fish is handed on, as Bimo and the row of corals have no part in the rest.
        story.Change(Reef.Place, fish);
        fish.Slide(new(-620, 250), 0.8f);
        story.Add(CoralPolyp.Ground, new(0, -370), 400, order: 1);
        // ToArray adds the five polyps once. Left lazy, the loop and the food below would each run
        // the Select again and add five more. The scale is 300 / 240 = 1.25.
        var polyps = s_polyps.Select(at => story.Add(Rigs.Prop(CoralPolyp.Picture), at.X, at.Y, Near / 240, order: 2)).ToArray();
        foreach (var polyp in polyps)
            polyp.Act("dance", then: "dance");
        // The bites start 300 apart and take 2, 2.4, 2.8, 3.2 and 3.6 seconds, so they arrive one
        // after the other. ToArray puts them into the story before the tale; without it they would
        // only be added in the loop after it.
        var food = polyps.Select((polyp, i) => story.Add(CoralPolyp.Food, new(-560 + (i * 300), 400 + (i % 2 * 70)), 44, order: 3).Slide(polyp.Middle + new Vector2(0, 40), 2 + (i * 0.4f))).ToArray();
        fish.Say(tale);
        foreach (var bite in food)
            bite.Vanish();
        story.Sound("bubble");
        story.Wait(1);
        return story;
    }

    private static (Storyboard Story, Actor Fish, Actor Bimo) AtTheReef()
    {
        var (story, fish, bimo, _) = Begin(Reef.Place);
        story.Music("BGM007", 0.25f);
        return (story, fish, bimo);
    }

    /// <summary>The little fish and Bimo at the corals, two of which are pale.</summary>
    public static (Storyboard Story, Actor Fish, Actor Bimo, Actor[] Corals) Begin(Backdrop reef)
    {
        var story = new Storyboard(reef);
        Actor[] corals = [.. Enumerable.Range(0, Corals.Count).Select(i =>
        {
            var foot = new Vector2(-650 + (i * 180), story.Ground - 55 + (i % 2 * 50));
            story.Add(CoralRock.Flat, CoralRock.FlatBelow(foot), CoralRock.Flat.Size.Y, order: 1);
            // Kinds 0 and 3 are the two that the fish calls white. 115 is half of the height 230,
            // so the coral stands exactly on its foot. The order of the array counts, too:
            // StormComes hides the fish at corals[2].
            return story.Add(i is 0 or 3 ? Corals.Pale(i) : Corals.Get(i), foot + new Vector2(0, 115), 230, order: 1);
        })];
        // Order 4 keeps both in front of the corals at 1, until GetsDark sets the fish to 0 to
        // hide it behind them.
        var (fish, bimo) = (story.Add(Reef.LittleFish, x: -160, y: 70, size: 1.4f, order: 4), story.Add(Cast.Bimo, x: 520, size: 1.35f, order: 4));
        story.Do(() => bimo.Figure.Dive());
        return (story, fish, bimo, corals);
    }
}
