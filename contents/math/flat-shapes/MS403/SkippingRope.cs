namespace Tovana.Contents.Math.MS403;

/// <summary>The film before the game: a rope hangs down in a curve, and gets straight when two friends pull.</summary>
internal static class SkippingRope
{
    private const float HandX = 330, HandY = 105, Sag = 110, Thickness = 18, GlitterSeconds = 4, LookSeconds = 2.8f;

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.Lido);
        var middle = new Vector2(0, story.Ground + HandY - (Sag / 2));
        var vovev = story.Add(Cast.Vovev, -HandX - 70);
        var dozo = story.Add(Cast.Dozo, HandX + 70);
        var curved = story.Add(Rope(Sag), middle, Sag + (2 * Thickness), order: 5);
        var straight = story.Add(Rope(0), middle + new Vector2(0, Sag / 2), 2 * Thickness, order: 5);
        story.Do(() => straight.Figure.Node.IsSwitchedOn = false);
        story.Wait(0.5f);
        vovev.Say("Look, our rope hangs down. It's curved!");
        story.Look(curved, 1.5f);
        story.Wait(1.6f);
        story.LookBack();
        dozo.Face(vovev).Say("Now pull, Vovev!", "tug");
        // It is one rope.
        story.Do(() => (curved.Figure.Node.IsSwitchedOn, straight.Figure.Node.IsSwitchedOn) = (false, true));
        story.Sound("boing");
        vovev.Act("tug", then: "tug");
        dozo.Act("tug", then: "tug");
        story.Wait(1);
        story.Effect(Particles.Stars with { Duration = GlitterSeconds }, middle);
        dozo.Say("Now it's straight!");
        story.Wait(LookSeconds);
        return story;
    }

    private static Picture Rope(float sag) => Picture.Draw($"rope {sag}", 2 * HandX, sag + (2 * Thickness), p =>
    {
        var top = sag / 2;
        var line = Shape.Draw(o => o.Move(-HandX + 14, top).Curve(0, top - (2 * sag), HandX - 14, top));
        p.Stroke(line, Colors.Red, Thickness);
        p.Stroke(line.Move(0, 3), Color.White.WithAlpha(0.35f), 4);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * (HandX - 24), top, 44, 26, 12), Colors.Wood);
    });
}
