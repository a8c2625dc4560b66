namespace Tovana.Modules.Pabbo;

/// <summary>Can be pulled away, and is drawn back to where it belongs when the child lets go.</summary>
public sealed class PabboSpring : Follower
{
    private const float Pace = 1.2f, Near = 0.5f;

    public float fSpeed = 1;

    /// <summary>By how many degrees it turns for each unit of the way back.</summary>
    public float fSpin;

    private Vector3 _home;
    private bool _isLetGo;

    protected override void OnStart() => _home = Node.LocalPosition;

    protected override void Follow()
    {
        // Whoever else moves it may leave it there.
        var isHeld = Node.Get<DragEventObject>() is { IsDragging: true };
        var way = _home - Node.LocalPosition;
        _isLetGo = isHeld || (_isLetGo && way != default);
        if (isHeld || !_isLetGo)
            return;
        var step = way.Length() < Near ? way : way * Share(Pace * fSpeed);
        Node.LocalPosition += step;
        if (fSpin != 0)
            Node.LocalAngles += new Vector3(0, 0, fSpin * step.Length());
    }
}
