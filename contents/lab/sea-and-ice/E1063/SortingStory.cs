namespace Tovana.Contents.Exp.E1063;

/// <summary>The whale ship has still something to do.</summary>
internal static class SortingStory
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    public static Backdrop Sea => Backdrops.Sea;

    public static Backdrop Shore => Backdrops.Bay;

    public static Storyboard MoreIsOutThere()
    {
        var story = new Storyboard(Sea);
        story.Music("BGM005", 0.25f);
        var whale = story.Add(OpenVehicles.WhaleShip().Front, x: -1300, y: -430, size: 0.8f, order: 1);
        foreach (var (i, piece) in new[] { Rubbish.Cans[2], Rubbish.Glass[0], Rubbish.Plastic[1] }.Index())
            story.Add(piece, new(320 + (i * 130), -330 - (i % 2 * 70)), 120, order: 2).Act("dance", then: "dance");
        whale.Slide(whale.Middle + new Vector2(1050, 0), 2.4f);
        story.Wait(1.6f);
        story.Say("The whale ship is hungry again, and in this sea there's plenty to eat!");
        return story;
    }

    public static Storyboard ShowsThePhoto()
    {
        var story = new Storyboard(Shore);
        story.Music("BGM002", 0.2f);
        var dozo = story.Add(Cast.Dozo, x: 200, order: 1);
        var dodu = story.Add(Cast.Dodu, x: 430, order: 1);
        story.Add(Cast.Bimo, x: 650, order: 1).Act("clap");
        story.Cue(Photo);
        dozo.Say("Look, there's our best helper!", "correct");
        dodu.Say("We'll hang it up in the whale ship!", "jump");
        return story;
    }

    /// <summary>It goes on behind the open hand, and behind the faces.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var story = new Storyboard(Shore);
        story.Add(Cast.Dozo, x: -120, y: -370, size: 1.5f).Act("smile", then: "smile");
        story.Wait(4);
        return story;
    }

    /// <summary>It goes on behind the last words.</summary>
    public static Storyboard Waves()
    {
        var story = new Storyboard(Shore);
        foreach (var (friend, x) in new[] { (Cast.Dozo, -600f), (Cast.Dodu, -400), (Cast.Vezez, 400), (Cast.Vezo, 600) })
            story.Add(friend, x).Act("greeting", then: "greeting");
        story.Wait(4);
        return story;
    }
}
