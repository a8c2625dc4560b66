namespace Tovana.Contents.Math.SolidShapes;

/// <summary>What all lectures know of paper that is folded.</summary>
internal static class Folding
{
    /// <summary>Whoever wants to fold the paper with a finger only turns it, and hears the task again. Whoever lets go on the way hears how far it goes.</summary>
    public static void AsksToFold(this StageBase stage, TurningSolid paper, NetSlider slider)
    {
        paper.Rested += () =>
        {
            if (paper.Look.Open > 0 && stage.Interact is { CanInteract: true })
                stage.AskAgain();
        };
        slider.Released += () =>
        {
            if (!slider.IsClosing && stage.Interact is { CanInteract: true })
                SoundLoader.PlayFromKeyIfNonePlaying(TurningSolid_SoundKey.HalfWay);
        };
    }
}
