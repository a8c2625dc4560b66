namespace Tovana.VaskLab;

/// <summary>Remembers where a thing stands and how large it is. Each of the three can be brought back by itself.</summary>
public class VaskTransformMemorizer
{
    public VaskTransformMemorizer(Node go)
    {
        Node = go;
        scale = new(go, static node => node.LocalScale, static (node, value) => node.LocalScale = value);
        position = new(go, static node => node.Position, static (node, value) => node.Position = value);
        localPosition = new(go, static node => node.LocalPosition, static (node, value) => node.LocalPosition = value);
    }

    public Node Node { get; }

    public VaskTransformMemoItem scale { get; }
    public VaskTransformMemoItem position { get; }
    public VaskTransformMemoItem localPosition { get; }

    /// <summary>Remembers it as it is now.</summary>
    public VaskTransformMemorizer Record()
    {
        scale.Record();
        position.Record();
        localPosition.Record();
        return this;
    }
}
