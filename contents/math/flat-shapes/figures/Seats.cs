namespace Tovana.Contents.Math.FlatShapes;

/// <summary>The windows of a vehicle as places for shapes.</summary>
internal static class Seats
{
    /// <summary>Whatever is dropped on the vehicle gets the next free window, and rides along.</summary>
    public static DropPlace At(SkeletonRenderer vehicle, int count)
    {
        var place = new Node("seats", vehicle.Bone("frame"));
        Node[] windows = [.. Enumerable.Range(1, count).Select(i => vehicle.Bone($"seat{i}"))];
        var area = vehicle.Data!.Bounds;
        place.Area(area.Size, area.Center);
        return place.Add<DropPlace>(seats =>
        {
            (seats.Room, seats.TakesAlong) = (count, true);
            seats.Spot = i => place.ToLocal(windows[i].Position) is var spot ? new(spot.X, spot.Y) : default;
        });
    }
}
