namespace Tovana.Modules.Common.Holvan;

/// <summary>The layers on which units are dragged, and which of them are chosen.</summary>
public sealed class DragCanvas : Component
{
    /// <summary>Above everything; a finger reaches through it to what lies below.</summary>
    public Node canvasOnDrag = null!;

    /// <summary>For the images of units that lie somewhere.</summary>
    public Node canvasImages = null!;

    /// <summary>Copied to show where a unit would come to lie.</summary>
    public Node? ghostUnit;

    /// <summary>Whether several units can be chosen while the key is held.</summary>
    public bool enableMultipleSelection;

    public Key multipleSelectionKey = Key.LeftControl;

    public MultipleDragGroupingItems multipleDragGrouping;

    /// <summary>From one unit to the next on the stair: to the left and up.</summary>
    public Vector2 groupingOffset;

    /// <summary>How several units lie while they are dragged.</summary>
    public enum MultipleDragGroupingItems
    {
        none,
        stair,
    }

    /// <summary>In the order in which they were chosen.</summary>
    public List<DragUnit> SelectedUnits { get; } = [];

    internal DragUnit[] Dragged => [.. SelectedUnits.Where(static unit => unit.IsBeingDragged)];

    /// <summary>Gives a canvas the layers. They lie above what is there by now.</summary>
    public static DragCanvas Add(Canvas canvas)
    {
        var (images, dragged) = (canvas.Box("Images").Fill(), canvas.Box("Dragged").Fill());
        foreach (var layer in new[] { images, dragged })
            layer.Node.Add<CanvasGroup>(static group => group.BlocksPointers = false);
        return canvas.Node.Add<DragCanvas>(own => (own.canvasImages, own.canvasOnDrag) = (images.Node, dragged.Node));
    }

    /// <summary>Lets the images of all units below a node lie one above the other as the units do.</summary>
    public static void SortUnitImages(Node parent)
    {
        foreach (var unit in parent.FindAll<DragUnit>())
            if (unit.DragUnitImage is { } image)
                image.Node.SiblingIndex = -1;
    }
}
