namespace Tovana.Contents.Math.MM519.Scripts;

/// <summary>A free chair. It is near one of the two friends, and far from the other.</summary>
public sealed class MM519_Chair : DropPlace
{
    private const float Highlight = 1.15f, Seconds = 0.2f;

    private bool _isHighlit;

    /// <summary>The friend it is near: 0 is the left one, 1 the right one.</summary>
    public int friend;

    /// <summary>It grows while the fox is held over it.</summary>
    public void Show(bool isBelow)
    {
        if (isBelow == _isHighlit)
            return;
        _isHighlit = isBelow;
        Node.ScaleTo(isBelow ? Highlight : 1, Seconds);
    }
}
