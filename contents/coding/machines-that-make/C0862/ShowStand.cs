namespace Tovana.Contents.Coding.C0862;

/// <summary>Three broad steps with a carpet, on which dogs show themselves, below a line of flags.</summary>
internal static class ShowStand
{
    private const int Steps = 3, PlacesOnStep = 4;
    private const float Left = -700, Apart = 240, StepHeight = 178, Ground = -232, Tread = 44, Foot = 110, PoleHeight = 330, Edge = -1240, Right = 272;

    /// <summary>How much room there is above each place.</summary>
    public static Vector2 Room { get; } = new(232, 172);

    /// <summary>Where feet can be.</summary>
    public static IEnumerable<Vector2> Places => Enumerable.Range(0, Steps * PlacesOnStep)
        .Select(static i => new Vector2(Left + (((i % PlacesOnStep) + 0.5f) * Apart), Ground + (i / PlacesOnStep * StepHeight)));

    public static void AddTo(Node stage, Color carpet)
    {
        const float Width = Right - Edge, Height = ((Steps - 1) * StepHeight) + PoleHeight + Foot;
        var look = Picture.Draw($"show stand {carpet}", Width + 60, Height, p => p.At(0, Foot - (Height / 2), p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -Foot + 18), new(Width + 40, 36))), Colors.Shadow);
            foreach (var x in new[] { (Width / 2) - 26, 30 - (Width / 6) })
                p.Fill(Craft.Box(x, ((Steps - 1) * StepHeight) + (PoleHeight / 2), 14, PoleHeight, 7), Colors.Wood);
            for (var step = Steps - 1; step >= 0; step--)
                Step(p, Width, step * StepHeight, carpet.Lighter(0.12f + (step * 0.1f)), step == 0 ? Foot - 16 : StepHeight);
            Garland(p, new(0, ((Steps - 1) * StepHeight) + PoleHeight - 60), Width - 52);
        }));
        stage.Picture(look, new((Edge + Right) / 2, Ground - Foot + (Height / 2)), Height, order: 2);
    }

    /// <summary>Flags from one side to the other.</summary>
    public static void Flags(Node stage, Vector2 middle, float width) =>
        stage.Picture(Picture.Draw($"flags {width}", width, 120, p => Garland(p, new(0, 44), width)), middle, 120, order: 1);

    /// <summary>The carpet on which feet are, and the front below it.</summary>
    private static void Step(Painter p, float width, float y, Color carpet, float height)
    {
        var front = carpet.Lighter(0.42f);
        p.Fill(Craft.Box(0, y - (height / 2), width - 12, height, 6), front);
        for (var x = (-width / 2) + 60; x < (width / 2) - 30; x += 96)
            p.Fill(Shape.Draw(o => o.Move(x - 48, y - 10).Curve(x - 40, y - 62, x + 40, y - 62, x + 48, y - 10).Close()), carpet.Lighter(0.2f));
        p.Fill(Craft.Box((width / 2) - 16, y - (height / 2), 20, height, 4), front.Darker(0.12f));
        p.Solid(Craft.Box(0, y, width + 10, Tread, 12), carpet, 10);
    }

    private static void Garland(Painter p, Vector2 middle, float width)
    {
        const float Sag = 40, FlagsApart = 74;
        var arcs = (int)(width / 420);
        var span = width / arcs;
        for (var arc = 0; arc < arcs; arc++)
        {
            var (left, top) = (middle.X - (width / 2) + (arc * span), middle.Y);
            p.Stroke(Shape.Draw(o => o.Move(left, top).Curve(left + (span / 2), top - (2 * Sag), left + span, top)), Color.White, 5);
            for (var x = FlagsApart / 2; x < span; x += FlagsApart)
            {
                var share = x / span;
                var y = top - (4 * Sag * share * (1 - share));
                p.Fill(Shape.Rounded(4, new(left + x - 22, y), new(left + x + 22, y), new(left + x, y - 48)), Colors.Eight[(int)((x / FlagsApart) + (arc * 3)) % 7]);
            }
        }
    }
}
