using static Tovana.Contents.Coding.C0664.C0664_Object;

namespace Tovana.Contents.Coding.C0664;

/// <summary>Puts the tower into a stage, with the drone and with Vezez, who works up there on a lift.</summary>
internal static class Tower
{
    /// <summary>The middle of the tower, and of the lowest window that is cleaned.</summary>
    public const float X = -325, FirstFloor = -20;

    private const float LiftX = 420, LiftY = -196, DroneSize = 0.33f, FriendSize = 0.43f, DroneBelowMiddle = 32;
    private const int WallOrder = 10, WindowOrder = 20, LiftOrder = 40, DroneOrder = 60;

    /// <summary>The middle of a floor, counted from the lowest window on.</summary>
    public static Vector2 Floor(int floor) => new(X + TowerPictures.WindowX, FirstFloor + (floor * TowerPictures.Floor));

    /// <summary>The wall from one floor to another.</summary>
    public static void AddWall(this Node stage, int from, int to, Color paint, bool hasRoof)
    {
        var wall = TowerPictures.Wall(to - from + 1, paint);
        stage.Picture(wall, new(X, (Floor(from).Y + Floor(to).Y) / 2), order: WallOrder);
        if (hasRoof)
            stage.Picture(TowerPictures.Roof(paint), new(X, Floor(to).Y + (TowerPictures.Floor / 2) + 52), order: WallOrder + 1);
    }

    /// <summary>A window, and who lives behind it.</summary>
    public static C0664_Object AddWindow(this Node stage, int floor, C0664WindowState state, Color room, SkeletonData? friend = null, float aside = 0)
    {
        var node = new Node($"window {floor}", stage) { LocalPosition = new(Floor(floor), 0) };
        node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, WindowOrder));
        node.Picture(TowerPictures.Room(room), Vector2.Zero);
        new Node("opening", node).Add<SpriteMask>(static mask => mask.Sprite = new(TowerPictures.Room(Colors.Yellow)));
        var figure = friend is null ? null : node.Figure(friend, new(aside, (TowerPictures.Glass.Y / 2) - 6 - (friend.Bounds.Top * FriendSize)), FriendSize, order: 1);
        figure?.Masking = Masking.Inside;
        var coat = new Node("coat", node).Add<GlassCoat>(static coat => (coat.SortingLayer, coat.SortingOrder) = (SortingLayers.Object, 2));
        node.Picture(TowerPictures.Frame, Vector2.Zero, order: 3);
        return node.Add<C0664_Object>(window =>
        {
            (window.initState, window.coat, window.friend) = (state, coat, figure);
            window.sparkle = stage.Effect(Particles.Twinkle, order: DroneOrder + 1);
        });
    }

    /// <summary>The drone at a floor, so far from the tower's left side that its tools begin at the window's edge.</summary>
    public static SkeletonRenderer AddDrone(this Node stage, int floor) =>
        stage.Figure(Vehicles.Get("drone"), Floor(floor) - new Vector2((TowerPictures.Glass.X / 2) + C0664_Stage.Reach, DroneBelowMiddle), DroneSize, DroneOrder);

    /// <summary>Lets the drone work along a window and come back. Whoever errs gets only a share of the way, and stays there.</summary>
    public static void Sweep(this SkeletonRenderer drone, C0664_Object? window, bool isSpray, float seconds, float share = 1)
    {
        drone.Skeleton.SetAttachment("tool", isSpray ? "spray" : "wiper");
        drone.State.Set(0, "work", loop: true);
        var left = drone.Node.Position.X;
        var sweep = Tween.Between(0, share, seconds * share, gone =>
        {
            drone.Node.Position = drone.Node.Position with { X = left + (gone * TowerPictures.Glass.X) };
            window?.coat.Share = gone;
        }).On(drone.Node).Ease(Ease.Linear);
        if (share == 1)
            sweep.OnComplete(() => drone.Node.MoveLocalXTo(left, seconds));
    }

    /// <summary>Vezez on her lift, with an eye on the drone. She stays in sight, however high the camera looks.</summary>
    public static SkeletonRenderer AddVezez(this Node stage, SkeletonRenderer drone)
    {
        var lift = new Node("lift", stage).Add<AtEdge>(static edge => edge.Distance = new(LiftX, LiftY)).Node;
        var vezez = lift.Figure(Cast.Vezez, new(0, 14), 0.9f, LiftOrder);
        vezez.Hold(Pictures.Get("joystick"), 130);
        vezez.LookAt(drone.Node);
        lift.Picture(TowerPictures.Lift, new(0, 12 - TowerPictures.LiftFloor), order: LiftOrder + 1);
        return vezez;
    }
}
