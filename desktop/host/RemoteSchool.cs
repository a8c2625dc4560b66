using System.Text;
using System.Text.Json;
using R3;
using Tovana.Common.Script.Manager.API;

namespace Tovana.Desktop.Host;

/// <summary>A server in place of the data folder. It is used when its address was set, which only a secure one can be.</summary>
public sealed class RemoteSchool(Game game, Uri address, string installKey)
{
    /// <summary>The preference that holds the address.</summary>
    public const string Setting = "server";

    /// <summary>The preferences with the login cookie that the server gave out, and the key with which requests are signed.</summary>
    public const string LoginSetting = "serverLogin", KeySetting = "serverKey";

    private const int LongestAnswer = 16 << 20, LongestWord = 64;
    private const float LongestWait = 30;

    /// <summary>The login cookie; null without one.</summary>
    public string? Login => game.Preferences.GetText(LoginSetting) is { Length: > 0 } login ? login : null;

    /// <summary>Whether this tells what a child did. Then only a clear answer will do: the record is forgotten when it has arrived.</summary>
    public static bool IsRecord(APIData request) => request.type is RequestAPIKeyType.ContentComplete or RequestAPIKeyType.IntroComplete;

    public static RemoteSchool? Find(Game game, string installKey)
    {
        if (AddressOf(game) is { } address)
            return new RemoteSchool(game, address, installKey);
        if (game.Preferences.GetText(Setting).Length > 0)
            game.Log.Warning("The server's address is not a secure one, so this computer answers.");
        return null;
    }

    /// <summary>The address that was set; null without one, or when it isn't secure.</summary>
    public static Uri? AddressOf(Game game) => Web.Secure(game.Preferences.GetText(Setting));

    /// <summary>The server's answer, or null when it refuses, can't be reached, or says what no such server says.</summary>
    public async Task<string?> Answer(APIData request)
    {
        try
        {
            var answer = await game.Services.Get<Web>().Ask(new WebRequest(request.requestMethod!, $"{address.AbsoluteUri.TrimEnd('/')}{request.path}")
            {
                Headers = HeadersOf(request),
                Body = request.jsonData is { } body ? Encoding.UTF8.GetBytes(body) : null,
                FollowsRedirects = false,
                LongestAnswer = LongestAnswer,
                LongestWait = LongestWait,
            }).FirstAsync();
            if (IsFitting(request, answer.Text))
                return answer.Text;
            game.Log.Warning($"[RemoteSchool] {request.type}: that was somebody else's answer");
        }
        catch (WebException error)
        {
            // Without the address: it tells who asks.
            game.Log.Warning($"[RemoteSchool] {request.type}: {(error.Answer is { } refusal ? $"refused with {refusal.Status}" : "no answer")}");
        }
        return null;
    }

    private Dictionary<string, string> HeadersOf(APIData request)
    {
        // Each family has a child number 1.
        var headers = new Dictionary<string, string> { ["Accept"] = "application/json", ["Content-Type"] = request.contentType, ["Install-Key"] = installKey };
        if (Login is { } login)
            headers["Cookie"] = login;
        if (game.Preferences.GetText(KeySetting) is { Length: > 0 } key)
            headers["Signature"] = RequestSignature.Of(request, installKey, key, game.Clock.Shown);
        return headers;
    }

    /// <summary>
    /// Hotels and cafés answer every request with their login page, and say that all is well. A list is a whole list; what is only done is answered with
    /// nothing or a record; a few questions have a single word for an answer.
    /// </summary>
    private static bool IsFitting(APIData request, string answer)
    {
        if (answer.Length == 0)
            return request.requestMethod != RequestMethodType.Get;
        try
        {
            using var document = JsonDocument.Parse(answer);
            return IsRecord(request) ? document.RootElement.ValueKind == JsonValueKind.Object : !Json.HasHole(answer);
        }
        catch (JsonException)
        {
            return !IsRecord(request) && answer.Length <= LongestWord && answer.All(static sign => char.IsAsciiLetterOrDigit(sign) || "-+:. ".Contains(sign));
        }
    }
}
