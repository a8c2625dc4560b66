namespace Tovana.Common.Script.Manager.API;

/// <summary>What the host saw of a body in a picture.</summary>
public sealed class HumanPoseImageAnalysisData
{
    public int imageOrientation { get; set; }
    public string? jsonResponseString { get; set; }
}
