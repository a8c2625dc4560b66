namespace Tovana.Contents.Logic.LC607;

/// <summary>Something that can drive, swim or fly in a row, in its own paint.</summary>
public sealed record LC607_Vehicle(SkeletonData Look, string Paint = "")
{
    /// <summary>A vehicle with wheels that turn, or anything else that moves, as a picture.</summary>
    public static LC607_Vehicle Get(string name, string paint = "") =>
        Vehicles.Names.Contains(name) ? new(Vehicles.Get(name), paint) : new(Rigs.Vehicle(Pictures.Get(name)));

    public static LC607_Vehicle Painted(string name, Color paint) => new(Rigs.Vehicle(Pictures.Get(name).Tint(paint)));

    /// <summary>It stands on its place, as large as there is room.</summary>
    public SkeletonRenderer AddTo(Node parent, Vector2 at, Vector2 room, int order)
    {
        var vehicle = parent.Figure(Look, at, MathF.Min(room.X / Look.Bounds.Width, room.Y / Look.Bounds.Height), order);
        Dress(vehicle.Skeleton);
        return vehicle;
    }

    public Picture ToPicture() => Look.ToPicture(dress: Dress);

    private void Dress(Skeleton skeleton)
    {
        if (Paint.Length > 0)
            skeleton.SetSkin(Paint);
    }
}
