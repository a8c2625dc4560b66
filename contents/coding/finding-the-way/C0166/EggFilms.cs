namespace Tovana.Contents.Coding.C0166;

/// <summary>How the eggs were lost, and how they came home.</summary>
internal static class EggFilms
{
    private const float NearSeconds = 0.5f;

    private static readonly Color[] s_colors = [Colors.Yellow, Colors.Green, Colors.Blue, Colors.Pink, Colors.Purple];

    public static Storyboard Opening()
    {
        var story = new Storyboard(Backdrops.DinosaurLand);
        story.Add(Animals.Get("flying dinosaur"), x: -640).Act("fly", then: "fly");
        story.Add(Animals.Get("quick dinosaur"), x: 690);
        var big = story.Add(Animals.Get("dinosaur"), x: 280);
        var eggs = LayEggs(story, 60);
        var bimo = story.Add(Cast.Bimo, x: -400);
        story.Sound("whoosh");
        story.Look(big, nearness: 1.6f, NearSeconds);
        story.Wait(NearSeconds);
        for (var step = 0; step < 2; step++)
        {
            big.Act("jump");
            story.Sound("thump");
            story.Wait(0.6f);
        }
        story.LookBack(NearSeconds);
        story.Sound("roll");
        foreach (var (i, egg) in eggs.Index())
            egg.Act("roll", then: "roll").Slide(new(i < 2 ? -1150 : 1150, -440), 1 + (i % 3 * 0.3f));
        story.Wait(0.7f);
        bimo.Say("Oh no, the eggs! Quick, let's collect them!", "surprise");
        return story;
    }

    public static Storyboard Ending()
    {
        var story = new Storyboard(Backdrops.DinosaurLand);
        var father = story.Add(Animals.Get("dinosaur"), x: 380);
        var bimo = story.Add(Cast.Bimo, x: -420);
        LayEggs(story, -20);
        story.Sound("cheer");
        bimo.Act("clear");
        father.Say("All our eggs are home again! Thank you!", "clear");
        bimo.Say("You told the truck only once, and it knew what to do at every egg. That was smart!", "greeting");
        return story;
    }

    /// <summary>Into their nest.</summary>
    private static Actor[] LayEggs(Storyboard story, float middle)
    {
        Actor[] eggs = [.. s_colors.Select((color, i) => story.Add(EggPictures.Egg(color), new(middle + ((i - 2) * 76), -350 + (i % 2 * 22)), 120, order: 20))];
        story.Add(EggPictures.Nest, new(middle, -420), 190, order: 21);
        return eggs;
    }
}
