using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Puts things into a scene that fill, open, turn and carry others, each in one line.</summary>
public static class LivePieces
{
    /// <summary>A large number, held by its middle.</summary>
    public static Numeral Numeral(this Node parent, string text, Vector2 at, float height = 200, Color? color = null, int order = 0) =>
        Scenes.Numeral.Add(parent, text, at, height, color ?? Colors.Blue, order);

    public static Numeral Numeral(this Node parent, int number, Vector2 at, float height = 200, Color? color = null, int order = 0) =>
        parent.Numeral($"{number}", at, height, color, order);

    /// <summary>An open vehicle that stands on its place: <c>stage.Ride(OpenVehicles.Wagon(4), new(0, -300)).Seat(Cast.Bimo, 0)</c>.</summary>
    public static Ride Ride(this Node parent, OpenVehicle vehicle, Vector2 at, float size = 1, int order = 0) => Scenes.Ride.Add(parent, vehicle, at, size, order);

    /// <summary>A wheel as high as the screen, with so many gondolas.</summary>
    public static BigWheel BigWheel(this Node parent, int cars, Vector2 at = default, int seatsEach = 1, int order = 0) => Scenes.BigWheel.Add(parent, cars, seatsEach, at, order);

    /// <summary>A carousel with so many cups.</summary>
    public static Carousel Carousel(this Node parent, int cars, Vector2 at = default, int seatsEach = 1, int order = 0) => Scenes.Carousel.Add(parent, cars, seatsEach, at, order);

    /// <summary>A swinging ship with so many seats in a row.</summary>
    public static SwingBoat SwingBoat(this Node parent, int seats, Vector2 at = default, int order = 0) => Scenes.SwingBoat.Add(parent, seats, at, order);

    /// <summary>A roller coaster as wide as the screen, with so many seats.</summary>
    public static RollerCoaster RollerCoaster(this Node parent, int seats, Vector2 at = default, int seatsEach = 2, int order = 0) => Scenes.RollerCoaster.Add(parent, seats, seatsEach, at, order);

    /// <summary>A jar or a box of this height, held by its middle: <c>stage.Container(Vessels.Jar(), at).Put(star, 60)</c>.</summary>
    public static Container Container(this Node parent, Vessel vessel, Vector2 at, float height = 400, bool isOpen = true, int order = 0) =>
        Scenes.Container.Add(parent, vessel, at, height, isOpen, order);

    /// <summary>Two to ten equal things as one; the height is that of each.</summary>
    public static Bundle Bundle(this Node parent, Picture picture, int count, Vector2 at, float height = 90, Color? color = null, int order = 0) =>
        Scenes.Bundle.Add(parent, picture, count, at, height, color ?? Colors.Yellow, order);

    /// <summary>A raised hand with so many fingers up, standing on its wrist.</summary>
    public static CountingHand CountingHand(this Node parent, int fingers, Vector2 at, float size = 1, int order = 0) =>
        Scenes.CountingHand.Add(parent, fingers, at, size, order);
}
