using System.Text;
using System.Text.Json;
using static Tovana.Modules.LovoTTS.LovoTtsModel;

namespace Tovana.Modules.LovoTTS;

/// <summary>
/// Lets a service on the web speak. Its address and the key of the account stand in the preferences; without an address nobody is asked. The key
/// is sent to that address only, and neither logged nor shown.
/// </summary>
public static class LovoTtsAPI
{
    public const string AddressSetting = "speechService", KeySetting = "speechServiceKey";

    private const string Jobs = "v1/tts", AtOnce = "v1/tts/sync", Team = "v1/teams/status";

    private static Game Game => Game.Current;

    /// <summary>Whether there is a service to ask.</summary>
    public static bool IsReady => Service is not null;

    private static Uri? Service => Web.Secure(Game.Preferences.GetText(AddressSetting));

    /// <summary>Waits until the text is spoken, and keeps the recording.</summary>
    /// <param name="filePath">A file in a folder of the app's data.</param>
    /// <returns>Whether it lies there now.</returns>
    public static async Task<bool> RequestTTS_Sync(TtsApiBody ttsApiBody, string filePath)
    {
        if (Path.GetDirectoryName(filePath) is not { Length: > 0 })
            return false;
        var answer = await Ask<Root>("POST", AtOnce, ttsApiBody);
        if (answer.GetDownloadUrl() is { } recording)
            return await DownloadFileAsync(recording, filePath);
        Warn($"no recording: {answer?.error?.code} {answer?.error?.message}");
        return false;
    }

    /// <summary>Begins a piece of work, and tells its number.</summary>
    public static Task<AsyncTTSResponse?> RequestTTS_Async(TtsApiBody ttsApiBody) => Ask<AsyncTTSResponse>("POST", Jobs, ttsApiBody);

    /// <summary>How far a piece of work is.</summary>
    public static Task<Root?> RetrieveJobAsync(string jobId) => Ask<Root>("GET", $"{Jobs}/{Uri.EscapeDataString(jobId)}");

    public static Task<TeamBillingInfo?> RequestTeamBillingInfo() => Ask<TeamBillingInfo>("GET", Team);

    /// <summary>Keeps what lies at an address, without telling it the key; false when nothing came.</summary>
    public static async Task<bool> DownloadFileAsync(string downloadUrl, string savePath)
    {
        try
        {
            var address = Web.Secure(downloadUrl) ?? throw new WebException("That is no secure address.");
            Game.Files.Write(savePath, (await Game.Services.Get<Web>().Get(address.AbsoluteUri).FirstAsync()).Body);
            return true;
        }
        catch (Exception error) when (error is WebException or IOException or UnauthorizedAccessException)
        {
            Warn($"{savePath} was not fetched: {error.Message}");
            return false;
        }
    }

    /// <summary>What a service answers may repeat the key.</summary>
    private static void Warn(string text)
    {
        var key = Game.Preferences.GetText(KeySetting);
        Game.Log.Warning($"[LovoTtsAPI] {(key.Length > 0 ? text.Replace(key, "(the key)", StringComparison.OrdinalIgnoreCase) : text)}");
    }

    private static async Task<T?> Ask<T>(string method, string path, TtsApiBody? body = null) where T : class
    {
        var service = Service ?? throw new InvalidOperationException($"The preference {AddressSetting} names no secure address.");
        var headers = new Dictionary<string, string> { ["X-API-KEY"] = Game.Preferences.GetText(KeySetting), ["Content-Type"] = "application/json" };
        var request = new WebRequest(method, $"{service.AbsoluteUri.TrimEnd('/')}/api/{path}")
        {
            Headers = headers,
            Body = body is null ? null : Encoding.UTF8.GetBytes(Json.Write(body)),
            FollowsRedirects = false,
        };
        try
        {
            return Json.Read<T>(await TextOf(request));
        }
        catch (JsonException)
        {
            throw new WebException($"{service.Host} answers something else.");
        }
    }

    /// <summary>A refusal is an answer, too: it says why.</summary>
    private static async Task<string> TextOf(WebRequest request)
    {
        try
        {
            return (await Game.Services.Get<Web>().Ask(request).FirstAsync()).Text;
        }
        catch (WebException refusal) when (refusal.Answer is { Text: ['{', ..] text })
        {
            return text;
        }
    }
}
