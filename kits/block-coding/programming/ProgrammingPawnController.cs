using Tovana.Modules.Common.Selk;
using Tovana.Common.Extensions.Selk;
using Tovana.Modules.Programming.CodingAction;

namespace Tovana.Modules.Programming;

/// <summary>The character that does what the script says. The child may pick it up and put it down elsewhere: meanwhile the script waits.</summary>
public class ProgrammingPawnController : DragObject, IWorldObject
{
    private const float FallSeconds = 0.3f;

    /// <summary>The character's figure.</summary>
    public SkeletonRenderer figure = null!;

    /// <summary>What it does when it has nothing to do.</summary>
    public string animRefStart = "idle";

    /// <summary>How low and how high it may stand: it falls or climbs there when the child lets go.</summary>
    public (float Lowest, float Highest) ground = (float.MinValue, float.MaxValue);

    private Vector3 _position, _scale;
    private bool _isLocked;

    /// <summary>Told when the child takes it in hand, and when it lets go.</summary>
    public event Action? TogglePause;

    public override bool CanBeginDrag(PointerEvent pointer) => !_isLocked && base.CanBeginDrag(pointer);

    public void LockInput(bool enable) => _isLocked = enable;

    public void PlayAnimation(string animation, bool loop) => figure.State.Set(0, animation, loop);

    /// <summary>Goes straight on, or slantwise.</summary>
    public Tween Go(EDirection direction, float distance, float seconds, string animation = "walk")
    {
        PlayAnimation(animation, loop: true);
        return Node.MoveLocalTo(direction.ExToVector() * distance, seconds).Relative().Ease(Ease.Linear);
    }

    /// <summary>Stands still where it is, in the middle of a step.</summary>
    public void Pause()
    {
        figure.State.TimeScale = 0;
        Game.Tweens.Pause(Node);
    }

    public void Resume()
    {
        figure.State.TimeScale = 1;
        Game.Tweens.Resume(Node);
    }

    public virtual void Reset()
    {
        Game.Tweens.Kill(Node);
        (Node.LocalPosition, Node.LocalScale) = (_position, _scale);
        Resume();
        PlayAnimation(animRefStart, loop: true);
    }

    protected override void OnCreate()
    {
        (_position, _scale) = (Node.LocalPosition, Node.LocalScale);
        PlayAnimation(animRefStart, loop: true);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        TogglePause?.Invoke();
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        TogglePause?.Invoke();
        var height = Math.Clamp(Node.Position.Y, ground.Lowest, ground.Highest);
        if (height != Node.Position.Y)
            Node.MoveYTo(height, FallSeconds).Ease(Ease.InQuad);
    }
}
