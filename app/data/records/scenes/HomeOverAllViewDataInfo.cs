namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What the view of all lectures showed last.</summary>
public sealed class HomeOverAllViewDataInfo
{
    public string? level { get; set; }
    public string? category { get; set; }
}
