namespace Tovana.Contents.Logic.Railways;

/// <summary>Lets vehicles follow a track up and down.</summary>
public static class Axles
{
    /// <summary>Both axles stand on the track, whatever it does between them.</summary>
    /// <param name="middle">How far along the track the middle of the vehicle is.</param>
    /// <param name="axle">From its middle to each axle.</param>
    public static void StandOn(this Node vehicle, Track track, float middle, float axle)
    {
        var (rear, front) = (track.At(middle - axle).Place, track.At(middle + axle).Place);
        var way = front - rear;
        vehicle.LocalPosition = (rear + front) / 2;
        vehicle.LocalAngles = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }
}
