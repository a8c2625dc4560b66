namespace Tovana.Contents.Exp.E1763;

/// <summary>The story around the search.</summary>
internal static class SearchStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    private static readonly string[] s_kinds = ["young whale shark", "whale shark", "green whale shark"];

    public static Storyboard WhoSwimsThere()
    {
        var story = new Storyboard(Backdrops.Bay);
        story.Music("BGM005", 0.2f);
        var dodu = story.Add(Cast.Dodu, x: -280, size: 1.2f);
        var bimo = story.Add(Cast.Bimo, x: 260, size: 1.2f);
        bimo.Think(Animals.Get("whale shark").ToPicture("swim")).Say("How many whale sharks are there?", "curious");
        dodu.Say("Let's look in all the seas!", "greeting");
        return story;
    }

    public static Storyboard SayThankYou()
    {
        var (story, bimo) = Dive();
        foreach (var (i, kind) in s_kinds.Index())
        {
            var one = story.Add(Animals.Get(kind), PlaceOf(i).X - 1200 - (i * 100), PlaceOf(i).Y, size: 0.9f, order: i);
            one.Slide(one.Middle + PlaceOf(i) - one.Place, 2.4f);
        }
        story.Sound("bubble");
        story.Wait(2.4f);
        bimo.Say("Look, they've come to see you!", "surprise");
        story.Cue(Photo);
        story.Effect(Particles.Bubbles, new(-100, 120));
        bimo.Say("Now they all have a name. They like that!", "correct");
        return story;
    }

    /// <summary>It goes on behind the faces and the open hand.</summary>
    public static Storyboard Waits()
    {
        var (story, bimo) = Dive();
        foreach (var (i, kind) in s_kinds.Index())
            story.Add(Animals.Get(kind), PlaceOf(i).X, PlaceOf(i).Y, size: 0.9f, order: i).Act("swim", then: "swim");
        bimo.Act("greeting");
        story.Wait(4);
        return story;
    }

    /// <summary>Where each of the whale sharks swims.</summary>
    private static Vector2 PlaceOf(int one) => new(one == 1 ? -130 : -390, 140 - (one * 215));

    private static (Storyboard Story, Actor Bimo) Dive()
    {
        var story = new Storyboard(Backdrops.UnderWater);
        var bimo = story.Add(Cast.Bimo, x: 615, y: -360, order: 4);
        story.Do(() => bimo.Figure.Dive());
        return (story, bimo);
    }
}
