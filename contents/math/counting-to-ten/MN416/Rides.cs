namespace Tovana.Contents.Math.MN416;

/// <summary>Builds the four rides, each around its own middle.</summary>
internal static class Rides
{
    private const float Full = MathF.PI * 2;

    private static readonly Color s_steel = Color.Rgb(0xF4F1FF), s_red = Color.Rgb(0xE8503A), s_gold = Color.Rgb(0xFFC53D);

    /// <summary>What a friend sits in, drawn over the legs.</summary>
    private static void Seats(MN416_Rider ride, Vector2 size, float below)
    {
        for (var i = 0; i < ride.seats.Length; i++)
        {
            var color = Colors.Eight[i % Colors.Eight.Count];
            ride.seats[i].Picture(Picture.Draw($"seat {size} {color}", size.X, size.Y, p =>
            {
                p.Fill(Shape.Box(Rect.Around(default, size), size.Y * 0.4f), color.Darker(0.18f));
                p.Fill(Shape.Box(Rect.Around(new(0, 4), size - new Vector2(0, 8)), size.Y * 0.4f), color);
                p.Fill(Shape.Box(Rect.Around(new(0, size.Y * 0.26f), new(size.X * 0.7f, 7)), 3), Color.White.WithAlpha(0.6f));
            }), new(0, below), size.Y, order: 55);
        }
    }

    public static void Wheel(MN416_Rider ride)
    {
        Seats(ride, new(128, 66), 22);
        const float Radius = 330;
        ride.Node.Picture(Picture.Draw("wheel stand", 700, 800, static p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(0, 40).Line(side * 230, -390)), Color.Rgb(0x8E7BE0), 26);
        }), new(0, -30), 800, order: 8);
        var wheel = ride.Node.Picture(Picture.Draw("big wheel", 740, 740, static p =>
        {
            for (var i = 0; i < 5; i++)
                p.Stroke(Shape.Draw(o => o.Move(Radius * MathF.Cos(i * Full / 10), Radius * MathF.Sin(i * Full / 10)).Line(-Radius * MathF.Cos(i * Full / 10), -Radius * MathF.Sin(i * Full / 10))), s_steel, 10);
            p.Stroke(Shape.Circle(Radius), s_red, 16);
            p.Stroke(Shape.Circle(Radius * 0.6f), s_gold, 9);
            p.Fill(Shape.Circle(44), s_gold);
        }), default, 740, order: 9).Node;
        ride.Turn = moment => wheel.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, moment * 0.5f);
        ride.Way = static (seat, moment) => new Vector2(MathF.Cos((seat * Full / 10) - (Full / 4) + (moment * 0.5f)), MathF.Sin((seat * Full / 10) - (Full / 4) + (moment * 0.5f))) * Radius - new Vector2(0, 70);
    }

    public static void Boat(MN416_Rider ride)
    {
        var boat = ride.Node.Picture(Picture.Draw("swing boat", 1000, 760, static p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(0, 370).Line(side * 330, -180)), Color.Rgb(0x8A5F45), 16);
            var hull = Shape.Draw(static o => o.Move(-490, -110).Curve(-300, -190, 300, -190, 490, -110).Curve(420, -330, 240, -370, 0, -370).Curve(-240, -370, -420, -330, -490, -110).Close());
            p.Fill(hull, Color.Rgb(0x4B8FE0));
            p.Within(hull, static p => p.Fill(Shape.Box(Rect.Around(new(0, -270), new(1000, 44))), s_gold));
        }), new(0, -10), 760, order: 60).Node;
        ride.Turn = moment => boat.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Lean(moment));
        ride.Way = static (seat, moment) =>
        {
            var (place, lean) = (new Vector2((seat - 4.5f) * 84, -190 - (MathF.Abs(seat - 4.5f) * -6)), Lean(moment));
            return new((place.X * MathF.Cos(lean)) - (place.Y * MathF.Sin(lean)), (place.X * MathF.Sin(lean)) + (place.Y * MathF.Cos(lean)));
        };

        static float Lean(float moment) => MathF.Sin(moment * 1.3f) * MathF.Min(0.45f, moment * 0.2f);
    }

    public static void HillTrain(MN416_Rider ride)
    {
        Seats(ride, new(96, 62), 18);
        ride.Node.Picture(Picture.Draw("hill track", 1100, 700, static p =>
        {
            for (var x = -520; x <= 520; x += 80)
                p.Fill(Shape.Box(Rect.FromEdges(x - 6, -340, x + 6, Height(x) - 40)), s_steel);
            p.Stroke(Shape.Draw(static o =>
            {
                o.Move(-545, Height(-545) - 44);
                for (var x = -530; x <= 545; x += 15)
                    o.Line(x, Height(x) - 44);
            }), s_red, 18);
        }), default, 700, order: 8);
        ride.Way = static (seat, moment) =>
        {
            // It goes to and fro over the hills.
            var x = ((seat - 4.5f) * 98) + (MathF.Sin(moment * 0.9f) * 60);
            return new(x, Height(x));
        };

        static float Height(float x) => (MathF.Sin(x / 150) * 120) - 60;
    }

    public static void Carousel(MN416_Rider ride)
    {
        Seats(ride, new(118, 50), 14);
        ride.Node.Picture(Picture.Draw("carousel floor", 1060, 260, static p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -14), new(1050, 220))), Color.Rgb(0xB5703F));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 6), new(1050, 220))), Color.Rgb(0xFFE3B8));
        }), new(0, -300), 260, order: 7);
        ride.Node.Picture(Picture.Draw("carousel roof", 1100, 360, static p =>
        {
            var roof = Shape.Draw(static o => o.Move(0, 175).Line(-540, -60).Curve(-300, -130, 300, -130, 540, -60).Close());
            p.Fill(roof, s_red);
            p.Within(roof, static p =>
            {
                for (var i = -4; i <= 4; i += 2)
                    p.Fill(Shape.Draw(o => o.Move(0, 180).Line((i * 118) - 56, -160).Line((i * 118) + 56, -160).Close()), Color.White);
            });
            p.Fill(Shape.Circle(new(0, 168), 22), s_gold);
        }), new(0, 240), 360, order: 90);
        ride.Node.Picture(Picture.Draw("carousel pole", 120, 560, static p => p.Fill(Shape.Box(Rect.Around(default, new(90, 560)), 20), s_gold)), new(0, -40), 560, order: 8);
        ride.Way = static (seat, moment) => new(MathF.Cos((seat * Full / 10) + (moment * 0.6f)) * 440, (MathF.Sin((seat * Full / 10) + (moment * 0.6f)) * 75) - 290 + (MathF.Sin((moment * 3) + seat) * MathF.Min(16, moment * 8)));
    }
}
