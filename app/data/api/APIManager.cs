using Tovana.Common.Script.Manager.FirebaseAnalytics;
using Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

namespace Tovana.Common.Script.Manager.API;

/// <summary>The way to the host and the server.</summary>
public sealed partial class APIManager : MonoManager<APIManager, DontDestroyable>
{
    private const string DataVersion = "c15";

    /// <summary>Who answers: the one that the program put in its place, else a local one.</summary>
    public IHost Host => Game.Services.Find<IHost>() ?? Game.Services.Set<IHost>(new LocalHost());

    public Subject<string> AppSettingsInfoData { get; private set; } = new();
    public Subject<string> NetworkState { get; private set; } = new();
    public Subject<string> UnityControlState { get; private set; } = new();

    /// <summary>Whether the app's view is in front.</summary>
    public ObservableValue<bool> ChangedUnityScene { get; } = new(true);
    public ObservableValue<bool> ScreenOrientationState { get; } = new(true);
    public ObservableValue<int> UIOrientation { get; } = new(4);

    public override void Reset() { }

    public override void Terminate() { }

    public void InitObserve() { }

    public int GetUIInterfaceOrientation() => UIOrientation.Value;

    public Task<string> GetAppSettings() => Host.GetAppSettings();
    public Task<string> CheckNetwork() => Host.CheckNetwork();
    public Task<DiskSpace?> CheckForDiskSpaceForInstall() => Host.CheckForDiskSpaceForInstall();

    /// <summary>Sends the record of a play; a failed request is logged and does not throw.</summary>
    public Task PostContentComplete(IContentCompleteData contentCompleteData)
    {
        (contentCompleteData.curriculumId, contentCompleteData.kidId) = (GameDataManager.Instance.CurrentSceneDataInfo?.id ?? 0, GameDataManager.Instance.KidId);
        var list = contentCompleteData.sceneDataType == SceneDataType.Curriculum ? "curriculum" : "overall";
        return Send("POST", $"/v1/school/{list}/{contentCompleteData.curriculumId}/progress?kidId={contentCompleteData.kidId}", contentCompleteData);
    }

    /// <summary>The child's lectures, round by round.</summary>
    public async Task<List<Curriculum>> GetCurriculumList() =>
        Json.Read<List<Curriculum>>(await Host.Request("GET", $"/v1/school/curriculum?kidId={GameDataManager.Instance.KidId}&version={DataVersion}", "")) ?? [];

    /// <summary>Tells the host's statistics; on this computer nobody listens.</summary>
    public void SendFirebaseAnalyticsEvent(EFirebaseEvent eventType, IAnalyticsEventParam paramInstance)
    {
        if (eventType != EFirebaseEvent.None)
            Host.SendEvent(eventType.ToString(), FirebaseUtils.ParamToJsonString(paramInstance));
    }

    /// <summary>Tells the host's click statistics.</summary>
    public void SendEventLog(string sceneName, string eventAction, string? eventValue, string eventCategory) =>
        Host.SendEvent(eventCategory, Json.Write(new[] { sceneName, eventAction, eventValue ?? "", eventCategory }));

    /// <summary>Says that the child has seen the intro.</summary>
    public Task PutIntroComplete(IContentCompleteData contentCompleteData) =>
        Send("PUT", $"/v1/school/kids/{contentCompleteData.kidId}/intro", contentCompleteData);

    private async Task Send(string method, string path, IContentCompleteData data)
    {
        data.version = data.progress.version = DataVersion;
        try
        {
            await Host.Request(method, path, data.progress.ToJsonString());
        }
        catch (APIException error)
        {
            FWDebug.LogWarning($"[APIManager] {error.Message}");
        }
    }
}
