namespace Tovana.Contents.Math.Seasons;

/// <summary>A part out of the tray. It only stays on a figure, and becomes a piece of it there; from elsewhere it flies back.</summary>
public class FigurePart : PlavoPlacementObject
{
    public PartLook look = null!;

    /// <summary>Which figure the child has put it on.</summary>
    public BuiltFigure? PlacedFigure { get; private set; }

    protected sealed override bool StaysOnGround => false;

    public sealed override int GetObjectType() => look.Type;

    public sealed override bool CheckPlacement()
    {
        var place = Node.ExGetSeenMiddle();
        PlacedFigure = Game.Scenes.FindAll<BuiltFigure>().Where(figure => figure.IsMeantBy(place)).MinBy(figure => Vector3.Distance(figure.Middle, place));
        PlacedFigure?.SetPart(look);
        var isPlaced = PlacedFigure is not null || GoesElsewhere(place);
        if (isPlaced)
            Node.Destroy();
        return isPlaced;
    }

    /// <summary>Whether somebody else takes it here.</summary>
    protected virtual bool GoesElsewhere(Vector3 place) => false;
}
