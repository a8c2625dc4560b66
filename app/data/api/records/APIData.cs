using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.API;

/// <summary>A request to the server; when the answer has come, the same record holds it.</summary>
public class APIData
{
    /// <summary>What the request is for, see <see cref="RequestAPIKeyType"/>.</summary>
    public string? type { get; set; }

    /// <summary>What is sent, and then what came back.</summary>
    public string? jsonData { get; set; }

    public string? requestMethod { get; set; }

    /// <summary>Finds the request when its answer comes.</summary>
    public string? requestKey { get; set; }

    public string? path { get; set; }
    public string contentType { get; set; } = API.ContentType.Default;

    /// <summary>Whether the server has done what was asked. Until then, and when it refused, <see cref="jsonData"/> is no answer.</summary>
    [JsonIgnore]
    public bool IsSuccess { get; internal set; }
}
