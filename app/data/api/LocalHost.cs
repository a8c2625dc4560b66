namespace Tovana.Common.Script.Manager.API;

/// <summary>A host without a server: it answers from memory, and can refuse when it is told to.</summary>
public sealed class LocalHost : IHost
{
    private const long Plenty = 1L << 40;

    public string NetworkType { get; set; } = "wifi";
    public DiskSpace? DiskSpace { get; set; } = new(Plenty, Plenty);
    public string AppSettings { get; set; } = """{"enableBackgroundSound":"on","enableDownloadOnMobile":"on"}""";

    /// <summary>Whether requests to the server fail.</summary>
    public bool IsRefusing { get; set; }

    /// <summary>Whether requests are never answered.</summary>
    public bool IsSilent { get; set; }

    /// <summary>What was asked of the server.</summary>
    public List<(string Method, string Path, string Body)> Requests { get; } = [];

    /// <summary>The lectures that there are.</summary>
    public List<LectureDataInfo> Lectures { get; } = [];

    /// <summary>What was reported to the logging service.</summary>
    public List<(string Level, string Code, string Message)> Lines { get; } = [];

    /// <summary>What was reported to the statistics.</summary>
    public List<(string Name, string Parameters)> Events { get; } = [];

    public Task<string> CheckNetwork() => Answer(NetworkType);
    public Task<DiskSpace?> CheckForDiskSpaceForInstall() => Answer(DiskSpace);
    public Task<string> GetAppSettings() => Answer(AppSettings);

    public async Task<string> Request(string method, string path, string body)
    {
        if (method == "GET")
            return await Answer(Json.Write<Curriculum[]>([new() { round = 1, curriculumInfo = [new() { day = 1, courses = Lectures }] }]));
        Requests.Add((method, path, body));
        if (IsSilent)
            await new TaskCompletionSource().Task;
        await Wait.EndOfNextFrame();
        return IsRefusing ? throw new APIException($"{method} {path} was refused.") : "SUCCESS";
    }

    public void Log(string level, string errorCode, string errorMessage, string location) => Lines.Add((level, errorCode, errorMessage));

    public void SendEvent(string name, string parameters) => Events.Add((name, parameters));

    private static async Task<T> Answer<T>(T answer)
    {
        await Wait.EndOfNextFrame();
        return answer;
    }
}
