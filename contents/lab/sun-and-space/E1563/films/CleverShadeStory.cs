namespace Tovana.Contents.Exp.E1563;

/// <summary>How a storm takes the first sunshade, and how the rain comes back at last.</summary>
internal static class CleverShadeStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    private static readonly Color s_night = Color.Rgb(0x9FB4E0);

    /// <summary>The frogs' pond after the rain, with the sunshade that the child has built.</summary>
    public static Backdrop Pond => ChosenRoof.At(Backdrops.Pond, 335);

    public static Storyboard WindTakesTheShade()
    {
        var story = new Storyboard(Backdrops.DryPond.At(Daytime.Night));
        story.Add(Sunshade.MastAlone, new(60, story.Ground + (Sunshade.Height / 2)), Sunshade.Height + 30);
        story.Add(Sunshade.Crank, new Vector2(60, story.Ground) + Sunshade.CrankAt, Sunshade.Crank.Size.Y, order: 1);
        var roof = story.Add(Sunshade.RoofOf(ShadeShape.Leaf), new(60, story.Ground + Sunshade.Height), 380, order: 1);
        var (little, grandmother) = (story.Add(Frogs.Little(), x: -130, size: 1.1f, order: 2), story.Add(Frogs.Grandmother(), x: 250, size: 1.1f, order: 2));
        roof.Act("dance", then: "dance");
        little.Act("sleep", then: "sleep");
        grandmother.Act("sleep", then: "sleep");
        story.Effect(Particles.Leaves with { Direction = 184, Speed = (700, 1100), Area = new(0, 900), Life = 3.4f, RunsAhead = 0, Rate = 9, Colors = [s_night] }, new(1250, 0));
        story.Sound("wind");
        story.Wait(1.2f);
        roof.Slide(new(-1500, 700), 2.4f);
        little.Say("Grandma, wake up! Our sunshade's flying away!", "surprise");
        grandmother.Say("And nobody was awake to fold it!", "wrong");
        return story;
    }

    /// <summary>It rains at last.</summary>
    public static Storyboard LookAtThePhoto()
    {
        var (story, little, grandmother) = InTheRain();
        story.Music("BGM010", 0.2f);
        story.Cue(Photo);
        story.Sound("sparkle");
        little.Say("Look, there's our photo, with the sunshade!", "correct");
        grandmother.Say("And listen: it's raining at last! Our pond is full again.", "dance");
        return story;
    }

    public static Storyboard WaitForAHighFive()
    {
        var (story, little, _) = InTheRain();
        little.Act("greeting");
        story.Wait(2.5f);
        little.Act("jump");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard SayGoodbye()
    {
        var story = new Storyboard(ChosenRoof.At(Backdrops.Pond.At(Daytime.Evening), 85));
        story.Music("BGM010", 0.25f);
        foreach (var (i, friend) in new[] { Cast.Dodu, Cast.Bimo, Cast.Dozo }.Index())
            story.Add(friend, x: new[] { -620, -390, 590 }[i], size: 1.1f).Act("dance", then: "dance");
        var (little, grandmother) = (story.Add(Frogs.Little(), x: -80, size: 1.3f, order: 2), story.Add(Frogs.Grandmother(), x: 250, size: 1.3f, order: 2));
        grandmother.Say("Water, shade and good friends: that's all a frog needs!", "clear");
        story.Effect(Particles.Confetti, new(0, 300));
        little.Say("Thank you! Come and see us at the pond. Bye-bye!", "greeting");
        return story;
    }

    private static (Storyboard Story, Actor Little, Actor Grandmother) InTheRain()
    {
        var story = new Storyboard(Pond);
        var (little, grandmother) = (story.Add(Frogs.Little(), x: 180, size: 1.25f, order: 2), story.Add(Frogs.Grandmother(), x: 490, size: 1.25f, order: 2));
        story.Do(() => new Node("rain", little.Figure.Node.Parent) { LocalPosition = new(0, 12, 0) }.AddRain(clouds: ChosenRoof.Order - 1));
        return (story, little, grandmother);
    }
}
