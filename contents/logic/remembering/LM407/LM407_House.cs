namespace Tovana.Contents.Logic.LM407;

/// <summary>A house in the snow with a door, and a lock that covers the window beside it. It stands on its threshold.</summary>
public sealed class LM407_House : Component
{
    private const float DoorHeight = 330, PresentHeight = 96;
    private const float FriendHeight = 250, FadeSeconds = 0.5f;
    private const int PresentOrder = 10;

    private static readonly Vector2 s_door = new(-130, 4), s_lock = new(122, 196), s_present = new(38, 56);

    public Doorway doorSpine = null!;

    /// <summary>What one has to open it with.</summary>
    public Node doorLockPanel = null!;

    /// <summary>Who lives here, and is seen as soon as the lock is open.</summary>
    public SkeletonRenderer friendSpine = null!;

    /// <summary>What Santa brings.</summary>
    public Picture present = null!;

    /// <summary>Where somebody stands who wants to go in.</summary>
    public Vector3 Threshold => doorSpine.Node.Position - new Vector3(0, 60, 0);

    public static LM407_House Add(Node parent, HouseLook look, SkeletonData friend, Picture present, Vector2 at, int order)
    {
        var node = new Node("house", parent) { LocalPosition = new(at, 0) };
        node.Picture(look.Draw(), new(0, HouseLook.Height / 2), HouseLook.Height, order);
        var door = Doorway.AddDoor(node, s_door, DoorHeight, look.Door, order + 1);
        var window = AddWindow(node, friend, order + 1);
        var plate = node.Picture(s_plate, s_lock, order: order + 2).Node;
        return node.Add<LM407_House>(house => (house.doorSpine, house.doorLockPanel, house.friendSpine, house.present) = (door, plate, window, present));
    }

    public void Unlock() => doorLockPanel.ExFadeActive(false, FadeSeconds);

    /// <summary>The present stays behind the door.</summary>
    public void Take()
    {
        var gift = doorSpine.Node.Picture(present, s_present, PresentHeight, PresentOrder);
        gift.Node.Pulse();
        friendSpine.State.Set(0, "clear", loop: true);
    }

    private static SkeletonRenderer AddWindow(Node house, SkeletonData friend, int order)
    {
        var window = new Node("window", house) { LocalPosition = new(s_lock, 0) };
        window.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var room = window.Picture(s_room, default);
        room.Node.Add<SpriteMask>(mask => mask.Sprite = room.Sprite);
        var figure = window.Figure(friend, new(0, -150), height: FriendHeight, order: 1);
        figure.Masking = Masking.Inside;
        window.Picture(s_frame, default, order: 2);
        return figure;
    }

    private static readonly Picture s_room = Picture.Draw("room behind a window", 190, 190, static p => p.Fill(Shape.Box(Rect.Around(default, new(188, 188)), 16), Color.Rgb(0xFFD98A)));

    private static readonly Picture s_frame = Picture.Draw("frame of a window", 226, 226, static p =>
    {
        var frame = Shape.Box(Rect.Around(default, new(210, 210)), 22).Cut(Shape.Box(Rect.Around(default, new(174, 174)), 12));
        p.Fill(frame, Colors.Wood);
        p.Solid(Craft.Box(0, -98, 222, 26, 13), Colors.Wood.Darker(0.1f), 6);
        p.Fill(Craft.Box(0, -84, 214, 14, 7), Color.White);
    });

    private static readonly Picture s_plate = Picture.Draw("lock of a house", 236, 236, static p =>
    {
        p.Solid(Shape.Box(Rect.Around(default, new(228, 228)), 40), Things.Gold, 10);
        p.Fill(Shape.Box(Rect.Around(default, new(196, 196)), 28), Color.Rgb(0x35417A));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(196, 188)), 28), Color.Rgb(0x46549A));
        foreach (var (x, y) in new[] { (-98, 98), (98, 98), (-98, -98), (98, -98) })
            p.Fill(Shape.Circle(new(x, y), 5), Things.Gold.Darker(0.35f));
    });
}
