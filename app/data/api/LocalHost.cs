namespace Tovana.Common.Script.Manager.API;

/// <summary>A host without a server: it answers from memory, and can refuse or stay silent when it is told to.</summary>
public sealed class LocalHost
{
    private const long Plenty = 1L << 40;

    public string NetworkType { get; set; } = API.NetworkType.Wifi;
    public DiskSpace DiskSpace { get; set; } = new(Plenty, Plenty);
    public string BackgroundSound { get; set; } = "on";

    /// <summary>The child who is logged in, or null.</summary>
    public UserDataInfo? Child { get; set; } = new() { id = 1, nickname = "Mina", isPlayedIntro = true, level = new() { current = new() { code = KidLevel.FourAge } } };

    /// <summary>Whether the server takes nothing that it is told.</summary>
    public bool IsRefusing { get; set; }

    /// <summary>Whether the server never answers what it is told.</summary>
    public bool IsSilent { get; set; }

    /// <summary>What the server was told.</summary>
    public List<(string Method, string Path, string Body)> Requests { get; } = [];

    /// <summary>The lectures that there are.</summary>
    public List<LectureDataInfo> Lectures { get; } = [];

    /// <summary>What the server answers to other questions, by the beginning of their paths.</summary>
    public Dictionary<string, string> Answers { get; } = [];

    /// <summary>What was reported to the logging service.</summary>
    public List<(string Level, string Code, string Message)> Lines { get; } = [];

    /// <summary>What was reported to the statistics.</summary>
    public List<(string Name, string Parameters)> Events { get; } = [];

    public AbstractNativeAPI AddTo(Node node) => node.Add<Binding>(binding => binding.Host = this);

    private string? Answer(string path) => Answers.FirstOrDefault(answer => path.StartsWith(answer.Key, StringComparison.Ordinal)).Value
        ?? (path.StartsWith("/v1/school/curriculum?", StringComparison.Ordinal)
            ? Json.Write<Curriculum[]>([new() { round = 1, curriculumInfo = [new() { day = 1, courses = Lectures }] }]) : null);

    private sealed class Binding : AbstractNativeAPI
    {
        public LocalHost Host { get; set; } = null!;

        protected override void NativeGETRequest(APIData apiData) => Answer(apiData, Host.Answer(apiData.path!));
        protected override void NativePostRequest(APIData apiData) => Take(apiData);
        protected override void NativePutRequest(APIData apiData) => Take(apiData);
        protected override void NativeDeleteRequest(APIData apiData) => Take(apiData);
        protected override void NativeForCheckNetwork() => CheckNetworkCallback(Host.NetworkType);
        protected override void NativeCallForCheckForDiskSpaceForInstall() => CheckForDiskSpaceForInstallCallback(Host.DiskSpace.totalSpaceBytes, Host.DiskSpace.freeSpaceBytes);
        protected override void NativeCallForGetAppSettings() => GetAppSettingsDataCallback("on", Host.BackgroundSound, "");
        protected override void NativeCallForGetUserInfo() => GetUserInfoDataCallback(Host.Child is not null, Json.Write(Host.Child));
        protected override void NativeCallForGetAppInfo() => GetAppInfoCallback("1.0.0.0", "", "local", "");
        protected override void NativeCallForSendWarnLog(string errorCode, string errorMessage, string location) => Host.Lines.Add(("Warn", errorCode, errorMessage));
        protected override void NativeCallForSendErrorLog(string errorCode, string errorMessage, string location) => Host.Lines.Add(("Error", errorCode, errorMessage));
        protected override void NativeCallSendFirebaseAnalyticsEvent(string eventName, string serializedEventParam) => Host.Events.Add((eventName, serializedEventParam));

        protected override void NativeCallForSendEventLog(string sceneName, string eventAction, string? eventValue, string eventCategory) =>
            Host.Events.Add((eventCategory, Json.Write(new[] { sceneName, eventAction, eventValue ?? "", eventCategory })));

        private void Take(APIData request)
        {
            Host.Requests.Add((request.requestMethod!, request.path!, request.jsonData ?? ""));
            if (!Host.IsSilent)
                Answer(request, Host.IsRefusing ? null : "");
        }

        private void Answer(APIData request, string? answer) => RequestSchoolAPICallback(new(
            request.requestKey!, answer is null ? SchoolAPIReceivedData.Fail : SchoolAPIReceivedData.Success, null, null, null, answer));
    }
}
