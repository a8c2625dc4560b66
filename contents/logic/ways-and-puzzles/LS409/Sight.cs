namespace Tovana.Contents.Logic.LS409;

/// <summary>Something that stands in the landscape: it is drawn into the picture of it, and is there in person when the picture is whole.</summary>
internal sealed record Sight(SkeletonData? Figure, Picture? Thing, Vector2 Feet, float Size)
{
    private const float SeatedHeight = OpenVehicle.FriendHeight;

    public static Sight Of(SkeletonData figure, Vector2 feet, float height) => new(figure, null, feet, height / figure.Bounds.Height);

    /// <summary>An open vehicle with a load between its back and its front.</summary>
    public static Sight[] Of(OpenVehicle vehicle, Vector2 feet, float size, Picture load) =>
        [new(null, vehicle.Back, feet, size), new(null, load, feet + (vehicle.Seats[0] * size * Vector2.UnitY), size), new(vehicle.Front, null, feet, size)];

    /// <summary>The same with a friend in it.</summary>
    public static Sight[] Of(OpenVehicle vehicle, Vector2 feet, float size, SkeletonData friend) =>
        [new(null, vehicle.Back, feet, size), Of(friend, feet + (vehicle.Seats[0] * size), SeatedHeight * size), new(vehicle.Front, null, feet, size)];

    public void Draw(Painter p)
    {
        var sprite = Figure is null ? new Sprite(Thing!) { Pivot = new(0.5f, 0) } : Figure.ToSprite();
        var size = sprite.Picture!.Size * Size;
        p.Draw(sprite.Picture, Rect.Around(Feet + ((new Vector2(0.5f) - sprite.Pivot) * size), size));
    }

    /// <summary>Puts it into the scene. Things don't move by themselves.</summary>
    public SkeletonRenderer? AddTo(Node scene, int order)
    {
        if (Figure is not null)
            return scene.Figure(Figure, Feet, Size, order);
        var height = Thing!.Size.Y * Size;
        scene.Picture(Thing, Feet + new Vector2(0, height / 2), height, order);
        return null;
    }
}
