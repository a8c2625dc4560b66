namespace Tovana.Modules.Common.Fennik;

/// <summary>Shows a way on a canvas: a cursor runs from one place to another, and a line grows behind it. After some seconds both go.</summary>
public sealed class UIHintCursor : Component
{
    private const float SecondsToSee = 4;

    /// <summary>What runs.</summary>
    public Node hintObject = null!;

    public UILineImage line = null!;

    private IDisposable? _hiding;

    /// <param name="start">Where the way begins in the world.</param>
    /// <param name="end">Where it ends.</param>
    /// <param name="drawTime">The seconds that it takes; 0 is at once.</param>
    public void DrawLine(Vector3 start, Vector3 end, float drawTime)
    {
        Reset();
        hintObject.IsSwitchedOn = line.lineImage.Node.IsSwitchedOn = true;
        line.DrawLine(start, end, drawTime);
        hintObject.Position = drawTime > 0 ? start : end;
        if (drawTime > 0)
            hintObject.MoveTo(end, drawTime);
        _hiding = DelayCallUtils.DelayCall(SecondsToSee, Reset);
    }

    /// <summary>Hides both at once.</summary>
    public void Reset()
    {
        _hiding?.Dispose();
        Game.Tweens.Kill(hintObject);
        Game.Tweens.Kill(line.lineImage.Rect);
        hintObject.IsSwitchedOn = line.lineImage.Node.IsSwitchedOn = false;
    }

    protected override void OnCreate() => hintObject.IsSwitchedOn = line.lineImage.Node.IsSwitchedOn = false;

    protected override void OnDestroy() => _hiding?.Dispose();
}
