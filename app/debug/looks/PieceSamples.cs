using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>One or more of each kind of live thing.</summary>
internal static class PieceSamples
{
    /// <summary>After this time the picture is taken.</summary>
    public const float Seconds = 2.2f;

    public static IReadOnlyList<(string Name, Action<Node> Build)> All { get; } =
    [
        ("numeral", static cell =>
        {
            cell.Numeral(7, new(-400, 250), color: Colors.Red);
            cell.Numeral(12, new(-100, 250)).Look(NumeralLook.Grey);
            cell.Numeral(12, new(200, 250)).Ask();
            cell.Numeral(36, new(420, 250), color: Colors.Green).Look(NumeralLook.Glowing);
            cell.Numeral(3, new(-300, -100), 300).Roll(20).Forget();
            cell.Numeral(100, new(200, -100), 300, Colors.Purple);
        }),
        ("ride wagon", static cell => Filled(cell.Ride(OpenVehicles.Wagon(5), new(0, -250)), Cast.Bimo, Cast.Vezo, Cast.Dozo)),
        ("ride long car", static cell => Filled(cell.Ride(OpenVehicles.LongCar(4), new(0, -250)), Cast.Rudov, Cast.Vezez, Cast.Zerodavi, Cast.Komi)),
        ("ride sleigh", static cell => Filled(cell.Ride(OpenVehicles.Sleigh(), new(0, -250)), Cast.Ziri, Guests.Get("snowman"))),
        ("ride boat", static cell => Filled(cell.Ride(OpenVehicles.Boat(), new(0, -250)), Cast.Bimo, Guests.Get("boy"), Guests.Get("frog"))),
        ("ride gondola", static cell => Filled(cell.Ride(OpenVehicles.Gondola(2), new(0, -250)), Cast.Bimo, Guests.Get("boy"))),
        ("ride cup", static cell => Filled(cell.Ride(OpenVehicles.Cup(), new(0, -250)), Cast.Dozo)),
        ("ride balloon", static cell => Filled(cell.Ride(OpenVehicles.Balloon(3), new(0, -420)), Cast.Bimo, Cast.Vezo, Cast.Vovev)),
        ("ride ship", static cell => Filled(cell.Ride(OpenVehicles.SwingingShip(5), new(0, -400), 0.8f), Cast.Bimo, Cast.Vezo, Cast.Vovev, Cast.Dozo, Cast.Ziri)),
        ("fair wheel", static cell => Filled(cell.BigWheel(10))),
        ("fair carousel", static cell => Filled(cell.Carousel(10))),
        ("fair boat", static cell => Filled(cell.SwingBoat(7))),
        ("fair coaster", static cell => Filled(cell.RollerCoaster(10))),
    ];

    private static void Filled(FairRide ride)
    {
        for (var i = 0; i < ride.Seats.Count - 2; i++)
            ride.Seat(Cast.All[i % Cast.All.Count], i);
        ride.Go(0.05f, 1).Forget();
    }

    private static void Filled(Ride ride, params SkeletonData[] friends)
    {
        for (var i = 0; i < friends.Length; i++)
            ride.Seat(friends[i], i);
    }
}
