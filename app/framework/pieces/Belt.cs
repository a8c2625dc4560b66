using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// A running belt that takes along what stands on it. A <see cref="LoosePiece"/> in the child's hand is the child's; its home rides on, and back
/// there the piece does, too.
/// </summary>
public sealed class Belt : Component
{
    /// <summary>How far the upper edge lies above the middle.</summary>
    public const float Top = 90;

    private const float CleatStep = 84, EndMargin = 52;

    private readonly List<Node> _cleats = [], _wheels = [], _load = [];
    private float _width, _way;

    /// <summary>Units a second; below 0 it runs to the left.</summary>
    public float Speed { get; set; }

    /// <summary>What rides on it, or has a home there.</summary>
    public IReadOnlyList<Node> Load => _load;

    /// <summary>Told of each thing that has come to the end, and stays there.</summary>
    public event Action<Node>? Arrived;

    internal static Belt Add(Node parent, float width, Vector2 at, Color color, int order)
    {
        var belt = new Node("belt", parent) { LocalPosition = new(at, 0) }.Add<Belt>();
        var (picture, wheel) = (Things.BeltFrame(width, color), Things.BeltWheel(color));
        belt._width = width;
        belt.Node.Picture(picture, Vector2.Zero, order: order);
        var wheels = (int)(width / Things.BeltWheelStep);
        for (var i = 0; i < wheels; i++)
            belt._wheels.Add(belt.Node.Picture(wheel, new((i - ((wheels - 1) / 2f)) * Things.BeltWheelStep, Things.BeltMiddle), order: order + 1).Node);
        for (var i = 0; i < (int)((width - (2 * EndMargin)) / CleatStep); i++)
            belt._cleats.Add(belt.Node.Picture(s_cleat, Vector2.Zero, order: order + 1).Node);
        belt.Move(0);
        return belt;
    }

    /// <summary>Takes a thing along from now on, wherever it is; what stands on it has its feet at <see cref="Top"/>.</summary>
    public void Carry(Node thing)
    {
        if (thing.Parent != Node)
            thing.SetParent(Node);
        thing.Get<LoosePiece>()?.KeepHome();
        _load.Add(thing);
    }

    /// <summary>Lets a thing go: from now on the belt runs on without it.</summary>
    public void Release(Node thing) => _load.Remove(thing);

    /// <summary>Runs on by so much, starting and stopping softly.</summary>
    public Task Run(float way, float seconds)
    {
        var done = 0f;
        return Tween.Value(() => done, value =>
        {
            Move(value - done);
            done = value;
        }, way, seconds).On(Node).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
    }

    protected override void OnUpdate()
    {
        if (Speed != 0 && !IsPointedAt())
            Move(Speed * Game.Clock.Step);
    }

    private void Move(float way)
    {
        _way += way;
        var room = _cleats.Count * CleatStep;
        for (var i = 0; i < _cleats.Count; i++)
            _cleats[i].LocalPosition = new(((((i * CleatStep) + _way) % room) + room) % room - (room / 2) + (CleatStep / 2), Things.BeltUpperEdge, 0);
        foreach (var wheel in _wheels)
            wheel.LocalAngles -= new Vector3(0, 0, way / Things.BeltWheelRadius * 180 / MathF.PI);
        var step = new Vector3(way, 0, 0);
        _load.RemoveAll(static thing => !thing.IsAlive);
        foreach (var thing in _load.ToArray())
        {
            var piece = thing.Get<LoosePiece>();
            if (piece is { IsAway: true })
            {
                // However long it is away, it comes back to the end at the latest.
                if (!IsAtEnd(piece.Home, way))
                    piece.MoveHome(step);
                continue;
            }
            piece?.MoveHome(step);
            thing.LocalPosition += step;
            if (!IsAtEnd(thing.LocalPosition, way))
                continue;
            _load.Remove(thing);
            Arrived?.Invoke(thing);
        }
    }

    private bool IsAtEnd(Vector3 place, float way) => way != 0 && place.X * MathF.Sign(way) >= (_width / 2) - EndMargin;

    /// <summary>Whether the hand shows the child something that rides here: it has to be there still when the child reaches for it.</summary>
    private bool IsPointedAt() =>
        Node.FindAbove<ShareData>()?.HandGuide is { Sequence.IsActive: true } && Game.Services.Get<HandMemory>().Way is [var start, ..]
        && _load.Exists(thing => thing.ExGetSeenArea()?.Contains(start.AsVector2()) == true);

    private static readonly Picture s_cleat = Engine.Picture.Draw("cleat", 16, 12, static p => p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(14, 10)), 5), Color.Rgb(0x7C829E)));
}
