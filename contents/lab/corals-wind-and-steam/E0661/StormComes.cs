namespace Tovana.Contents.Exp.E0661;

/// <summary>The end of the visit: the sea gets rough.</summary>
internal static class StormComes
{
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

    public static Storyboard GetsDark()
    {
        var story = new Storyboard(Reef.Place.At(Daytime.Evening));
        story.Music("BGM006", 0.25f);
        for (var i = 0; i < Corals.Count; i++)
            story.Add(i is 0 or 3 ? Corals.Pale(i) : Corals.Get(i), new(-650 + (i * 180), story.Ground + 60 + (i % 2 * 50)), 230, order: 1);
        var (fish, bimo) = (story.Add(Reef.LittleFish, x: -160, y: 70, size: 1.4f, order: 4), story.Add(Cast.Bimo, x: 520, size: 1.35f, order: 4));
        story.Do(() => bimo.Figure.Dive());
        fish.Say("Thank you for coming! Now you know all my friends.", "dance");
        story.Sound("wind", 0.5f);
        fish.Say("Oh! The sea is getting rough. There's a storm coming!", "surprise");
        bimo.Say("Hide in your coral, little fish! We'll come back.", "greeting");
        return story;
    }
}
