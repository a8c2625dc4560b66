namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A swim ring as it lies there, or what one sees of it around somebody's belly (<see cref="Fit.Waist"/>, 90 high).</summary>
    public static Picture SwimRing(Color color, Color stripes, bool isWorn = false) => isWorn
        ? Make(240, 90, p =>
        {
            var half = Shape.Draw(static o => o.Move(-112, 24).Curve(-112, -38, 0, -38).Curve(112, -38, 112, 24).Curve(112, 34, 96, 34).Curve(84, 34, 80, 22)
                .Curve(66, -2, 0, -2).Curve(-66, -2, -80, 22).Curve(-84, 34, -96, 34).Curve(-112, 34, -112, 24).Close());
            p.Fill(half, color);
            p.Within(half, p =>
            {
                foreach (var x in new[] { -95, -36, 36, 95 })
                    p.Fill(Shape.Box(new(x - 13, -50, 26, 100)), stripes);
            });
        }, $"{color} {stripes}")
        : Make(220, 220, p =>
        {
            var ring = Shape.Circle(104).Cut(Shape.Circle(50));
            p.Fill(ring, color);
            p.Within(ring, p =>
            {
                for (var i = 0; i < 4; i++)
                    p.Fill(Shape.Pie(Vector2.Zero, 120, 30 + (i * 90), 30), stripes);
            });
            p.Stroke(Shape.Circle(78), Color.White.WithAlpha(0.3f), 8);
        }, $"{color} {stripes}");
}
