using HttpStatusCode = System.Net.HttpStatusCode;

namespace Tovana.Common.Script.Manager.API;

/// <summary>A request on the web that was refused or never answered.</summary>
public sealed class UnityWebRequestErrorException(WebRequest request, WebException error) : Exception(error.Message, error)
{
    public string RawErrorMessage { get; } = error.Message;

    /// <summary>False when nobody answered.</summary>
    public bool HasResponse { get; } = error.Answer is not null;

    /// <summary>What the answer says, or null without one.</summary>
    public string? Text { get; } = error.Answer?.Text;

    public HttpStatusCode StatusCode { get; } = (HttpStatusCode)(error.Answer?.Status ?? 0);

    public IReadOnlyDictionary<string, string> ResponseHeaders { get; } = error.Answer?.Headers ?? new Dictionary<string, string>();

    public WebRequest Request { get; } = request;

    public override string ToString() => $"{RawErrorMessage} {Text}";
}
