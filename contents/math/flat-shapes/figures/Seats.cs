namespace Tovana.Contents.Math.FlatShapes;

/// <summary>The windows of a vehicle as places for shapes, and the shapes that wait for it.</summary>
internal static class Seats
{
    private const float RidersWidth = 1372, TouchMargin = 10, SitSeconds = 0.2f;

    /// <summary>Whatever is dropped on the vehicle gets the next free window, and rides along.</summary>
    /// <param name="door">What of the vehicle lets shapes in; all of it where none is given.</param>
    public static DropPlace At(SkeletonRenderer vehicle, int count, Rect? door = null)
    {
        var place = new Node("seats", vehicle.Bone("frame"));
        Node[] windows = [.. Enumerable.Range(1, count).Select(i => vehicle.Bone($"seat{i}"))];
        var area = door ?? vehicle.Data!.Bounds;
        place.Area(area.Size, area.Center);
        return place.Add<DropPlace>(seats =>
        {
            (seats.Room, seats.TakesAlong) = (count, true);
            seats.Spot = i => place.ToLocal(windows[i].Position) is var spot ? new(spot.X, spot.Y) : default;
        });
    }

    /// <summary>Whoever has got in sits straight, and moves with its window: the vehicle may still give way under the one before.</summary>
    public static void Sit(SkeletonRenderer vehicle, LoosePiece rider)
    {
        rider.Node.SetParent(vehicle.Bone($"seat{rider.Place!.Pieces.ToList().IndexOf(rider) + 1}"));
        rider.Node.MoveLocalTo(Vector2.Zero, SitSeconds);
        rider.Node.TurnLocalTo(0, SitSeconds);
    }

    /// <summary>How far so many who wait stand from each other.</summary>
    public static float Apart(int count) => RidersWidth / count;

    /// <summary>Those who want a ride, side by side, in another order in every play; only shapes of one name may come along.</summary>
    public static void AddRiders(SequenceStage<ShareData> stage, ShapeFriend[] riders, string kind, float ground, float size)
    {
        foreach (var (friend, at) in Game.Current.Random.Shuffle(riders).Zip(Game.Current.Random.Shuffle(Arrange.Row(riders.Length, Apart(riders.Length)))))
        {
            var rider = LivingShape.Add(stage.Node, friend, new(at.X, ground - (friend.Outline.Bounds.Bottom * size)), size, order: 30);
            rider.Touchable(TouchMargin);
            rider.AddBrightEdge();
            stage.choices.Add(rider.Node);
            if (friend.Name == kind)
                stage.answers.Add(rider.Node);
        }
    }
}
