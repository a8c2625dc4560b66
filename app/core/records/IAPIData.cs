namespace Tovana.Common.Script.Global;

/// <summary>Something that is sent to the server.</summary>
public interface IAPIData
{
    string? version { get; set; }
    int kidId { get; set; }
    string ToJsonString();
}
