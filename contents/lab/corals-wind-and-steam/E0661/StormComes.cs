namespace Tovana.Contents.Exp.E0661;

/// <summary>The end of the visit: the sea gets rough.</summary>
internal static class StormComes
{
    private static readonly ParticleSettings s_current = Particles.Bubbles with { Loops = true, Direction = 0, Spread = 20, Speed = (500, 900), Area = new(0, 900), Life = 4, Rate = 12, Gravity = 0 };

    /// <summary>Goes on and on, until the child gives Bimo five.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var story = new Storyboard(Reef.Place);
        var bimo = story.Add(Cast.Bimo, x: -240, y: -440, size: 2, order: 1);
        story.Do(() => bimo.Figure.Dive());
        bimo.Act("greeting");
        story.Wait(2.4f);
        bimo.Act("curious");
        story.Wait(2);
        return story;
    }

    /// <summary>The water drags everything along, and the little fish hides behind its ball of coral.</summary>
    public static Storyboard GetsDark()
    {
        var (story, fish, bimo, corals) = WhatCoralIs.Begin(Reef.Place.At(Daytime.Evening));
        story.Music("BGM007", 0.25f);
        fish.Say("Thank you for coming! Now you know all my friends.", "dance");
        story.Sound("wind", 0.5f);
        story.GetLate(Daytime.Night, 4);
        story.Effect(s_current, new(-1300, 0));
        fish.Say("Oh! The sea is getting rough. There's a storm coming!", "surprise");
        bimo.Say("Hide in your coral, little fish! We'll come back.", "greeting");
        story.Do(() => fish.Figure.SortingOrder = 0);
        fish.Slide(corals[2].Middle + new Vector2(0, 30), 1.2f);
        story.Wait(1.3f);
        fish.Say("It's nice and safe in here. See you soon!", "smile");
        return story;
    }
}
