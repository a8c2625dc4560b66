namespace Tovana.Contents.Math.MO480;

/// <summary>2 + 3, 3 + 2 and 4 + 1: one friend after the other runs over to the red blanket.</summary>
internal static class AlwaysFive
{
    private const float TimeToThink = 2.5f, Size = 1.05f;

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.Park.In(Season.Spring));
        story.Music("BGM019", 0.2f);
        story.Add(Blanket("red blanket", Colors.Red, 860), new(-500, -352), 190, order: 1);
        story.Add(Blanket("blue blanket", Colors.Blue, 700), new(450, -352), 190, order: 1);
        var vovev = story.Add(Cast.Vovev, x: -800, size: Size, order: 2);
        var vezo = story.Add(Cast.Vezo, x: -600, size: Size, order: 3);
        var komi = story.Add(Cast.Komi, x: 240, size: Size, order: 4);
        var dozo = story.Add(Cast.Dozo, x: 450, size: Size, order: 3);
        var ziri = story.Add(Cast.Ziri, x: 670, size: Size, order: 2);
        story.Say("Five friends are playing a game on two blankets.");
        story.Count(vovev, vezo);
        story.Say("Two are on the red blanket.");
        story.Count(komi, dozo, ziri);
        story.Say("And three are on the blue one. Two and three make five!");
        vovev.Say("One more time! Who's coming over to us?", "greeting");
        Run(komi, -400);
        komi.Say("Here I am!", "correct");
        Ask("Now three are on the red blanket, and two on the blue one. How many friends are there?");
        story.Count(vovev, vezo, komi, dozo, ziri);
        story.Say("Five again! Three and two make five.");
        vezo.Say("One more time! Who else is coming?", "greeting");
        Run(dozo, -200);
        story.Cue(Storyboard.Card);
        dozo.Say("Make room for me!", "correct");
        Ask("Now four are here, and one is there. Are they still five? What do you think?");
        story.Count(vovev, vezo, komi, dozo, ziri);
        story.Say("Yes! Four and one make five, too.");
        ziri.Say("However we play, we are always five friends!", "clear");
        return story;

        void Run(Actor friend, float x)
        {
            story.Sound("run");
            friend.Run(x);
        }

        void Ask(string question)
        {
            story.Say(question);
            story.Wait(TimeToThink);
        }
    }

    private static Picture Blanket(string name, Color color, float width) => Picture.Draw(name, width, 190, p =>
    {
        var (half, slant) = (width / 2, 50);
        p.Solid(Shape.Polygon(new(slant - half, 90), new(half - slant, 90), new(half - 5, -85), new(5 - half, -85)), color, 10);
        foreach (var y in new[] { 60, -55 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(width - 110 - (y / 2), 10)), 5), Color.White.WithAlpha(0.6f));
    });
}
