namespace Tovana.Contents.Coding.C0166;

/// <summary>How the eggs were lost, and how they came home.</summary>
internal static class EggFilms
{
    private static readonly Color[] s_colors = [Colors.Yellow, Colors.Green, Colors.Blue, Colors.Pink, Colors.Purple];

    public static Storyboard Opening()
    {
        var story = new Storyboard(Backdrops.DinosaurLand);
        story.Add(Animals.Get("flying dinosaur"), x: -640).Act("fly", then: "fly");
        story.Add(Animals.Get("quick dinosaur"), x: 690);
        var big = story.Add(Animals.Get("dinosaur"), x: 240);
        LayEggs(story, 60);
        var bimo = story.Add(Cast.Bimo, x: -330);
        for (var step = 0; step < 2; step++)
        {
            big.Act("jump");
            story.Sound("thump");
            story.Wait(0.6f);
        }
        bimo.Say("Oh no, the eggs! Quick, let's collect them!", "surprise");
        return story;
    }

    public static Storyboard Ending()
    {
        var story = new Storyboard(Backdrops.DinosaurLand);
        var father = story.Add(Animals.Get("dinosaur"), x: 330);
        var bimo = story.Add(Cast.Bimo, x: -380);
        LayEggs(story, -180);
        story.Sound("cheer");
        bimo.Act("clear");
        father.Say("All our eggs are home again! Thank you!", "clear");
        bimo.Say("You told the truck only once, and it knew what to do at every egg. Clever you!", "greeting");
        return story;
    }

    private static void LayEggs(Storyboard story, float left)
    {
        foreach (var (i, color) in s_colors.Index())
            story.Add(EggPictures.Egg(color), new(left + (i * 84), -330 - (i % 2 * 40)), 115);
    }
}
