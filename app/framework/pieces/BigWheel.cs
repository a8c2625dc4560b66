/*
 * Builds a wheel from a fixed stand, turning spokes and gondolas, and lays them out by the
 * inherited Turns, where 1 is a full turn. Add makes the parts and then calls Place, which turns
 * the spokes but only moves the cars, so that these stay upright.
 */
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A big wheel with gondolas. One gets in at its lowest point.</summary>
public sealed class BigWheel : FairRide
{
    private const float Radius = 305, Hub = 70, Ground = -490;

    private Node _spokes = null!;

    internal static BigWheel Add(Node parent, int cars, int seatsEach, Vector2 at, int order)
    {
        var wheel = Add<BigWheel>(parent, at, order);
        // The picture's middle lies halfway between hub and ground, at -210, so its legs meet at
        // the hub.
        wheel.Node.Picture(s_stand, new(0, (Hub + Ground) / 2), order: -2);
        wheel._spokes = wheel.Node.Picture(Spokes(cars), new(0, Hub), (Radius * 2) + 60, order: -1).Node;
        // More cars or seats make smaller gondolas: 10 cars give 0.54, and with four seats each
        // 0.27; 6 cars would give 0.9 and are held to 0.72.
        var size = Math.Clamp(5.4f / cars, 0.4f, 0.72f) / MathF.Sqrt(seatsEach);
        for (var i = 0; i < cars; i++)
            wheel.AddCar(OpenVehicles.Gondola(seatsEach, Colors.Eight[i % Colors.Eight.Count]), size);
        // Only now, since the spacing depends on the number of cars.
        wheel.Place();
        return wheel;
    }

    protected override void Place()
    {
        _spokes.LocalAngles = new(0, 0, Turns * 360);
        var cars = Cars;
        for (var i = 0; i < cars.Count; i++)
        {
            // Angle 0 is the lowest point. With four cars and Turns at 0, car 0 is at the bottom
            // and car 1 at the left; at 0.25 car 1 has come down.
            var (sin, cos) = MathF.SinCos((Turns - ((float)i / cars.Count)) * MathF.Tau);
            cars[i].Node.LocalPosition = new(sin * Radius, Hub - (cos * Radius) - (OpenVehicles.GondolaHangs * cars[i].Front.Size), 0);
        }
    }

    private static readonly Picture s_stand = Picture.Draw("stand of a wheel", 640, Hub - Ground + 60, static p =>
    {
        const float Half = (Hub - Ground) / 2;
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(0, Half).Line(side * 250, -Half)), Color.Rgb(0x6F7FA8), 26);
        p.Solid(Shape.Box(new(-310, -Half - 24, 620, 40), 18), Color.Rgb(0x6F7FA8), 10);
    });

    private static Picture Spokes(int cars) => Picture.Draw($"spokes {cars}", (Radius * 2) + 60, (Radius * 2) + 60, p =>
    {
        var (rim, light) = (Color.Rgb(0xFDFBF6), Color.Rgb(0xFFD65C));
        for (var i = 0; i < cars; i++)
        {
            // Spoke 0 points down, as car 0 hangs at Turns 0, so spokes and cars keep together.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / cars);
            p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(sin * Radius, -cos * Radius)), Color.Rgb(0xA9C0E8), 9);
        }
        // Drawn before the narrower rim, this leaves a blue edge of 6 on either side.
        p.Stroke(Shape.Circle(Radius), Color.Rgb(0x5B86D6), 24);
        p.Stroke(Shape.Circle(Radius), rim, 12);
        p.Stroke(Shape.Circle(Radius * 0.62f), Color.Rgb(0x5B86D6), 10);
        for (var i = 0; i < cars * 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (cars * 3));
            p.Fill(Shape.Circle(new(sin * Radius, cos * Radius), 8), light);
        }
        p.Fill(Shape.Circle(46), Color.Rgb(0x5B86D6));
        p.Fill(Shape.Star(5, 32, 14), light);
    });
}
