using System.Text;
using R3;
using Tovana.Common.Script.Manager.API;

namespace Tovana.Desktop.Host;

/// <summary>A server in place of the data folder. It is used when its address was set, which only a secure one can be.</summary>
public sealed class RemoteSchool(Game game, Uri address)
{
    /// <summary>The preference that holds the address.</summary>
    public const string Setting = "server";

    public static RemoteSchool? Find(Game game)
    {
        var text = game.Preferences.GetText(Setting);
        if (text.Length == 0)
            return null;
        if (Uri.TryCreate(text, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback)))
            return new RemoteSchool(game, address);
        game.Log.Warning("The server's address is not a secure one, so this computer answers.");
        return null;
    }

    /// <summary>The server's answer, or null when it refuses or can't be reached.</summary>
    public async Task<string?> Answer(APIData request)
    {
        var headers = new Dictionary<string, string> { ["Accept"] = "application/json", ["Content-Type"] = request.contentType };
        try
        {
            var answer = await game.Services.Get<Web>().Ask(new WebRequest(request.requestMethod!, $"{address.AbsoluteUri.TrimEnd('/')}{request.path}")
            {
                Headers = headers,
                Body = request.jsonData is { } body ? Encoding.UTF8.GetBytes(body) : null,
            }).FirstAsync();
            return answer.Text;
        }
        catch (WebException error)
        {
            // Without the address: it tells who asks.
            game.Log.Warning($"[RemoteSchool] {request.type}: {(error.Answer is { } refusal ? $"refused with {refusal.Status}" : "no answer")}");
            return null;
        }
    }
}
