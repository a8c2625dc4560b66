namespace Tovana.Stock;

/// <summary>
/// Whoever stands about looks where something happens: at the child's finger and what it carries, at the hand that shows the way, at whoever speaks. Where nothing does,
/// one after the other looks at its neighbour for a moment. Who was told where to look, or is busy, looks there.
/// </summary>
public sealed class Glances : Component
{
    /// <summary>The seconds for which they look on when the finger is gone, between two looks at a neighbour, and how long one lasts.</summary>
    private const float Lingers = 0.7f, Quiet = 5, Moment = 1.2f;

    /// <summary>Who do this have time to look about.</summary>
    private static readonly HashSet<string> s_idle = ["idle", "idle2", "talk", "stay", "sit", "sit_talk", "hold"];

    /// <summary>Those who look there, and those who turn back to the child.</summary>
    private readonly List<Onlooker> _onlookers = [];

    /// <summary>What they look at, the finger or a node, and where that is; null when there is nothing to see.</summary>
    private object? _sight;
    private Vector3? _place;

    /// <summary>For how many seconds they still look there whatever else is to be seen, and for how many nothing was.</summary>
    private float _left, _quiet;
    private int _turn;

    protected override void OnLateUpdate()
    {
        _left -= Game.Clock.Step;
        Notice();
        _onlookers.RemoveAll(static one => !one.Figure.IsAlive);
        var isOver = _place is null;
        foreach (var one in _onlookers)
            isOver &= one.Turn(one.Figure.Node == _sight ? null : _place, Game.Clock.Step);
        if (isOver)
            _onlookers.Clear();
    }

    /// <summary>Finds out what there is to see now.</summary>
    private void Notice()
    {
        if (Game.Screen.MainCamera is not { } camera)
            return;
        if (Game.Input.IsDown())
        {
            Look(Game.Input, camera.ScreenToWorld(Game.Input.Position));
            _left = Lingers;
        }
        else if (_left > 0)
            return;
        else if (Game.Services.Get<Attention>().Target is { } shown)
            Look(shown, PlaceOf(shown, camera));
        else if (_place is not null)
            (_sight, _place, _quiet) = (null, null, 0);
        else if ((_quiet += Game.Clock.Step) >= Quiet)
            LookAtNeighbour();
    }

    private void Look(object sight, Vector3 place)
    {
        if (_sight != sight)
            _onlookers.AddRange(Find().Where(one => !_onlookers.Exists(known => known.Figure == one.Figure)));
        (_sight, _place) = (sight, place);
    }

    private void LookAtNeighbour()
    {
        _quiet = 0;
        var friends = Find().Where(static one => one.IsFree).ToArray();
        if (friends.Length < 2)
            return;
        var one = friends[_turn++ % friends.Length];
        _place = friends.Where(other => other != one).Select(static other => MiddleOf(other.Figure)).MinBy(place => Vector3.Distance(place, one.Figure.Node.Position));
        _left = Moment;
        _onlookers.Add(one);
    }

    private IEnumerable<Onlooker> Find() => Game.Scenes.FindAll<SkeletonRenderer>(Among.Active).Where(Onlooker.CanBe).Select(static figure => new Onlooker(figure)).Where(static one => one.IsLargeEnough);

    private static Vector3 MiddleOf(SkeletonRenderer figure) => figure.Node.ToWorld(new(figure.LocalBounds.Center, 0));

    /// <summary>Where it is seen in the world: a button over the picture has its place on the screen.</summary>
    private static Vector3 PlaceOf(Node shown, Camera camera) => shown.Get<SkeletonRenderer>() is { } figure ? MiddleOf(figure)
        : shown.FindAbove<Canvas>() is { Root.Mode: CanvasMode.Overlay } ? camera.ScreenToWorld(shown.Position.AsVector2())
        : shown.Position;

    /// <summary>Somebody with a face that can turn a little.</summary>
    private sealed class Onlooker(SkeletonRenderer figure)
    {
        private const float Quickness = 8, HeadWidth = 194, SmallestHead = 50;

        /// <summary>By how many degrees the head tilts; and from how many heads on it looks as far aside as it can.</summary>
        private const float Tilt = 5, Far = 1.4f;

        /// <summary>What is left of a way when nobody sees it any more.</summary>
        private const float Unseen = 0.02f;

        private static readonly Vector2 s_most = new(18, 12);

        private readonly SkeletonData _data = figure.Data!;
        private readonly int _face = figure.Data!.FindBone("face");

        /// <summary>Where it looks, each way from -1 to 1.</summary>
        private Vector2 _way;

        public SkeletonRenderer Figure => figure;

        public bool IsFree => s_idle.Contains(figure.State.Current()?.Animation?.Name ?? "") && figure.Node.Get<Gaze>() is not { Enabled: true };

        /// <summary>In a crowd of tiny ones nobody would see it.</summary>
        public bool IsLargeEnough => Width >= SmallestHead;

        /// <summary>Of its head, in the world.</summary>
        private float Width => HeadWidth * MathF.Abs(figure.Node.Scale.Y) * figure.Size * figure.Skeleton.PlaceOf(_face).M22;

        public static bool CanBe(SkeletonRenderer figure) =>
            figure.Data is { } data && data.FindBone("face") >= 0 && !HeadJoint.IsAll(data) && data.DefaultSkin.Find(HeadJoint.Eyes, "open") is LivingEyes;

        /// <summary>Turns on to this place, or back to the child. True when it looks at the child again.</summary>
        public bool Turn(Vector3? place, float seconds)
        {
            // It became somebody else, who looks ahead.
            if (figure.Data != _data)
                return true;
            // Whoever shrinks to nothing has no way to look, and looks ahead when it comes back.
            var wish = place is { } at && IsFree && IsLargeEnough ? WayTo(at) : Vector2.Zero;
            _way = Vector2.Lerp(_way, wish, MathF.Min(1, Quickness * seconds));
            var isOver = wish == Vector2.Zero && _way.Length() < Unseen;
            if (isOver)
                _way = Vector2.Zero;
            figure.Skeleton.Stir(_face, _way.X * s_most.X, _way.Y * s_most.Y);
            figure.Skeleton.Stir(_data.Bones[_face].Parent, turn: -_way.X * Tilt);
            return isOver;
        }

        private Vector2 WayTo(Vector3 place)
        {
            var (head, scale) = (figure.Skeleton.PlaceOf(_face), figure.Node.Scale * figure.Size);
            var eyes = figure.Node.Position.AsVector2() + (new Vector2(head.M31 * figure.Skeleton.ScaleX, head.M32 + (HeadWidth * head.M22 * 0.35f)) * scale.AsVector2());
            var way = (place.AsVector2() - eyes) / (Width * Far);
            way.X *= MathF.Sign(scale.X) * figure.Skeleton.ScaleX;
            return way.Length() > 1 ? Vector2.Normalize(way) : way;
        }
    }
}
