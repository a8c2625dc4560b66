namespace Tovana.Contents.Exp.E0861;

/// <summary>The story of the concert that can't begin.</summary>
internal static class ConcertNight
{
    /// <summary>How far apart the three stand who want a high five. Their hands are over their heads.</summary>
    public const float Apart = 440;

    private static readonly Backdrop s_hall = Backdrops.Stage.At(Daytime.Evening);

    /// <summary>The stage without its spotlights.</summary>
    private static readonly Picture s_unlit = Picture.Draw("stage without light", Backdrop.Width, Backdrop.Height, static p =>
    {
        const float Boards = -225;
        p.Fill(Shape.Box(Rect.FromEdges(-Backdrop.Width / 2, Boards, Backdrop.Width / 2, Backdrop.Height / 2)), Color.Rgb(0x7A69BC));
        p.Fill(Shape.Box(Rect.FromEdges(-Backdrop.Width / 2, -Backdrop.Height / 2, Backdrop.Width / 2, Boards)), Color.Rgb(0xB98150));
        for (var x = -1200; x <= 1200; x += 120)
            p.Stroke(Shape.Draw(o => o.Move(x * 0.8f, Boards).Line(x * 1.3f, -Backdrop.Height / 2)), Color.Rgb(0x9C6A3F), 6);
    });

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
        vezez.Say("Hello! I can see you!", "greeting");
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
        var story = Unlit();
        var vezez = Band(story);
        story.Add(s_torch, default, Backdrop.Height, order: 30);
        vezez.Say("That's better! Look, the whole band is here.", "correct");
        vezez.Say("But no electricity comes to our concert hall. No light, and no music!", "wrong");
        vezez.Say("Can you bring it to us?", "curious");
        return story;
    }

    public static Storyboard Plays()
    {
        var story = new Storyboard(s_hall);
        story.Music("BGM019", 0.35f);
        var vezez = Band(story, "dance");
        story.Effect(Particles.Notes, new(-300, 0));
        story.Effect(Particles.Notes, new(300, 0));
        story.Wait(2.5f);
        vezez.Say("Let there be music!", "sing");
        story.Wait(2.5f);
        story.Sound("applause");
        story.Effect(Particles.Confetti, new(0, -540));
        story.Wait(1.5f);
        return story;
    }

    public static Storyboard WaitsForHighFives()
    {
        var story = new Storyboard(s_hall);
        foreach (var (i, friend) in new[] { Cast.Rudov, Cast.Vovev, Cast.Vezez }.Index())
            story.Add(friend, (i - 1) * Apart, y: -490).Act("smile", then: "smile");
        story.Wait(4);
        return story;
    }

    private static (Storyboard Story, Actor Vezez) Dark()
    {
        var story = Unlit();
        var vezez = story.Add(Cast.Vezez, x: -60, y: -470, size: 1.4f);
        story.Add(s_dark, default, Backdrop.Height, order: 30);
        return (story, vezez);
    }

    private static Storyboard Unlit()
    {
        var story = new Storyboard(s_hall);
        story.Add(s_unlit, default, Backdrop.Height, order: -9);
        return story;
    }

    /// <summary>Vezez sings, and three friends play.</summary>
    private static Actor Band(Storyboard story, string act = "idle")
    {
        foreach (var (friend, x, instrument) in new[] { (Cast.Rudov, -480f, "microphone"), (Cast.Vovev, -230, "saxophone"), (Cast.Zerodavi, 460, "trumpet") })
            story.Add(friend, x).Hold(Pictures.Get(instrument)).Act(act, then: act);
        return story.Add(Cast.Vezez, x: 120, order: 1).Act(act, then: act);
    }
}
