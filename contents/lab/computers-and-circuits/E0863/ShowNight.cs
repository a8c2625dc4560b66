namespace Tovana.Contents.Exp.E0863;

/// <summary>The story around the light show.</summary>
internal static class ShowNight
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    private static readonly Backdrop s_hall = Backdrops.Stage;

    public static Storyboard WantsToDance()
    {
        var story = new Storyboard(ConcertHall.Unlit);
        var dozo = story.Add(Cast.Dozo, x: 0, size: 1.2f);
        dozo.Say("Tonight I'm going to dance!", "dance");
        dozo.Say("But the stage looks so plain. I need a light show!", "wrong");
        return story;
    }

    public static Storyboard SaysThankYou()
    {
        var story = new Storyboard(E0863Scene.Show);
        story.Music("BGM019", 0.2f);
        var vezez = story.Add(Cast.Vezez, x: 440, order: 41);
        var dozo = story.Add(Cast.Dozo, x: 0, y: E0863Scene.Floor, size: 1.05f, order: 30);
        story.Sound("applause");
        dozo.Act("clear", then: "clear");
        story.Effect(Particles.Confetti, new(0, -540));
        vezez.Say("Bravo! What a wonderful show!", "clap");
        dozo.Say("Your lights made me dance like never before!", "cheer");
        return story;
    }

    public static Storyboard WaitsForAHighFive()
    {
        var story = new Storyboard(s_hall);
        var dozo = story.Add(Cast.Dozo, x: -120, y: -480, size: 1.5f);
        dozo.Act("smile", then: "smile");
        story.Wait(4);
        return story;
    }

    /// <summary>It goes on behind the faces, and leaves room for them.</summary>
    public static Storyboard Wonders()
    {
        var story = new Storyboard(s_hall);
        story.Add(Cast.Dozo, x: 0, y: -235, size: 1.15f).Act("curious", then: "curious");
        story.Wait(4);
        return story;
    }

    /// <summary>The last word belongs to whoever leads through the evening.</summary>
    public static Storyboard TheCurtainFalls()
    {
        var story = new Storyboard(s_hall);
        story.Music("BGM019", 0.2f);
        var vezez = story.Add(Cast.Vezez, x: -660, order: 1);
        foreach (var (friend, x) in new[] { (Cast.Dozo, -440f), (Cast.Rudov, -250), (Cast.Bimo, -70) })
            story.Add(friend, x).Act("greeting", then: "smile");
        vezez.Say("Thank you all for coming! And who made the lights?", "greeting");
        story.Cue(Photo);
        vezez.Say("You did!", "clap");
        story.Sound("applause");
        story.Wait(1.5f);
        return story;
    }
}
