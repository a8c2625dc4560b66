namespace Tovana.Common.Script.Manager.API;

/// <summary>How a request is sent.</summary>
public static class RequestMethodType
{
    public const string Post = "POST", Get = "GET", Delete = "DELETE", Put = "PUT";
}
