namespace Tovana.Modules.Common.Trovik;

/// <summary>Tells in which direction a finger that begins here sets off.</summary>
public sealed class TrovikDragDirectionDetector : DragEventObject
{
    /// <summary>Whether only the first time counts.</summary>
    public bool DetectOnlyOnce;

    private bool _hasDetected;

    public event Action<Vector2>? OnDetect;

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        if (_hasDetected && DetectOnlyOnce)
            return;
        _hasDetected = true;
        OnDetect?.Invoke(Vector2.Normalize(pointer.Position - pointer.PressPosition));
    }
}
