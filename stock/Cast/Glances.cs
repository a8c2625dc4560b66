namespace Tovana.Stock;

/// <summary>
/// Whoever stands about looks where something happens: at the child's finger and what it carries, at the hand that shows the way, at whoever speaks. Where nothing does,
/// one after the other looks at its neighbour for a moment. Who was told where to look, or is busy, looks there.
/// </summary>
public sealed class Glances : Component
{
    private const float Quickness = 8, Tilt = 5, HeadWidth = 194, SmallestHead = 50, Far = 1.4f;

    /// <summary>The seconds for which it looks on when the finger is gone, between two looks at a neighbour, and how long one lasts.</summary>
    private const float Lingers = 0.7f, Quiet = 5, Moment = 1.2f;

    private static readonly Vector2 s_most = new(18, 12);
    private static readonly HashSet<string> s_idle = ["idle", "idle2", "talk", "stay", "sit", "sit_talk", "hold"];

    private readonly List<Looking> _all = [];
    private object? _cause;
    private Vector3 _place;
    private float _left, _quiet;
    private int _turn;

    protected override void OnLateUpdate()
    {
        var (input, target) = (Game.Input, Game.Services.Get<Attention>().Target);
        if (input.IsDown() && Game.Screen.MainCamera is { } camera)
            Look(camera.ScreenToWorld(input.Position), Lingers, input);
        else if (target is not null && _left <= 0)
            Look(target.Get<SkeletonRenderer>() is { } speaker ? MiddleOf(speaker) : target.Position, 0, target);
        else if (_left <= 0)
            _cause = null;
        _all.RemoveAll(static one => !one.Figure.IsAlive);
        if (_all.Count == 0 && (_quiet += Game.Clock.Step) >= Quiet)
            LookAtNeighbour();
        if (_all.Count == 0)
            return;
        _left -= Game.Clock.Step;
        var step = MathF.Min(1, Quickness * Game.Clock.Step);
        var isOver = true;
        foreach (var one in _all)
            isOver &= one.Turn(_left > 0 || (_cause is Node seen && seen != one.Figure.Node) ? _place : null, step);
        if (isOver && _cause is null)
            _all.Clear();
    }

    private static Vector3 MiddleOf(SkeletonRenderer figure) => figure.Node.ToWorld(new(figure.LocalBounds.Center, 0));

    private void Look(Vector3 place, float seconds, object cause)
    {
        (_place, _left, _quiet) = (place, MathF.Max(_left, seconds), 0);
        if (_cause != cause)
            _all.AddRange(Find().Where(one => !_all.Exists(known => known.Figure == one.Figure)));
        _cause = cause;
    }

    private void LookAtNeighbour()
    {
        _quiet = 0;
        var friends = Find().Where(static one => one.IsFree).ToArray();
        if (friends.Length < 2)
            return;
        var one = friends[_turn++ % friends.Length];
        (_place, _left) = (friends.Where(other => other != one).Select(static other => MiddleOf(other.Figure)).MinBy(place => Vector3.Distance(place, one.Figure.Node.Position)), Moment);
        _all.Add(one);
    }

    private IEnumerable<Looking> Find() => Game.Scenes.FindAll<SkeletonRenderer>(Among.Active)
        .Where(static figure => figure.Data is { } data && data.FindBone("face") >= 0 && !HeadJoint.IsAll(data) && data.DefaultSkin.Find(HeadJoint.Eyes, "open") is LivingEyes)
        .Select(static figure => new Looking(figure, figure.Data!)).Where(static one => one.Width >= SmallestHead);

    private sealed class Looking(SkeletonRenderer figure, SkeletonData data)
    {
        private readonly int _face = data.FindBone("face");
        private Vector2 _way;

        public SkeletonRenderer Figure => figure;

        /// <summary>Of its head, in the world.</summary>
        public float Width => HeadWidth * MathF.Abs(figure.Node.Scale.Y) * figure.Size * figure.Skeleton.PlaceOf(_face).M22;

        public bool IsFree => s_idle.Contains(figure.State.Current()?.Animation?.Name ?? "") && figure.Node.Get<Gaze>() is not { Enabled: true };

        /// <summary>True when it looks at the child again.</summary>
        public bool Turn(Vector3? place, float step)
        {
            if (figure.Data != data)
                return true;
            var wish = place is { } at && IsFree ? WayTo(at) : Vector2.Zero;
            _way = Vector2.Lerp(_way, wish, step);
            var isOver = wish == Vector2.Zero && _way.LengthSquared() < 0.0004f;
            if (isOver)
                _way = Vector2.Zero;
            figure.Skeleton.Stir(_face, _way.X * s_most.X, _way.Y * s_most.Y);
            figure.Skeleton.Stir(data.Bones[_face].Parent, turn: -_way.X * Tilt);
            return isOver;
        }

        private Vector2 WayTo(Vector3 place)
        {
            var (head, scale) = (figure.Skeleton.PlaceOf(_face), figure.Node.Scale * figure.Size);
            var middle = figure.Node.Position.AsVector2() + (new Vector2(head.M31 * figure.Skeleton.ScaleX, head.M32 + (HeadWidth * head.M22 * 0.35f)) * scale.AsVector2());
            var way = (place.AsVector2() - middle) / (Width * Far);
            way.X *= MathF.Sign(scale.X) * figure.Skeleton.ScaleX;
            return way.Length() > 1 ? Vector2.Normalize(way) : way;
        }
    }
}
