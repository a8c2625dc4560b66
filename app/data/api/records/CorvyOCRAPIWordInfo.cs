namespace Tovana.Common.Script.Manager.API;

/// <summary>A word in a picture, with the corners around it.</summary>
public sealed class CorvyOCRAPIWordInfo
{
    public int id { get; set; }
    public List<List<int>>? boundingBox { get; set; }
    public bool isVertical { get; set; }
    public string? text { get; set; }
    public float confidence { get; set; }
}
