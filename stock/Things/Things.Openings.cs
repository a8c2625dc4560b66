namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A door in its frame, 260 x 420. It opens from 0 to 1; what stands behind shows through.</summary>
    public static Picture Door(Color? color = null, float open = 0)
    {
        var leaf = color ?? Colors.Red;
        return Make(300, 460, p =>
        {
            const float Width = 208, Height = 372, Foot = -212;
            var frame = Colors.Wood.Sunny(0.3f);
            p.Fill(Shape.Box(new(-132, Foot, 264, 424), 18).Cut(Shape.Box(new(-Width / 2, Foot - 20, Width, Height + 20), 10)), frame);
            p.Fill(Craft.Box(0, 206, 288, 24, 12), frame.Darker(0.1f));
            // The free edge comes towards the one who looks.
            var edge = (-Width / 2) + (Width * (1 - (0.74f * open)));
            var (lift, drop) = (22 * open, 14 * open);
            Vector2 At(float x, float y) => new((-Width / 2) + ((edge + (Width / 2)) * x), Foot - (drop * x) + ((Height + ((lift + drop) * x)) * y));
            Shape Panel(float left, float bottom, float right, float top) => Shape.Polygon(At(left, bottom), At(right, bottom), At(right, top), At(left, top));
            p.Fill(Panel(0, 0, 1, 1), leaf.Darker(0.12f * open));
            p.Fill(Panel(0, 0, 1, 0.03f), leaf.Darker(0.2f));
            foreach (var (bottom, top) in new[] { (0.1f, 0.42f), (0.52f, 0.9f) })
            {
                var panel = Panel(0.14f, bottom, 0.86f, top);
                p.Fill(panel, leaf.Darker(0.2f));
                p.Stroke(panel, leaf.Darker(0.2f), 8);
                var face = Panel(0.17f, bottom + 0.005f, 0.83f, top - 0.025f);
                p.Fill(face, leaf.Lighter(0.1f));
                p.Stroke(face, leaf.Lighter(0.1f), 6);
            }
            var knob = At(0.92f, 0.47f);
            p.Fill(Shape.Circle(knob + new Vector2(0, -4), 13), leaf.Darker(0.3f));
            p.Fill(Shape.Circle(knob, 13), Colors.Yellow);
            p.Fill(Shape.Circle(knob + new Vector2(-3, 4), 4), Color.White.WithAlpha(0.7f));
        }, $"{leaf} {open}");
    }

    /// <summary>A window whose panes can be looked through; what stands behind it shows.</summary>
    public static Picture Window(float width = 360, float height = 320, Color? color = null)
    {
        var wood = color ?? Colors.Wood;
        return Make(width, height, p =>
        {
            var frame = Craft.Box(0, 14, width - 32, height - 32, 26);
            var glass = Craft.Box(0, 14, width - 72, height - 72, 12);
            p.Fill(glass, Color.Rgb(0xBFE6FB, 0.3f));
            p.Within(glass, p =>
            {
                foreach (var (x, wide) in new[] { (-0.2f, 34f), (-0.02f, 14f) })
                    p.At(Craft.Turned(width * x, 20, -32), p => p.Fill(Craft.Box(0, 0, wide, height * 1.5f), Color.White.WithAlpha(0.25f)));
            });
            p.Fill(Craft.Box(0, 14, 12, height - 60), wood.Darker(0.06f));
            p.Fill(Craft.Box(0, 14, width - 60, 12), wood.Darker(0.06f));
            p.Fill(frame.Cut(glass), wood);
            p.Fill(frame.Cut(glass).Common(glass.Move(0, 6)), wood.Darker(0.18f));
            p.Solid(Craft.Box(0, (-height / 2) + 17, width - 4, 32, 16), wood.Darker(0.1f), 10);
        }, $"{wood}");
    }

    /// <summary>A pair of curtains on a rail, from 0, closed, to 1, drawn aside.</summary>
    public static Picture Curtains(float width = 560, float height = 420, Color? color = null, float open = 0)
    {
        var cloth = color ?? Colors.Red;
        return Make(width, height, p =>
        {
            const int Folds = 7;
            const float Aside = 0.55f, Waist = 0.45f;
            var reach = (width / 2) - 24;
            var (top, foot) = ((height / 2) - 24, (-height / 2) + 14);
            var middle = foot + ((top - foot) * 0.4f);
            foreach (var side in new[] { -1, 1 })
            {
                // Seen from the outer edge; a curtain that is drawn aside is held by a band.
                float Across(float fold, float share) => side * (reach - (reach * fold / Folds * (1 - (open * share))));
                for (var i = 0; i < Folds; i++)
                    p.Fill(Shape.Draw(o => o
                        .Move(Across(i, Aside - 0.12f), top).Line(Across(i + 1.1f, Aside - 0.12f), top)
                        .Curve(Across(i + 1.1f, Aside), middle + 60, Across(i + 1.1f, Aside + (Waist * 0.6f)), middle)
                        .Curve(Across(i + 1.1f, Aside + 0.08f), middle - 50, Across(i + 1.1f, Aside + 0.02f), foot)
                        .Curve(Across(i + 0.5f, Aside + 0.02f), foot - 14, Across(i, Aside + 0.02f), foot)
                        .Curve(Across(i, Aside + 0.08f), middle - 50, Across(i, Aside + (Waist * 0.6f)), middle)
                        .Curve(Across(i, Aside), middle + 60, Across(i, Aside - 0.12f), top).Close()), i % 2 == 0 ? cloth : cloth.Darker(0.13f));
                if (open > 0.5f)
                    p.Solid(Craft.Box((Across(0, 0) + Across(Folds, Aside + (Waist * 0.6f))) / 2, middle, MathF.Abs(Across(0, 0) - Across(Folds, Aside + (Waist * 0.6f))) + 14, 24, 12), Colors.Yellow, 6);
            }
            p.Solid(Craft.Box(0, top + 4, width - 36, 20, 10), Colors.Wood, 7);
            foreach (var side in new[] { -1, 1 })
                p.Solid(Shape.Circle(new(side * ((width / 2) - 16), top + 4), 15), Colors.Wood.Lighter(0.1f), 6);
        }, $"{cloth} {open}");
    }
}
