using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A door or a lift with room behind it. Whoever is in there stands behind the frame, which cuts off what doesn't fit.</summary>
public sealed class Doorway : Component
{
    private const int Steps = 8, Inside = 1, Front = 1000;
    private const float OpenSeconds = 0.6f, WalkSeconds = 1, TurnSeconds = 0.3f, Room = 0.84f, Depth = 0.05f;

    private readonly Dictionary<SkeletonRenderer, (Node? Parent, int Order, Vector3 Scale)> _outside = [];
    private SpriteRenderer _front = null!;
    private Sprite[] _looks = [];
    private Vector2 _hole;

    public bool IsOpen { get; private set; }

    /// <summary>What is seen behind the open door.</summary>
    public SpriteRenderer Interior { get; private set; } = null!;

    /// <summary>A door that swings open. It stands on its threshold.</summary>
    public static Doorway AddDoor(Node parent, Vector2 at, float height, Color? color = null, int order = 0) =>
        Add("door", parent, at, height, order, new(-104, -212, 208, 372), open => Things.Door(color, open));

    /// <summary>A lift whose doors slide apart, with the number of its floor.</summary>
    public static Doorway AddLift(Node parent, Vector2 at, float height, string floor = "1", Color? color = null, int order = 0) =>
        Add("lift", parent, at, height, order, new(-120, -206, 240, 320), open => Things.Lift(open, floor, color));

    public Task Open() => Swing(true);

    public Task Close() => Swing(false);

    /// <summary>Somebody who stands before the open door goes in, and turns round there.</summary>
    public async Task Enter(SkeletonRenderer friend)
    {
        var scale = friend.Node.LocalScale;
        friend.State.Set(0, "walk_back", loop: true);
        friend.Node.ScaleTo(scale * Fit(friend), WalkSeconds);
        await friend.Node.MoveTo(Node.Position, WalkSeconds).Ease(Ease.Linear).Finished(Lifetime.Token);
        friend.Node.LocalScale = scale;
        Put(friend);
        await Wait.Seconds(TurnSeconds, Lifetime.Token);
    }

    /// <summary>Somebody comes out, and stops there.</summary>
    public async Task Leave(SkeletonRenderer friend, Vector2 to)
    {
        var scale = TakeOut(friend);
        friend.State.Set(0, "walk_front", loop: true);
        friend.Node.ScaleTo(scale, WalkSeconds);
        await friend.Node.MoveTo(to, WalkSeconds).Ease(Ease.Linear).Finished(Lifetime.Token);
        friend.State.Set(0, "idle", loop: true);
    }

    /// <summary>Somebody is in there at once.</summary>
    public void Put(SkeletonRenderer friend)
    {
        var size = friend.Node.Scale * Fit(friend);
        _outside[friend] = (friend.Node.Parent, friend.SortingOrder, friend.Node.LocalScale);
        friend.Node.SetParent(Node);
        friend.Node.LocalScale = size / Node.Scale;
        friend.Node.LocalPosition = new(0, _hole.Y * Depth, 0);
        (friend.SortingOrder, friend.Masking) = (Inside, Masking.Inside);
        friend.State.Set(0, "idle", loop: true);
    }

    /// <summary>Somebody is out again at once, as large as before, and still where he stood in there.</summary>
    public void Release(SkeletonRenderer friend) => friend.Node.LocalScale = TakeOut(friend);

    private Vector3 TakeOut(SkeletonRenderer friend)
    {
        var (parent, order, scale) = _outside[friend];
        _outside.Remove(friend);
        friend.Node.SetParent(parent);
        (friend.SortingOrder, friend.Masking) = (order, Masking.None);
        return scale;
    }

    /// <summary>Whoever goes in gets smaller with the distance, and small enough for the door.</summary>
    private float Fit(SkeletonRenderer friend) => MathF.Min(Room, _hole.Y * Node.Scale.Y * Room / friend.Bounds.Height);

    private async Task Swing(bool isOpen)
    {
        IsOpen = isOpen;
        var (first, last) = isOpen ? (0, Steps) : (Steps, 0);
        await Tween.Between(first, last, OpenSeconds, step => _front.Sprite = _looks[(int)MathF.Round(step)]).On(Node).Finished(Lifetime.Token);
    }

    /// <param name="hole">What can be seen through in the picture, whose lower edge is the threshold.</param>
    private static Doorway Add(string name, Node parent, Vector2 at, float height, int order, Rect hole, Func<float, Picture> look)
    {
        var node = new Node(name, parent) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var size = height / look(0).Size.Y;
        var (place, middle) = (new Vector2(0, -hole.Bottom * size), new Vector2(0, hole.Height * size / 2));
        var behind = Behind(hole.Width, hole.Height);
        var room = node.Picture(behind, middle, hole.Height * size);
        room.Node.Add<SpriteMask>(mask => mask.Sprite = room.Sprite);
        var front = node.Picture(look(0), place, height, Front);
        return node.Add<Doorway>(door =>
        {
            (door._front, door.Interior, door._hole) = (front, room, new Vector2(hole.Width, hole.Height) * size);
            door._looks = [.. Enumerable.Range(0, Steps + 1).Select(step => new Sprite(look((float)step / Steps)) { PixelsPerUnit = 1 / size })];
        });
    }

    private static Picture Behind(float width, float height) => Picture.Draw($"room behind a door {width}", width, height, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(width, height))), Paint.Linear(new(0, height / 2), new(0, -height / 2), Color.Rgb(0xE9A55F), Color.Rgb(0xFFDFA3)));
        p.Fill(Shape.Box(new(-width / 2, -height / 2, width, height * 0.16f)), Color.Rgb(0xB97A4B));
    });
}
