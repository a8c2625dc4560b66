namespace Tovana.Contents.Math.Calendar;

/// <summary>Sheets that hang from their upper edge, and are turned over it.</summary>
public sealed class PagePad : Component
{
    private int _order;

    /// <summary>The sheet that lies open. Its place is the middle of its upper edge.</summary>
    public Node Sheet { get; private set; } = null!;

    /// <param name="at">The middle of the sheets.</param>
    /// <param name="order">That of the open sheet; what comes next lies below it.</param>
    public static PagePad Add(Node parent, Vector2 at, Picture first, int order)
    {
        var node = new Node("pad", parent) { LocalPosition = new(at, 0) };
        return node.Add<PagePad>(pad => (pad._order, pad.Sheet) = (order, Lay(node, first, order)));
    }

    /// <summary>Turns the open sheet; below it comes this one.</summary>
    public async Task Turn(Picture next, float seconds, CancellationToken token)
    {
        var turned = Sheet;
        Sheet = Lay(Node, next, _order - 1);
        await turned.ScaleTo(new Vector3(1, 0, 1), seconds).Ease(Ease.InQuad).Finished(token);
        turned.Destroy();
        foreach (var renderer in Sheet.FindAll<Renderer>())
            renderer.SortingOrder++;
    }

    /// <summary>Puts another picture on the open sheet.</summary>
    public void Show(Picture picture)
    {
        var open = Sheet;
        Sheet = Lay(Node, picture, _order);
        open.Destroy();
    }

    private static Node Lay(Node pad, Picture picture, int order)
    {
        var edge = new Node("sheet", pad) { LocalPosition = new(0, picture.Size.Y / 2, 0) };
        edge.Picture(picture, new(0, -picture.Size.Y / 2), order: order);
        return edge;
    }
}
