using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A carousel with cups that pass by in front and behind. One gets in at the front.</summary>
public sealed class Carousel : FairRide
{
    private const float HalfWidth = 560, HalfDepth = 120, Floor = -280, Top = 400;
    private const int PoleOrder = 0, RoofOrder = 500;

    internal static Carousel Add(Node parent, int cars, int seatsEach, Vector2 at, int order, IReadOnlyList<Color> colors)
    {
        var carousel = Add<Carousel>(parent, at, order);
        carousel.Node.Picture(s_floor, new(0, Floor), order: -1000);
        carousel.Node.Picture(s_pole, new(0, (Floor + Top) / 2), Top - Floor, PoleOrder);
        carousel.Node.Picture(s_roof, new(0, Top - 60), order: RoofOrder);
        for (var i = 0; i < cars; i++)
            carousel.AddCar(OpenVehicles.Cup(seatsEach, colors[i % colors.Count]), Math.Clamp(8f / (cars * seatsEach), 0.5f, 1));
        carousel.Place();
        return carousel;
    }

    protected override void Place()
    {
        var cars = Cars;
        // Nobody waits behind the pole.
        var first = cars.Count % 2 == 0 ? 0.5f : 0;
        for (var i = 0; i < cars.Count; i++)
        {
            var (sin, cos) = MathF.SinCos((Turns - ((i + first) / cars.Count)) * MathF.Tau);
            cars[i].Node.LocalPosition = new(sin * HalfWidth * 0.78f, Floor - (cos * HalfDepth) - 10, 0);
            // Who is far away is a little smaller, and behind the pole.
            var near = 0.86f + (0.14f * cos);
            cars[i].Node.LocalScale = new(near, near, 1);
            cars[i].Node.Get<SortingGroup>()!.SortingOrder = (int)(cos * 100);
        }
    }

    private static readonly Picture s_floor = Picture.Draw("floor of a carousel", (HalfWidth * 2) + 60, (HalfDepth * 2) + 190, static p =>
    {
        var area = Rect.Around(new(0, 0), new((HalfWidth * 2) + 40, (HalfDepth * 2) + 90));
        p.Fill(Shape.Ellipse(area with { Y = area.Y - 46 }), Color.Rgb(0xC2477C));
        p.Fill(Shape.Ellipse(area with { Y = area.Y - 30 }), Color.Rgb(0xFFD65C));
        p.Fill(Shape.Ellipse(area), Color.Rgb(0xF9E3C0));
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(HalfWidth * 1.1f, HalfDepth * 1.2f))), Color.Rgb(0xF0CF9C));
    });

    private static readonly Picture s_pole = Picture.Draw("pole of a carousel", 200, Top - Floor, static p =>
    {
        var pole = Shape.Box(Rect.Around(Vector2.Zero, new(120, Top - Floor)), 20);
        p.Fill(pole, Color.Rgb(0xFDFBF6));
        p.Within(pole, static p =>
        {
            for (var y = -600; y < 600; y += 110)
                p.Stroke(Shape.Draw(o => o.Move(-80, y).Line(80, y + 80)), Color.Rgb(0xFF8FB6), 36);
        });
        p.Fill(Shape.Box(new(34, (Floor - Top) / 2, 26, Top - Floor)), Colors.Ink.WithAlpha(0.08f));
    });

    private static readonly Picture s_roof = Picture.Draw("roof of a carousel", (HalfWidth * 2) + 160, 300, static p =>
    {
        const int Stripes = 12;
        var half = HalfWidth + 60;
        var roof = Shape.Draw(o => o.Move(0, 136).Curve(-half * 0.5f, 60, -half, -60).Line(half, -60).Curve(half * 0.5f, 60, 0, 136).Close());
        p.Fill(roof, Color.Rgb(0xFDFBF6));
        p.Within(roof, p =>
        {
            for (var i = 0; i < Stripes; i += 2)
            {
                var (left, right) = (((i / (float)Stripes * 2) - 1) * half, (((i + 1) / (float)Stripes * 2) - 1) * half);
                p.Fill(Shape.Polygon(new(0, 140), new(left, -60), new(right, -60)), Color.Rgb(0xF2527F));
            }
        });
        for (var i = 0; i < Stripes; i++)
            p.Solid(Shape.Pie(new((((i + 0.5f) / Stripes * 2) - 1) * half, -58), half / Stripes, 180, 180), i % 2 == 0 ? Color.Rgb(0xF2527F) : Color.Rgb(0xFDFBF6), 7);
        p.Fill(Shape.Box(new(-half - 6, -70, (half * 2) + 12, 20), 10), Color.Rgb(0xFFC53D));
        p.Fill(Shape.Circle(new(0, 136), 14), Color.Rgb(0xFFC53D));
    });
}
