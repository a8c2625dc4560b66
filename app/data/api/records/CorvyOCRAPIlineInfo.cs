namespace Tovana.Common.Script.Manager.API;

/// <summary>A line in a picture, by its words.</summary>
public sealed class CorvyOCRAPIlineInfo
{
    public int id { get; set; }
    public List<int>? wordIDs { get; set; }
    public List<List<int>>? boundingBox { get; set; }
}
