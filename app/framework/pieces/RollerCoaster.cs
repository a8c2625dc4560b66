using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A train of small cars on rails that rise on both sides. A turn leads it over the hill at the right, and back from the left.</summary>
public sealed class RollerCoaster : FairRide
{
    private const float Track = -300, Hill = 380, Flat = 640, End = 1500, Way = 2 * End, Thickness = 14;

    private float _size, _step;

    internal static RollerCoaster Add(Node parent, int seats, int seatsEach, Vector2 at, int order)
    {
        var coaster = Add<RollerCoaster>(parent, at, order);
        coaster.Node.Picture(s_rails, Vector2.Zero, order: -1);
        var cars = (seats + seatsEach - 1) / seatsEach;
        coaster._size = Math.Clamp(1180 / OpenVehicles.CoasterLength(seatsEach) / cars, 0.4f, 1);
        coaster._step = OpenVehicles.CoasterLength(seatsEach) * coaster._size;
        for (var i = 0; i < cars; i++)
            coaster.AddCar(OpenVehicles.CoasterCar(Math.Min(seatsEach, seats - (i * seatsEach)), Colors.Eight[i % Colors.Eight.Count]), coaster._size);
        coaster.Place();
        return coaster;
    }

    protected override void Place()
    {
        var cars = Cars;
        for (var i = 0; i < cars.Count; i++)
        {
            // The first car is at the right, where the train goes.
            var x = (((cars.Count - 1) / 2f) - i) * _step;
            x = ((((x + (Turns * Way) + End) % Way) + Way) % Way) - End;
            cars[i].Node.LocalPosition = new(x, HeightAt(x), 0);
            cars[i].Node.LocalAngles = new(0, 0, MathF.Atan2(HeightAt(x + 20) - HeightAt(x - 20), 40) * 180 / MathF.PI);
        }
    }

    /// <summary>Level in the middle, with a hill at each side that falls again out of view.</summary>
    private static float HeightAt(float x)
    {
        var share = Math.Clamp((MathF.Abs(x) - Flat) / (End - Flat), 0, 1);
        return Track + (Hill * (1 - MathF.Cos(share * MathF.Tau)) / 2);
    }

    private static readonly Picture s_rails = Picture.Draw("rails of a coaster", Way, 1000, static p =>
    {
        var (steel, rail) = (Color.Rgb(0x7A8CB8), Color.Rgb(0xF2527F));
        for (var x = -End + 60; x < End; x += 120)
            p.Stroke(Shape.Draw(o => o.Move(x, HeightAt(x) - 20).Line(x, -500)), steel, 13);
        for (var x = -End + 60; x < End - 120; x += 120)
            if (HeightAt(x) > Track + 60)
                p.Stroke(Shape.Draw(o => o.Move(x, HeightAt(x) - 40).Line(x + 120, -470)), steel.Lighter(0.25f), 8);
        var line = Shape.Draw(static o =>
        {
            o.Move(-End, HeightAt(-End) - Thickness);
            for (var x = -End; x <= End; x += 20)
                o.Line(x, HeightAt(x) - Thickness);
        });
        p.Stroke(line.Move(0, -16), rail.Darker(0.25f), 14);
        p.Stroke(line, rail, 16);
    });
}
