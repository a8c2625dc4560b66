/*
 * Sends one request through the game's Web service and reduces the outcome to a text, which the
 * generic overload reads as JSON.
 */
namespace Tovana.Common.Utils;

/// <summary>Asks a web service and takes its answer as a text or a record. A refusal is an empty text.</summary>
public static class HttpRequestUtils
{
    /// <summary>
    /// The names are sent as the request's verb through ToString, so renaming one changes the
    /// request.
    /// </summary>
    public enum EHttpMethod
    {
        GET,
        POST,
        PUT,
        DELETE,
    }

    public static async Task<string> CallAsync(string apiName, EHttpMethod httpMethod, string? content = null, IReadOnlyDictionary<string, string>? headers = null)
    {
        // Content given with GET or DELETE is dropped.
        var sent = content is not null && httpMethod is EHttpMethod.POST or EHttpMethod.PUT;
        // A copy, so the content type set below doesn't reach the caller's headers.
        var all = new Dictionary<string, string>(headers ?? new Dictionary<string, string>());
        if (sent)
            all["Content-Type"] = "application/json";
        // Only a failure that carries an answer becomes an empty text; without one, the exception
        // reaches the caller.
        try
        {
            var answer = await Game.Current.Services.Get<Web>().Ask(new WebRequest(httpMethod.ToString(), apiName) { Body = sent ? System.Text.Encoding.UTF8.GetBytes(content!) : null, Headers = all }).FirstAsync();
            return answer.Status is 200 or 201 ? answer.Text : "";
        }
        catch (WebException refusal) when (refusal.Answer is not null)
        {
            return "";
        }
    }

    public static async Task<T?> CallAsync<T>(string apiName, EHttpMethod httpMethod, string? content = null, IReadOnlyDictionary<string, string>? headers = null) =>
        await CallAsync(apiName, httpMethod, content, headers) is { Length: > 0 } text ? Json.Read<T>(text) : default;
}
