using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Tovana.Common.Script.Manager.API;

namespace Tovana.Desktop.Host;

/// <summary>Shows the server that nobody has changed a request on its way.</summary>
internal static class RequestSignature
{
    /// <summary>The time of the request, and the HMAC-SHA256 of time, installation, method, path and body, a line each.</summary>
    public static string Of(APIData request, string installKey, string key, DateTime now)
    {
        var time = now.ToUniversalTime().ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture);
        var text = string.Join('\n', time, installKey, request.requestMethod, request.path, request.jsonData);
        return $"time={time}, hmac-sha256={Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes(text)))}";
    }
}
