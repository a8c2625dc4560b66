namespace Tovana.Common.Script.Manager.API;

/// <summary>How a head is turned.</summary>
public sealed class ImageAnalysisFaceEulerAngle
{
    public float x { get; set; }
    public float y { get; set; }
    public float z { get; set; }
}
