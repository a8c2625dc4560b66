namespace Tovana.Contents.Coding.C1064;

/// <summary>The dwarf's train in a cave, seen from the side: he sits in front, and behind him is room for jewels.</summary>
public sealed class MineTrain : Component
{
    private const float GroundY = -372, Apart = 400, Size = 1.15f, JewelHeight = 120, FirstRow = 104;
    private const int JewelOrder = 20, InFirstRow = 3;

    private Ride _front = null!, _wagon = null!;

    public SkeletonRenderer Driver { get; private set; } = null!;

    public IReadOnlyList<Node> Jewels { get; private set; } = [];

    /// <summary>Puts a cave with rails into a stage, and the train out of sight at its left.</summary>
    public static MineTrain Add(Node stage, IReadOnlyList<Picture> jewels)
    {
        Backdrops.Cave.AddTo(stage);
        stage.Picture(MinePictures.LongTrack, new(0, GroundY - 14), order: 2);
        var node = new Node("train", stage) { LocalPosition = new(-1300, GroundY, 0) };
        return node.Add<MineTrain>(own =>
        {
            own._wagon = node.Ride(OpenVehicles.FlatWagon(3, Colors.Blue), new(-Apart, 0), Size, order: 10);
            own._front = node.Ride(OpenVehicles.Wagon(1, Colors.Yellow), default, Size, order: 12);
            own.Driver = own._front.Seat(Guests.Get("dwarf"), 0);
            var middle = own._wagon.Seats[1];
            own.Jewels = [.. jewels.Select((jewel, i) => middle.Picture(jewel, SpotOf(i), JewelHeight, JewelOrder + i).Node)];
        });
    }

    /// <summary>Drives to a place on the rails.</summary>
    public Task Drive(float x, float seconds, Ease ease) =>
        Task.WhenAll(_front.Drive(x - Node.LocalPosition.X, seconds, ease), _wagon.Drive(x - Node.LocalPosition.X - Apart, seconds, ease));

    private static Vector2 SpotOf(int jewel) => jewel < InFirstRow
        ? new((jewel - 1) * JewelHeight, FirstRow - 40)
        : new((jewel - InFirstRow - 0.5f) * JewelHeight, FirstRow + 56);
}
