namespace Tovana.Common.Script.Manager.API;

/// <summary>The size of the picture that was read.</summary>
public sealed class CorvyOCRAPIImageSize
{
    public int width { get; set; }
    public int height { get; set; }
}
