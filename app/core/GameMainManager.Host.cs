namespace Tovana.Common.Script.Manager;

/// <content>Learns from the host who plays, and where. It may take its time: the app starts without the answers, and takes them when they come.</content>
public sealed partial class GameMainManager
{
    /// <summary>Whether the host said only after the start who plays. Home shows that child its own games.</summary>
    public ObservableValue<bool> HasLateChild { get; } = new(false);

    /// <summary>Asks the host for all that the start needs.</summary>
    public async Task AskHost()
    {
        await Task.WhenAll(
            Learn(API.GetAppInfo(), Data.SetAppInfoData),
            Learn(API.GetAppSettings(), OnAppSettings),
            AskWhoPlays(),
            Learn(API.CheckNetwork(), Data.SetNetworkState));
        UIOrientation.Value = API.GetUIInterfaceOrientation();
    }

    /// <summary>Asks who plays, and how old that child is now.</summary>
    public Task AskWhoPlays() => Learn(API.GetUserInfo(), Data.SetUserInfo, OnLateChild);

    /// <summary>Asks whether the app is a new version; then the host wants to hear that this was noticed.</summary>
    public Task AskForNewVersion() => Learn(API.CheckForVersionUpdated(), static isUpdated =>
    {
        if (isUpdated)
            API.DidCheckedForVersionUpdate();
    });

    private void OnLateChild(UserDataInfo? child)
    {
        // Somebody may have been chosen meanwhile.
        if (child is null || Data.EqualUserInfo(child) || !(Data.IsNotLoginUser() || Data.GetKidId == child.id))
            return;
        Data.SetUserInfo(child);
        AppStart.LoadLists().Forget();
        HasLateChild.Value = true;
    }

    /// <summary>Ends when the host has answered, or when nobody need wait for that any longer.</summary>
    /// <param name="answer">What it was asked.</param>
    /// <param name="take">Takes over what it says.</param>
    /// <param name="takeLate">The same when nobody waits any more, if that is something else.</param>
    private Task Learn<T>(Observable<T> answer, Action<T> take, Action<T>? takeLate = null)
    {
        var waiting = new TaskCompletionSource();
        answer.Subscribe(
            value =>
            {
                (waiting.Task.IsCompleted ? takeLate ?? take : take)(value);
                waiting.TrySetResult();
            },
            error =>
            {
                FWDebug.LogWarning($"[GameMainManager] {error.Message}");
                waiting.TrySetResult();
            },
            _ => waiting.TrySetResult()).AddTo(this);
        return waiting.Task;
    }
}
