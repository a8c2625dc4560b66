/*
 * Builds a drivable car on a hilly road as a stage of the workbench. Run loads the road, seats two
 * riders and hands one DriveCar to the touch control, the wheel on the canvas and the Car. The
 * buttons speak to Car instead, which takes its height and tilt from its two falling wheels each
 * frame.
 */
using Tovana.SchoolDebug;

namespace Tovana.Modules.Car;

/// <summary>Drives the sample car over the road that the editor keeps, or over hills of its own.</summary>
public sealed class CarExample : ToolStage
{
    private const float DropHeight = 250;

    private static readonly Vector2[] s_hills = [new(1700, -200), new(2500, -380), new(3300, -60), new(4500, -330), new(5400, -120)];

    protected override Task Run()
    {
        Backdrops.Meadow.AddTo(Node).Follow();
        var road = PabboRoadTripTerrain.Add(Node, PabboXml.Load(PabboRoadTripEditor.Map));
        // A map that already has a hill is left as it is. Each hill made here gets its stick 60 to
        // the right of its top, so the first has it at (1760, -200).
        if (!road.Points.Exists(road.IsHill))
            foreach (var top in s_hills)
                road.Create(top)!.stick = top + new Vector2(60, 0);
        road.TerrainUpdate();
        var ride = Node.Ride(OpenVehicles.LongCar(2), default, order: 10);
        ride.Seat(Cast.Bimo, 0);
        ride.Seat(Cast.Vezo, 1);
        var drive = Node.Add<Drive>(drive => drive.car = ride.Node.Add<DriveCar>(own => own.ride = ride)).car;
        (drive.Leftmost, var car) = (0, ride.Node.Add<Car>(own => (own.drive, own.road) = (drive, road)));
        DriveTouch.Add(Node, drive);
        PabboRoadTripUIWheel.Add(Canvas, drive).Place(Corner.BottomRight, new(-190, 190));
        drive.Go();
        Button("other lane", () => car.Lane(car.IsLaneChange ? Car.Lane1st : Car.Lane2nd));
        Button("first lane", () => car.Lane(Car.Lane1st));
        Button("let it fall", () => car.Drop(DropHeight));
        Text = "Hold the road before the car, or behind it.";
        return Task.CompletedTask;
    }
}
