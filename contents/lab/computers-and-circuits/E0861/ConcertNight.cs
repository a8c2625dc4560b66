namespace Tovana.Contents.Exp.E0861;

/// <summary>The story of the concert that can't begin.</summary>
internal static class ConcertNight
{
    /// <summary>How far apart the three musicians stand. When they want a high five, their hands are over their heads.</summary>
    public const float Apart = 440;

    private static readonly Backdrop s_hall = Backdrops.Stage.At(Daytime.Evening);

    private static readonly Picture s_dark = Picture.Draw("dark hall", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0x120D2B).WithAlpha(0.78f)));

    /// <summary>The light of a torch falls on the musicians.</summary>
    private static readonly Picture s_torch = Picture.Draw("dark hall with a light", Backdrop.Width, Backdrop.Height, static p =>
    {
        var all = Craft.Box(0, 0, Backdrop.Width, Backdrop.Height);
        for (var i = 0; i < 4; i++)
            p.Fill(all.Cut(Shape.Ellipse(Rect.Around(new(0, -90), new(1440 - (i * 50), 860 - (i * 50))))), Color.Rgb(0x120D2B).WithAlpha(0.4f));
    });

    public static Storyboard IsInTheDark()
    {
        var (story, vezez) = Dark();
        vezez.Say("Hello! Can you hear me?", "greeting");
        story.SeeYourself();
        vezez.Say("But can you see me? All the lights have gone out!", "wrong");
        return story;
    }

    /// <summary>It goes on behind the button for the torch.</summary>
    public static Storyboard WaitsForLight()
    {
        var (story, vezez) = Dark();
        vezez.Act("curious", then: "curious");
        story.Wait(4);
        return story;
    }

    public static Storyboard IsSeen()
    {
        var story = new Storyboard(ConcertHall.Unlit);
        var vezez = Band(story)[1];
        story.Add(s_torch, default, Backdrop.Height, order: 30);
        vezez.Say("That's better! Look, the whole band is here.", "correct");
        vezez.Say("But no electricity comes to our concert hall. No light, and no music!", "wrong");
        vezez.Say("Can you bring it to us?", "curious");
        return story;
    }

    public static Storyboard Plays()
    {
        var story = new Storyboard(s_hall);
        story.Music("BGM017", 0.35f);
        var band = Band(story);
        band[1].Say("Let there be music!", "sing");
        foreach (var musician in band)
            musician.Act("dance", then: "dance");
        story.Effect(Particles.Notes, new(-300, 0));
        story.Effect(Particles.Notes, new(300, 0));
        story.Wait(5);
        story.Sound("applause");
        story.Effect(Particles.Confetti, new(0, -540));
        story.Wait(1.5f);
        return story;
    }

    public static Storyboard WaitsForHighFives()
    {
        var story = new Storyboard(s_hall);
        foreach (var musician in Band(story))
            musician.Act("smile", then: "smile");
        story.Wait(4);
        return story;
    }

    private static (Storyboard Story, Actor Vezez) Dark()
    {
        var story = new Storyboard(ConcertHall.Unlit);
        var vezez = AddSinger(story);
        story.Add(s_dark, default, Backdrop.Height, order: 30);
        return (story, vezez);
    }

    /// <summary>Vezez sings, between two friends who play.</summary>
    private static Actor[] Band(Storyboard story)
    {
        return [Player(Cast.Rudov, "trumpet", -Apart), AddSinger(story), Player(Cast.Vovev, "saxophone", Apart)];

        Actor Player(SkeletonData friend, string instrument, float x) => story.Add(friend, x, y: -330, size: 1.1f).Hold(Pictures.Get(instrument));
    }

    private static Actor AddSinger(Storyboard story) => story.Add(Cast.Vezez, x: 0, y: -450, size: 1.3f, order: 1);
}
