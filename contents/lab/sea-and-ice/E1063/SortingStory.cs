namespace Tovana.Contents.Exp.E1063;

/// <summary>The whale ship has still something to do.</summary>
internal static class SortingStory
{
    public static Backdrop Sea => Backdrops.Sea.At(Daytime.Evening);

    public static Storyboard MoreIsOutThere()
    {
        var story = new Storyboard(Sea);
        story.Music("BGM012", 0.25f);
        var whale = story.Add(OpenVehicles.WhaleShip().Front, x: -1300, y: -430, size: 0.8f, order: 1);
        foreach (var (i, piece) in new[] { Rubbish.Cans[2], Rubbish.Glass[0], Rubbish.Plastic[1] }.Index())
            story.Add(piece, new(320 + (i * 130), -330 - (i % 2 * 70)), 120, order: 2).Act("dance", then: "dance");
        whale.Slide(whale.Middle + new Vector2(1050, 0), 2.4f);
        story.Wait(1.6f);
        story.Say("The whale ship is hungry again, and there's plenty left to eat!");
        return story;
    }
}
