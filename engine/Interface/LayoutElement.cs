namespace Tovana.Engine;

/// <summary>How a child takes part in the layout around it. Without one it keeps the size that it has.</summary>
public sealed class LayoutElement : Component
{
    /// <summary>Stands where it is, as if there were no layout.</summary>
    public bool IsLeftOut { get; set => Change(ref field, value); }

    /// <summary>The width that it asks for.</summary>
    public float? Width { get; set => Change(ref field, value); }

    /// <summary>The height that it asks for.</summary>
    public float? Height { get; set => Change(ref field, value); }

    /// <summary>Whether it is as large as its graphic would like to be: a text as its letters, an image as its sprite.</summary>
    public bool IsNatural { get; set => Change(ref field, value); }

    /// <summary>Its share of the room that is left over in a line.</summary>
    public float Share { get; set => Change(ref field, value); }

    internal void TakeSize()
    {
        var rect = Node.Rect!;
        var size = IsNatural && Node.Get<Graphic>() is { } graphic ? graphic.NaturalSize : rect.Size;
        rect.Size = new(Width ?? size.X, Height ?? size.Y);
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        if (IsAttached)
            Game.Layout.MarkParent(Node);
    }
}
