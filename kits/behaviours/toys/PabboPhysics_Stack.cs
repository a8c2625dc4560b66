namespace Tovana.Modules.Pabbo;

/// <summary>
/// Beside a <see cref="PabboPhysics_Throw"/>: what lies on the toy comes along when the child lifts it. Each piece of the pile leans back as it is pulled, and
/// sways upright again; let go, the pile falls together.
/// </summary>
public sealed class PabboPhysics_Stack : Component
{
    /// <summary>How far a piece leans for each unit that it is pulled aside, in a frame at most, and at all, in radians.</summary>
    private const float Lean = 0.01f, Jerk = MathF.PI / 32, Farthest = MathF.PI / 4;

    /// <summary>How fast it sways back.</summary>
    private const float Pace = 10;

    /// <summary>So near are two pieces that lie on each other.</summary>
    private const float Touch = 20;

    private readonly List<PabboPhysics_Stack> _pile = [];
    private PabboPhysics_Throw _toy = null!;
    private Vector3 _below, _fromBelow;
    private float _angle;
    private bool _isCarried;

    protected override void OnStart()
    {
        _toy = Node.Get<PabboPhysics_Throw>()!;
        _toy.OnBeginDragEvent += (_, _) => TakeAlong();
        _toy.OnEndDragEvent += (_, _) => Drop(Node.Get<Body>()!.Velocity);
    }

    protected override void OnLateUpdate()
    {
        if (_toy.IsDragging)
            Carry();
    }

    /// <summary>Everything that lies on it, and on that.</summary>
    private void TakeAlong()
    {
        foreach (var other in Game.Scenes.FindAll<PabboPhysics_Stack>().Where(LiesHere).ToArray())
        {
            (other._isCarried, other._angle, other._below, other._fromBelow) = (true, 0, Node.Position, other.Node.Position - Node.Position);
            _pile.Add(other);
            other.TakeAlong();
            other._toy.Hold();
        }
    }

    private bool LiesHere(PabboPhysics_Stack other)
    {
        if (other == this || other._isCarried || other._toy.IsDragging || Node.ExGetSeenArea() is not { } area || other.Node.ExGetSeenArea() is not { } above)
            return false;
        return MathF.Abs(above.Bottom - area.Top) < Touch && above.Left < area.Right && above.Right > area.Left;
    }

    private void Carry()
    {
        foreach (var one in _pile)
        {
            var way = Node.Position.X - one._below.X;
            one._below = Node.Position;
            one._angle = Math.Clamp((one._angle + Math.Clamp(way * Lean, -Jerk, Jerk)) * MathF.Exp(-Pace * Game.Clock.Step), -Farthest, Farthest);
            var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, one._angle);
            (one.Node.Position, one.Node.LocalRotation) = (Node.Position + Vector3.Transform(one._fromBelow, turn), turn);
            one.Carry();
        }
    }

    /// <summary>From below to the top: so none of them gets into another one.</summary>
    private void Drop(Vector2 flight)
    {
        foreach (var one in _pile)
        {
            one._isCarried = false;
            one._toy.LetGo(flight);
            one.Drop(flight);
        }
        _pile.Clear();
    }
}
