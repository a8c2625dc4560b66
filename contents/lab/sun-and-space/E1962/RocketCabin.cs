namespace Tovana.Contents.Exp.E1962;

/// <summary>What Lina and Bimo see through the window of the rocket, higher and higher.</summary>
internal static class RocketCabin
{
    private const float WindowSize = 380, WindowY = 190, Apart = 560;

    public static Storyboard IsEntered()
    {
        var (story, lina, bimo) = At(-1850);
        bimo.Say("What a big window!", "surprise");
        lina.Say("Sit down next to me! Soon you'll see the whole sea.", "greeting");
        return story;
    }

    public static Storyboard FliesOverTheBeach()
    {
        var (story, lina, bimo) = At(-1420);
        bimo.Say("We're flying! I can see the whole beach.", "clear");
        lina.Act("correct");
        return story;
    }

    public static Storyboard IsLighter()
    {
        var (story, lina, bimo) = At(-800);
        bimo.Say("Bye-bye, tank! Now we're much lighter.", "greeting");
        lina.Act("correct");
        return story;
    }

    public static Storyboard SeesStars()
    {
        var (story, lina, bimo) = At(900);
        bimo.Say("Look, now I can see the stars!", "surprise");
        lina.Act("correct");
        return story;
    }

    public static Storyboard SeesItsHouse()
    {
        var (story, lina, bimo) = At(1790);
        bimo.Say("There's our house! It's flying to the moon.", "clear");
        lina.Act("clear");
        return story;
    }

    /// <param name="height">Which part of the sky is behind the windows.</param>
    private static (Storyboard Story, Actor Lina, Actor Bimo) At(float height)
    {
        var story = new Storyboard(Backdrops.SpaceStation);
        foreach (var x in new[] { -Apart, 0, Apart })
            story.Add(Window(x, height), new(x, WindowY), WindowSize);
        return (story, story.Add(Guests.Get("spacewoman"), x: -290, size: 1.2f, order: 2), story.Add(Cast.Bimo, x: 290, size: 1.2f, order: 2));
    }

    private static Picture Window(float x, float height) => Picture.Draw($"window of a rocket at {x} {height}", WindowSize, WindowSize, p =>
    {
        p.Solid(Shape.Circle((WindowSize / 2) - 6), Color.Rgb(0x9AA4BF), 12);
        p.Within(Shape.Circle((WindowSize / 2) - 40), p => p.Draw(Ascent.Sky, Rect.Around(new(-x, -height), Ascent.Sky.Size)));
    });
}
