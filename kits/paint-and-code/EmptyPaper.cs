namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Helps a child that has an empty paper before it, also where it has erased all again.</summary>
public static class EmptyPaper
{
    /// <summary>Whoever takes the eraser while there is nothing to erase hears what it is for.</summary>
    public static void ExplainEraser(this PlavoPaintController desk) => desk.paintPalette.Selected += tool =>
    {
        if (tool is PlavoEraserTool && desk.PaintManager.IsBlank)
            SoundLoader.PlayFromKey(PaintAndCode_SoundKey.ThatErases);
    };

    /// <summary>Whoever wants to go on without a painting is asked for one, and can paint at once.</summary>
    public static void AskForPainting(this PlavoPaintController desk)
    {
        desk.paintPalette.ChangeEraser();
        SoundLoader.PlayFromKey(PaintAndCode_SoundKey.PaperIsEmpty);
    }
}
