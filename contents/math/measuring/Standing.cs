namespace Tovana.Contents.Math.Measuring;

/// <summary>Puts things into a scene that stand on their place, so that pans and plates take them whatever their size.</summary>
public static class Standing
{
    /// <summary>A picture of this height that can be touched and carried.</summary>
    public static Node Stand(this Node parent, Picture picture, float height, Vector2 at, int order)
    {
        const float LeastSize = 110;
        var node = new Node(picture.Name, parent) { LocalPosition = new(at, 0) };
        node.Picture(picture, new(0, height * (0.5f - picture.Foot)), height, order);
        node.Area(Vector2.Max(new(LeastSize), picture.Size * (height / picture.Size.Y)), new(0, height / 2));
        return node;
    }
}
