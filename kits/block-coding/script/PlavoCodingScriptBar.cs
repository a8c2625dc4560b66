namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Runs along the script and shows which block is at work.</summary>
public sealed class PlavoCodingScriptBar : Component
{
    private const float GrowSeconds = 0.2f;

    /// <summary>What is seen before the blocks and behind them.</summary>
    public Node barFront = null!, barBack = null!;

    private Tween? _tween;
    private bool _isPaused;

    public void SetActiveBarObjects(bool value) => barFront.IsSwitchedOn = barBack.IsSwitchedOn = value;

    /// <summary>A block is at work for so many seconds: it has grown, and the bar runs over it.</summary>
    public Tween Enter(PlavoCommandBlock block, float seconds, float size = 1.1f)
    {
        Game.Tweens.Kill(block.Node);
        block.Node.ScaleTo(size, GrowSeconds);
        var area = block.Rect;
        return MoveX(area.Right, area.Left, seconds);
    }

    /// <summary>It has done its work.</summary>
    public void Exit(PlavoCommandBlock block)
    {
        Game.Tweens.Kill(block.Node);
        block.Node.ScaleTo(1, GrowSeconds);
    }

    /// <summary>Runs from one place in the world to another, always at the same speed. The blocks may go along with a camera meanwhile.</summary>
    public Tween MoveX(float destX, float fromX, float duration)
    {
        KillMoveTween();
        SetPositionX(fromX);
        var to = Node.Position with { X = destX };
        _tween = Node.MoveLocalTo(Node.Parent?.ToLocal(to) ?? to, duration).Ease(Ease.Linear);
        _tween.IsPaused = _isPaused;
        return _tween;
    }

    public void SetPositionX(float x) => Node.Position = Node.Position with { X = x };

    public void KillMoveTween() => _tween?.Kill();

    /// <summary>Stops where it is, or runs on. A run that begins meanwhile waits, too.</summary>
    public void SetPause(bool isPaused)
    {
        _isPaused = isPaused;
        if (_tween is { } tween)
            tween.IsPaused = isPaused;
    }

    protected override void OnCreate() => SetActiveBarObjects(false);
}
