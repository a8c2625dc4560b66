namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Helps a child that has an empty paper before it.</summary>
public static class EmptyPaper
{
    /// <summary>Whoever takes the eraser while there is nothing to erase hears what it is for.</summary>
    public static void ExplainEraser(this PlavoPaintController desk) => desk.paintPalette.Selected += tool =>
    {
        if (tool is PlavoEraserTool && desk.PaintManager.IsBlank)
            SoundLoader.PlayFromKey(PaintAndCode_SoundKey.ThatErases);
    };
}
