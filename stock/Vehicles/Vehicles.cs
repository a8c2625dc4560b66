namespace Tovana.Stock;

/// <summary>
/// Vehicles with wheels that turn, doors that open, and windows to look out of: <c>bus.Seat(Cast.Bimo)</c>.
/// A skin named after a colour paints them: <c>bus.Skeleton.SetSkin("green")</c>.
/// </summary>
public static class Vehicles
{
    private const float HeadHeight = 205;

    private static readonly FigureShelf<Vehicle> s_shelf = new("vehicle", new Dictionary<string, Func<Vehicle>>
    {
        ["car"] = static () => RoadVehicles.Car(Colors.Red),
        ["electric car"] = static () => RoadVehicles.Car(Colors.Green) with { Exhaust = null },
        ["taxi"] = static () => RoadVehicles.Car(Colors.Yellow, static p => p.Fill(Craft.Box(-16, 186, 62, 24, 7), VehicleParts.Rubber)),
        ["police car"] = static () => RoadVehicles.Car(Colors.Blue, RoadVehicles.Siren),
        ["racer"] = static () => RoadVehicles.Car(Colors.Green, RoadVehicles.Spoiler),
        ["open car"] = static () => RoadVehicles.OpenCar(Colors.Purple),
        ["ambulance"] = static () => RoadVehicles.Van(Color.Rgb(0xFBF7F2), RoadVehicles.Cross),
        ["fire engine"] = static () => RoadVehicles.Van(Colors.Red, RoadVehicles.Ladder),
        ["bus"] = static () => RoadVehicles.Bus(Colors.Yellow),
        ["truck"] = static () => RoadVehicles.Truck(Colors.Green),
        ["excavator"] = static () => BuildingMachines.Excavator(Colors.Yellow),
        ["dump truck"] = static () => BuildingMachines.DumpTruck(Colors.Orange),
        ["crane truck"] = static () => BuildingMachines.CraneTruck(Colors.Red),
        ["concrete mixer"] = static () => BuildingMachines.ConcreteMixer(Colors.Green),
        ["forklift"] = static () => BuildingMachines.Forklift(Colors.Blue),
        ["train"] = static () => RailVehicles.Engine(Colors.Red),
        ["blue train"] = static () => RailVehicles.Engine(Colors.Blue),
        ["green train"] = static () => RailVehicles.Engine(Colors.Green),
        ["wagon"] = static () => RailVehicles.Wagon(Colors.Blue),
        ["ship"] = static () => FarVehicles.Ship(Colors.Red),
        ["submarine"] = static () => FarVehicles.Submarine(Colors.Yellow),
        ["airplane"] = static () => FarVehicles.Airplane(Color.Rgb(0xF4F6FA)),
        ["helicopter"] = static () => FarVehicles.Helicopter(Colors.Orange),
        ["drone"] = static () => Drones.Drone(Colors.Red),
        ["rocket"] = static () => FarVehicles.Rocket(Colors.Red),
        // One climbs up to its door, so there is none near the ground.
        ["moon rocket"] = static () => FarVehicles.Rocket(Colors.Red) with { Door = null },
        ["flying saucer"] = static () => FarVehicles.Saucer(Colors.Purple),
    }, static (vehicle, name) => vehicle.Make(name));

    public static IEnumerable<string> Names => s_shelf.Names;

    /// <summary>The vehicle of this name: "bus", "train", "rocket". It looks to the right.</summary>
    public static SkeletonData Get(string name) => s_shelf.Get(name);

    /// <summary>Lets someone look out of a window; the first one is at the front. Who sits there can talk and wave.</summary>
    public static Passenger Seat(this ISkeletonView vehicle, SkeletonData friend, int window = 1)
    {
        var passenger = new Node(friend.Name, vehicle.Node).Add<Passenger>(passenger => passenger.Data = friend);
        Seat(vehicle.Skeleton, passenger.Skeleton, window);
        passenger.State.Set(0, "idle", loop: true);
        return passenger;
    }

    internal static void Seat(Skeleton vehicle, Skeleton friend, int window)
    {
        var slot = vehicle.FindSlot($"seat{window}");
        if (slot?.Attachment is not Seat seat)
            throw new ArgumentException($"\"{vehicle.Data.Name}\" has no window {window}.", nameof(window));
        // The head fills the window, its neck at the lower edge.
        var neck = friend.PlaceOf(Math.Max(0, friend.Data.FindBone("head")));
        var size = seat.Frame.Bounds.Height / (HeadHeight * neck.M22);
        slot.Attachment = seat with { Rider = friend, Place = new(-neck.M31 * size, seat.Frame.Bounds.Bottom + (seat.Frame.Bounds.Height * 0.1f) - (neck.M32 * size), 0, size, size) };
    }
}
