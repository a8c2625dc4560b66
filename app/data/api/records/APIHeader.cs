namespace Tovana.Common.Script.Manager.API;

/// <summary>The headers with which the host speaks to the server. Never written to a log.</summary>
public sealed class APIHeader
{
    public string? loginCookieHeader { get; set; }
    public string? hmacHeader { get; set; }

    public override string ToString() => nameof(APIHeader);
}
