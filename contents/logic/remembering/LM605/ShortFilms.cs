namespace Tovana.Contents.Logic.LM605;

/// <summary>Four stories, so short that everything in them can be remembered.</summary>
internal static class ShortFilms
{
    private const float Finish = 760;

    private static readonly Picture s_shootingStar = Picture.Draw("shooting star", 420, 170, static p =>
    {
        p.Fill(Shape.Polygon(new(-200, -14), new(160, -20), new(160, -66)), Color.Rgb(0xFFF3B0, 0.55f));
        p.At(160, -44, static p => p.Fill(Shape.Star(5, 40, 18), Color.Rgb(0xFFE45C)));
    });

    /// <summary>Two look at the stars, and one of them gets tired.</summary>
    public static Storyboard Stars()
    {
        var story = new Storyboard(Backdrops.Meadow.At(Daytime.Night));
        var (dozo, vezo) = (story.Add(Cast.Dozo, -330, size: 2), story.Add(Cast.Vezo, 330, size: 2));
        var dream = story.Add(Pictures.Get("zzz"), new(-80, 330), 220);
        vezo.Say("Look, Dozo! So many stars!", "greeting");
        story.Add(s_shootingStar, new(-1200, 505), 84).Slide(new(1250, 445), 2.6f);
        dozo.Say("Oh, there's a shooting star!", "greeting");
        dozo.Act("sleep", then: "sleep");
        dream.Appear();
        story.Sound("snore");
        story.Wait(1.2f);
        vezo.Say("Dozo? Are you asleep?", "surprise");
        story.Wait(0.2f);
        return story;
    }

    /// <summary>The one who seems slow is first.</summary>
    public static Storyboard Race()
    {
        var story = new Storyboard(Backdrops.RaceTrack);
        story.Add(Pictures.Get("chequered flag"), new(Finish + 60, 40), 420, order: 1);
        // Each has a lane, where it starts and how far it gets: nobody hides anybody.
        var runners = new[] { (Cast.Komi, -300f, -390f, 480f, 3.6f), (Cast.Vovev, -390f, -595f, 220f, 4.2f), (Cast.Veziz, -480f, -800f, Finish, 2.7f) }
            .Select((runner, i) => (Who: story.Add(runner.Item1, runner.Item3, runner.Item2, 1.2f, order: 10 + i), Way: runner.Item4 - runner.Item3, Seconds: runner.Item5)).ToArray();
        runners[1].Who.Say("I'm the fastest of all!", "clear");
        story.Sound("whistle");
        foreach (var (who, way, seconds) in runners)
            who.Act("run", then: "run").Slide(who.Middle + new Vector2(way, 0), seconds);
        story.Wait(2.7f);
        var winner = runners[^1].Who;
        story.Sound("cheer");
        story.Effect(Particles.Confetti, winner.Middle);
        winner.Say("Hooray! I'm first!", "clear");
        story.Wait(0.5f);
        return story;
    }

    /// <summary>Somebody takes a nap, somebody fetches a fork, and somebody has good luck.</summary>
    public static Storyboard Cake()
    {
        var story = new Storyboard(Backdrops.Cafe);
        var top = Backdrops.Cafe.Where(Place.Table);
        var cake = story.Add(Pictures.Get("unlit birthday cake"), new(top.Center.X, top.Bottom + 110), 240, order: 5);
        var (komi, girl) = (story.Add(Cast.Komi, -620, size: 1.3f), story.Add(Guests.Get("girl"), 330, size: 1.4f, order: 6));
        komi.Act("sleep", then: "sleep");
        girl.Say("My cake! I'll get a fork.");
        girl.Leave();
        var dodu = story.Add(Cast.Dodu, -300, size: 1.4f, order: 7);
        dodu.Enter();
        story.Wait(1.7f);
        dodu.Act("eat");
        story.Sound("eat");
        cake.Vanish();
        story.Wait(1.2f);
        dodu.Leave();
        story.Wait(0.3f);
        girl.Hold(Pictures.Get("fork and knife"), 130).Run(330);
        story.Wait(1.4f);
        girl.Say("Oh! Where's my cake?", "surprise");
        return story;
    }

    /// <summary>A present that doesn't wait.</summary>
    public static Storyboard Present()
    {
        var story = new Storyboard(Backdrops.Garden);
        var zerodavi = story.Add(Cast.Zerodavi, -420, size: 1.9f);
        var present = story.Add(Pictures.Get("wrapped gift"), new(120, -230), 300, order: 8);
        zerodavi.Say("A present! What's in it?", "curious");
        present.Vanish();
        story.Sound("magic");
        var frog = story.Add(Animals.Get("frog"), 120, size: 2.4f, order: 9);
        frog.Appear();
        story.Wait(0.7f);
        story.Sound("frog");
        frog.Hop(frog.Place + new Vector2(300, 0));
        story.Wait(0.6f);
        zerodavi.Say("Hey, wait for me!", "surprise");
        frog.Hop(frog.Place + new Vector2(800, 0));
        zerodavi.Run(700);
        story.Wait(1.6f);
        return story;
    }
}
