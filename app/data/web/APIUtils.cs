namespace Tovana.Common.Script.Manager.API;

/// <summary>Reads the server's answers, and fetches the pictures that they name.</summary>
public static class APIUtils
{
    /// <summary>Marks the address of a file in the app's data folder: "stored:works/12.jpg".</summary>
    public const string StoredScheme = "stored";

    private const int LongestPicture = 20_000_000;
    private const float LongestWait = 30;

    /// <summary>What the server has answered; nothing without an answer.</summary>
    public static T? DeserializeAPIData<T>(APIData? apiData) => Json.Read<T>(apiData?.jsonData ?? "");

    /// <summary>The picture at an address, or null when there is none that may be shown; that is logged.</summary>
    public static async Task<Texture?> DownloadTexture2DUsingUri(string uri)
    {
        try
        {
            var file = await DownloadPicture(uri);
            return await Game.Current.Work.Run(() => Texture.Decode(file));
        }
        catch (Exception error) when (error is UnityWebRequestErrorException or FormatException or ArgumentException or IOException)
        {
            Game.Current.Log.Info(error.Message);
            return null;
        }
    }

    /// <summary>
    /// A picture file's bytes. The address comes from outside, so only safe connections and the app's own files are asked, and no answer may be
    /// endless.
    /// </summary>
    public static async Task<byte[]> DownloadPicture(string uri)
    {
        if (Web.Secure(uri) is not null)
            return await ObservableWebRequest.ToBytesObservable(new WebRequest("GET", uri) { LongestAnswer = LongestPicture, LongestWait = LongestWait }).FirstAsync();
        if (!uri.StartsWith($"{StoredScheme}:", StringComparison.Ordinal))
            throw new FormatException($"\"{uri}\" is no address of a picture.");
        var file = uri[(StoredScheme.Length + 1)..];
        return Game.Current.Files.Read(file) ?? throw new FileNotFoundException($"The picture {file} is gone.");
    }
}
