namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The side of a piece of pipe; pieces that lie side by side join.</summary>
    public const float PipeSize = 160;

    /// <summary>A lift with doors that open from 0 to 1; what stands in it shows. Above them lies the number of the floor.</summary>
    public static Picture Lift(float open = 0, string floor = "1", Color? color = null) => Make(320, 430, p =>
    {
        var door = color ?? Colors.Steel;
        var hole = Shape.Box(new(-120, -206, 240, 320), 6);
        p.Within(hole, p =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                var leaf = Craft.Box(side * (60 + (open * 112)), -46, 122, 320);
                p.Fill(leaf, door);
                p.Fill(Craft.Box(side * (60 + (open * 112)), -46, 74, 270, 10), door.Lighter(0.25f));
                p.Fill(Craft.Box(side * (4 + (open * 112)), -46, 5, 320), door.Darker(0.3f));
            }
        });
        p.Solid(Shape.Box(new(-156, -211, 312, 420), 26).Cut(hole), Colors.Orange.Sunny(0.2f), 10);
        p.Fill(Craft.Box(0, 160, 96, 62, 16), Colors.Ink);
        p.Text(floor, Rect.Around(new(0, 160), new(86, 50)), Letters(46, Colors.Yellow));
    }, $"{open} {floor} {color}");

    public static Picture Oar(Color? color = null) => Make(90, 420, p =>
    {
        p.Solid(Craft.Box(0, 50, 18, 300, 9), Colors.Wood, 4);
        p.Solid(Shape.Rounded(18, new(-14, -40), new(14, -40), new(34, -110), new(28, -200), new(-28, -200), new(-34, -110)), color ?? Colors.Red, 6);
    }, $"{color}");

    /// <summary>A lever that is off or on.</summary>
    public static Picture Lever(bool isOn = false, Color? color = null) => Make(240, 220, p =>
    {
        p.At(Craft.Turned(0, -56, isOn ? -36 : 36), p =>
        {
            p.Fill(Craft.Box(0, 62, 18, 124, 9), Colors.Steel);
            p.Fill(Shape.Circle(new(0, 124), 30), color ?? Colors.Red);
            p.Fill(Shape.Circle(new(-9, 134), 8), Color.White.WithAlpha(0.5f));
        });
        p.Solid(Craft.Box(0, -76, 190, 60, 24), Colors.Ink.Lighter(0.3f), 10);
        p.Fill(Craft.Box(0, -56, 110, 12, 6), Colors.Ink);
    }, $"{isOn} {color}");

    /// <summary>A hoop to jump through: what one puts between its back and its front goes through it.</summary>
    public static Picture Hoop(Color? color = null, Depth depth = Depth.Whole) => Make(190, 320, p =>
    {
        var (left, right) = (Shape.Box(new(-100, -170, 100, 340)), Shape.Box(new(0, -170, 100, 340)));
        var ring = Shape.Ellipse(new(-78, -144, 156, 288));
        void Half(Shape side, Color paint) => p.Within(side, p =>
        {
            p.Stroke(ring, paint, 24);
            p.Stroke(ring.Move(-3, 3), Color.White.WithAlpha(0.3f), 5);
        });
        if (depth != Depth.Front)
            Half(right, (color ?? Colors.Orange).Darker(0.09f));
        if (depth != Depth.Back)
            Half(left, color ?? Colors.Orange);
    }, $"{color} {depth}");

    /// <summary>A floe of ice to stand on.</summary>
    public static Picture IceFloe(float width = 360) => Make(width, 130, p =>
    {
        var half = width / 2;
        var side = Shape.Draw(o => o.Move(-half + 6, 8).Curve(-half + 20, -54, -half + 70, -50).Line(-20, -60).Line(half - 80, -48).Curve(half - 16, -50, half - 6, 10).Close());
        p.Fill(side, Color.Rgb(0x9FD6EF));
        var top = Shape.Draw(o => o.Move(-half + 4, 10).Curve(-half + 10, 44, -half + 80, 50).Line(10, 60).Line(half - 70, 48).Curve(half - 8, 40, half - 4, 10).Curve(half - 30, -16, half - 90, -14).Line(-30, -24).Line(-half + 70, -12).Curve(-half + 14, -12, -half + 4, 10).Close());
        p.Fill(top, Color.Rgb(0xF2FBFF));
        p.Fill(Craft.Box(-width * 0.14f, 26, width * 0.2f, 8, 4), Color.Rgb(0xCDEBF8));
        p.Fill(Craft.Box(width * 0.2f, 10, width * 0.12f, 8, 4), Color.Rgb(0xCDEBF8));
    }, "");

    /// <summary>Steps that go up to the right.</summary>
    public static Picture Stairs(int steps = 4, float width = 110, float height = 70, Color? color = null) => Make(steps * width, (steps * height) + 4, p =>
    {
        var stone = color ?? Colors.Wood;
        for (var i = 0; i < steps; i++)
        {
            var (left, foot, top) = ((i - (steps / 2f)) * width, -steps * height / 2, (i + 1 - (steps / 2f)) * height);
            p.Fill(Shape.Box(new(left, foot, width + (i < steps - 1 ? 1 : 0), top - foot)), i % 2 == 0 ? stone : stone.Sunny(0.12f));
            p.Solid(Shape.Box(new(left, top - 18, width, 20), 8), stone.Sunny(0.42f), 7);
        }
    }, $"{steps} {color}");

    /// <summary>A piece of pipe that leads to these sides.</summary>
    public static Picture Pipe(Sides sides, Color? color = null) => Make(PipeSize + 2, PipeSize + 2, p =>
    {
        const float Half = PipeSize / 2;
        var metal = color ?? Colors.Green;
        Vector2[] ends = [.. Ends(sides)];
        p.Within(Shape.Box(Rect.Around(Vector2.Zero, new(PipeSize + 2))), p =>
        {
            foreach (var (width, paint, shift) in new[] { (72f, metal.Darker(0.2f), 0f), (56f, metal, 0f), (10f, metal.Lighter(0.45f), 12f) })
                foreach (var end in ends)
                    p.Stroke(Shape.Draw(o => o.Move(-shift, shift).Line((end.X * Half * 1.4f) - (end.X == 0 ? shift : 0), (end.Y * Half * 1.4f) + (end.Y == 0 ? shift : 0))), paint, width);
        });
        foreach (var end in ends)
        {
            var ring = Rect.Around(end * (Half - 11), end.X == 0 ? new(94, 24) : new(24, 94));
            p.Fill(Shape.Box(ring, 7), metal.Darker(0.24f));
            p.Fill(Shape.Box(ring.Grow(-4), 5), metal.Lighter(0.12f));
        }
    }, $"{sides} {color}");

    /// <summary>Scales with two pans, from -1, the left one down, to 1, the right one down.</summary>
    public static Picture Scales(float tilt = 0, Color? color = null) => Make(560, 300, p =>
    {
        const float Arm = 190, Sink = 46;
        var metal = color ?? Colors.Purple;
        p.Solid(Craft.Box(0, -124, 200, 40, 20), metal.Darker(0.1f), 10);
        p.Board(metal, 6, new(-26, -104), new(26, -104), new(10, 70), new(-10, 70));
        foreach (var side in new[] { -1, 1 })
        {
            var y = 84 - (side * tilt * Sink);
            p.Fill(Craft.Box(side * Arm, y - 26, 14, 60, 7), Colors.Steel);
            p.Solid(Shape.Draw(o => o.Move((side * Arm) - 82, y + 14).Line((side * Arm) + 82, y + 14).Curve((side * Arm) + 60, y - 22, side * Arm, y - 22).Curve((side * Arm) - 60, y - 22, (side * Arm) - 82, y + 14).Close()), Gold, 7);
        }
        p.Stroke(Shape.Draw(o => o.Move(-Arm, 36 + (tilt * Sink)).Line(Arm, 36 - (tilt * Sink))), metal.Darker(0.14f), 20);
        p.Fill(Shape.Circle(new(0, 36), 24), metal.Lighter(0.2f));
        p.Fill(Shape.Circle(new(0, 36), 9), Color.White);
    }, $"{tilt} {color}");

    /// <summary>A sprinkler for a garden; its water comes out of its upper edge.</summary>
    public static Picture Sprinkler() => Make(200, 200, static p =>
    {
        var (pipe, head) = (Colors.Blue, Colors.Orange);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -80), new(130, 32))), pipe.Darker(0.2f));
        p.Fill(Shape.Box(Rect.FromEdges(-13, -84, 13, 34), 8), pipe);
        p.Fill(Shape.Box(Rect.Around(new(0, 34), new(150, 26)), 13), head);
        foreach (var x in new[] { -66, 0, 66 })
        {
            p.Fill(Shape.Box(Rect.Around(new(x, 52), new(22, 24)), 6), head.Darker(0.12f));
            p.Fill(Shape.Circle(new(x, 84), 9), Color.Rgb(0x6CC4FF));
        }
    }, "");

    /// <summary>A bed for plants: dark soil with furrows in a wooden frame.</summary>
    public static Picture GardenBed(float width = 600, float height = 260, Color? color = null) => Make(width, height, p =>
    {
        var (wood, soil) = (color ?? Colors.Wood, Color.Rgb(0x8A5A38));
        p.Solid(Craft.Box(0, 0, width - 6, height - 6, 26), wood, 22);
        var earth = Shape.Box(Rect.Around(new(0, 8), new(width - 40, height - 52)), 18);
        p.Fill(earth, soil);
        p.Within(earth, p =>
        {
            p.Fill(Craft.Box(0, (height / 2) - 24, width, 20), soil.Darker(0.25f));
            for (var y = (height / 2) - 62; y > -height / 2; y -= 44)
                p.Fill(Craft.Box(0, y, width, 12), soil.Darker(0.13f));
        });
    }, $"{color}");

    /// <summary>A full bag of plant food, open above.</summary>
    public static Picture PlantFood(Color? color = null) => Make(136, 160, p =>
    {
        var paper = color ?? Colors.Yellow;
        p.Fill(Shape.Ellipse(new(-50, 44, 100, 28)), Color.Rgb(0x8A5A38));
        p.Solid(Shape.Draw(static o => o.Move(-52, 56).Curve(-70, -10, -58, -70).Curve(0, -80, 58, -70).Curve(70, -10, 52, 56).Curve(0, 34, -52, 56).Close()), paper, 10);
        p.Fill(Shape.Circle(new(0, -18), 36), Color.White.WithAlpha(0.85f));
        p.Stroke(Shape.Draw(static o => o.Move(0, -44).Line(0, -14)), Colors.Green.Darker(0.2f), 6);
        foreach (var side in new[] { -1, 1 })
            p.At(Craft.Turned(0, -20, side * 48), static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 14), new(16, 30))), Colors.Green));
    }, $"{color}");

    /// <summary>A bag of seeds that shows what grows out of them.</summary>
    public static Picture SeedBag(PlantKind plant, Color? color = null) => Make(130, 160, p =>
    {
        var paper = color ?? Color.Rgb(0xFFE7B5);
        p.Solid(Craft.Box(0, -10, 118, 138, 12), paper, 8);
        p.Fill(Craft.Box(0, 62, 126, 30, 8), paper.Darker(0.16f));
        p.Fill(Craft.Box(0, 50, 118, 5), paper.Darker(0.28f));
        p.Fill(Craft.Box(0, -16, 102, 114, 12), Color.White.WithAlpha(0.75f));
        var crop = plant.Crop();
        var fit = Fit(crop, new(92, 104));
        p.Draw(crop, fit with { Y = fit.Y - 16 });
    }, $"{plant.Name} {color}");

    /// <summary>A leaf that floats on a pond and carries a frog, with a flower or without.</summary>
    public static Picture LotusLeaf(bool hasFlower = false, Color? color = null) => Make(360, 200, p =>
    {
        var green = color ?? Color.Rgb(0x5FB84F);
        p.Fill(Shape.Ellipse(new(-172, -92, 344, 124)), Color.Rgb(0x2F7FB0, 0.25f));
        var leaf = Shape.Ellipse(new(-164, -72, 328, 118)).Cut(Shape.Polygon(new(0, -14), new(60, -110), new(136, -110)));
        p.Fill(leaf.Move(0, -9), green.Darker(0.28f));
        p.Fill(leaf, green);
        p.Within(leaf, p =>
        {
            foreach (var end in new Vector2[] { new(-170, -10), new(-130, 46), new(-40, 60), new(60, 56), new(150, 30), new(160, -30), new(-120, -60), new(-30, -76) })
                p.Stroke(Shape.Draw(o => o.Move(0, -14).Line(end.X, end.Y)), green.Lighter(0.25f), 5);
        });
        if (!hasFlower)
            return;
        foreach (var (turn, shade) in new[] { (-62f, 0.06f), (62, 0.06f), (-34, 0), (34, 0), (0, 0) })
            p.At(Craft.Turned(-84, 12, turn), p => p.Fill(Shape.Draw(static o => o.Move(0, -4).Curve(-28, 34, 0, 74).Curve(28, 34, 0, -4).Close()), Colors.Pink.Darker(shade)));
        p.Fill(Shape.Circle(new(-84, 14), 11), Colors.Yellow);
    }, $"{hasFlower} {color}");

    /// <summary>A wheel by itself.</summary>
    public static Picture Wheel(Color? color = null, float size = 160) => Make(size + 8, size + 8, p => Wheel(p, Vector2.Zero, size / 2, color ?? Colors.Red), $"{color}");
}
