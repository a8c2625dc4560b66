namespace Tovana.Contents.Math.MM404;

/// <summary>A part for a snowman. Bimo can wear the hats, too.</summary>
public sealed class MM404_SnowmanPart : FigurePart
{
    protected override bool GoesElsewhere(Vector3 place, float nearerThan)
    {
        if (!SnowParts.IsHat(look.Type) || Game.Scenes.FindAll<MM404_BimosSkinController>().FirstOrDefault(bimo => bimo.IsMeantBy(place, nearerThan)) is not { } bimo)
            return false;
        bimo.SetupSkin(look);
        return true;
    }
}
