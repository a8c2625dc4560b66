namespace Tovana.Modules.Common.Yarlo;

/// <summary>A loose piece of a <see cref="YarloDragManager"/>. It stays where it is dropped unless <see cref="LoosePiece.GoesHome"/> is set.</summary>
public sealed class YarloDragListener : LoosePiece
{
    /// <summary>Whatever the lecture wants to remember with it.</summary>
    public object? data;

    public YarloDragListener() => GoesHome = false;

    public Node dragTargetGo => Node;
}
