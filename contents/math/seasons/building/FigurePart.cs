namespace Tovana.Contents.Math.Seasons;

/// <summary>A part out of the tray. It only stays on a figure, and becomes a piece of it there; elsewhere it is gone.</summary>
public class FigurePart : PlavoPlacementObject
{
    public PartLook look = null!;

    protected sealed override bool StaysOnGround => false;

    public sealed override bool FliesBack => false;

    public sealed override int GetObjectType() => look.Type;

    public sealed override bool CheckPlacement()
    {
        var place = Node.ExGetSeenMiddle();
        var figure = Game.Scenes.FindAll<BuiltFigure>().Where(figure => figure.IsMeantBy(look, place)).MinBy(figure => Vector3.Distance(figure.Middle, place));
        if (!GoesElsewhere(place, figure is null ? float.PositiveInfinity : Vector3.Distance(figure.Middle, place)))
        {
            if (figure is null)
                return false;
            Node.FindAbove<BuildingStage>()!.Equip(figure, look);
        }
        Node.Destroy();
        return true;
    }

    /// <summary>Whether somebody else takes it here, who is nearer than that: the next figure is so far away.</summary>
    protected virtual bool GoesElsewhere(Vector3 place, float nearerThan) => false;
}
