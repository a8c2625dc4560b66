namespace Tovana.Common.Script.Manager.API;

/// <summary>The size of the picture.</summary>
public sealed class ImageAnalysisFaceImageBoundsData
{
    public int width { get; set; }
    public int height { get; set; }
}
