namespace Tovana.Common.Script.Global;

/// <summary>How far a child came in a lecture.</summary>
public interface IProgress
{
    float duration { get; set; }
    string? end { get; set; }
    string? itemCode { get; set; }
    float retry { get; set; }
    string? start { get; set; }
    string? version { get; set; }
    bool isCompleted { get; set; }
    StageProgress[]? stages { get; set; }
}
