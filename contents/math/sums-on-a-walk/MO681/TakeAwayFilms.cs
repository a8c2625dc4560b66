namespace Tovana.Contents.Math.MO681;

/// <summary>Cupcakes are eaten, and balloons fly off.</summary>
internal static class TakeAwayFilms
{
    private const float TimeToThink = 3;

    private static readonly Picture s_blanket = Picture.Draw("picnic blanket", 1000, 230, static p =>
    {
        p.Solid(Shape.Polygon(new(-400, 110), new(400, 110), new(495, -105), new(-495, -105)), Color.Rgb(0xF27A6B), 10);
        for (var i = -3; i <= 3; i++)
            p.Fill(Shape.Polygon(new((i * 114) - 22, 110), new((i * 114) + 22, 110), new((i * 141) + 28, -95), new((i * 141) - 28, -95)), Color.White.WithAlpha(0.55f));
    });

    /// <summary>3 - 1 = 2.</summary>
    public static Storyboard Cupcakes()
    {
        var story = new Storyboard(Backdrops.Meadow.In(Season.Spring));
        story.Music("BGM011", 0.2f);
        story.Add(s_blanket, new(60, -330), 230, order: 1);
        Actor[] cakes = [.. Enumerable.Range(0, 3).Select(i => story.Add(Pictures.Get("cupcake"), new(-170 + (i * 230), -260), 190, order: 2))];
        var vovev = story.Add(Cast.Vovev, x: 700, size: 1.2f, order: 3);
        var dozo = story.Add(Cast.Dozo, x: -640, size: 1.2f, order: 3);
        vovev.Say("I baked cupcakes! How many are there?", "greeting");
        vovev.Count(cakes);
        dozo.Enter().Say("Oh, that smells good! May I have one?", "surprise");
        vovev.Say("Here you are!", "correct");
        cakes[0].Hop(new(-500, -230));
        story.Wait(0.6f);
        dozo.Act("eat");
        cakes[0].Vanish();
        story.Sound("eat");
        story.Wait(1.5f);
        dozo.Say("Mmm! One cupcake is gone.", "clear");
        vovev.Say("There were three, and one is gone. How many are left?", "curious");
        story.Wait(TimeToThink);
        vovev.Count(cakes[1..]);
        vovev.Say("Two cupcakes are left. Three take away one is two!", "clear");
        return story;
    }

    /// <summary>5 - 2 = 3.</summary>
    public static Storyboard Balloons()
    {
        var story = new Storyboard(Backdrops.AmusementPark);
        story.Music("BGM001", 0.2f);
        Actor[] balloons = [.. Enumerable.Range(0, 5).Select(i => story.Add(Pictures.Get("balloon"), new(-400 + (i * 200), 270 + (i % 2 * 50)), 220, order: 1))];
        var bimo = story.Add(Cast.Bimo, x: 0, size: 1.2f, order: 3);
        bimo.Say("Look, balloons! Will you count them with me?", "greeting");
        bimo.Count(balloons);
        story.Cue(Storyboard.Card);
        story.Sound("wind");
        bimo.Say("Whoosh, the wind!", "surprise");
        foreach (var balloon in balloons[3..])
            balloon.Slide(new(balloon.Middle.X + 380, 900), 3);
        bimo.Say("Oh no! Two balloons are flying away.", "wrong");
        story.Wait(0.8f);
        bimo.Say("There were five, and two are gone. How many are left?", "curious");
        story.Wait(TimeToThink);
        bimo.Count(balloons[..3]);
        bimo.Say("Three balloons are left. Five take away two is three!", "clear");
        return story;
    }
}
