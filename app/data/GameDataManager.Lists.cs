namespace Tovana.Common.Script.Manager.GameData;

/// <content>How lists come from the server, else from the copy that is kept for each child.</content>
public sealed partial class GameDataManager
{
    /// <summary>The longest that a child waits for a fresh list, in seconds: where there is another one, and where there is none.</summary>
    private const float LongestListWait = 0.7f, LongestFirstListWait = 30;

    private readonly Subject<Unit> _listsRefreshed = new(), _listsRefused = new();
    private readonly Dictionary<string, int> _requests = [];
    private (int Kid, string? Level)? _listsBelongTo;

    /// <summary>Tells that a list came when nobody waited for it any more: whoever shows one shows it anew.</summary>
    public Observable<Unit> ListsRefreshed => _listsRefreshed;

    /// <summary>Tells that the server has refused a list when nobody waited for it any more.</summary>
    public Observable<Unit> ListsRefused => _listsRefused;

    private static APIManager API => APIManager.Instance;

    /// <summary>
    /// Takes a list from the server. While that thinks, or when it refuses, the child keeps the list that it has: this run's, else the last one
    /// that was kept, or the one that came with the app. Without any it waits, and a refusal throws an <see cref="APIException"/> that tells why.
    /// </summary>
    private async Task<ListAnswer> Load(Func<Task<APIData?>> ask, Action<string?> take, Func<bool> hasList, string file, ManagerExceptionType failed)
    {
        var request = _requests[file] = _requests.GetValueOrDefault(file) + 1;
        var asked = AskForThisChild(ask);
        if (!await asked.Within(LongestListWait) && (hasList() || HasKept(take, file)))
        {
            TakeLater(asked, take, file, request).Forget();
            return ListAnswer.IsUnderWay;
        }
        try
        {
            if (!await asked.Within(LongestFirstListWait))
            {
                TakeLater(asked, take, file, request).Forget();
                throw new TimeoutException("it takes long");
            }
            take(await asked);
            return ListAnswer.Came;
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[GameDataManager] {file} doesn't come from the server: {error.Message}");
        }
        try
        {
            if (!hasList())
                TakeKept(take, file);
            return ListAnswer.Refused;
        }
        catch (Exception error) when (error is not APIException)
        {
            LogError($"{file}: {error}");
            throw new APIException(failed);
        }
    }

    private bool HasKept(Action<string?> take, string file)
    {
        try
        {
            TakeKept(take, file);
            return true;
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[GameDataManager] {file} isn't on this device: {error.Message}");
            return false;
        }
    }

    private void TakeKept(Action<string?> take, string file)
    {
        try
        {
            take(FileUtil.ReadAllText(SaveFolder, file, KidKey));
        }
        catch (Exception) when (API.ListOfThisDevice(file) is { } own)
        {
            take(own);
        }
    }

    private async Task TakeLater(Task<string?> asked, Action<string?> take, string file, int request)
    {
        try
        {
            var list = await asked;
            var kid = GetKidId;
            // The lecture that plays marks its end in the list that it came from.
            while (CurrentSceneDataInfo is { } scene && scene != homeDataInfo)
                await Wait.RealSeconds(1, Lifetime.Token);
            // Meanwhile another child may have come, or somebody may have asked again.
            if (kid != GetKidId || request != _requests[file])
                return;
            take(list);
            _listsRefreshed.OnNext(Unit.Default);
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[GameDataManager] {file} doesn't come from the server: {error.Message}");
            if (IsAlive && request == _requests[file])
                _listsRefused.OnNext(Unit.Default);
        }
    }

    /// <summary>Asks the server about the child who plays. When another child has taken over meanwhile, the answer is dropped, and it is asked again.</summary>
    private async Task<string?> AskForThisChild(Func<Task<APIData?>> ask)
    {
        while (true)
        {
            var kid = GetKidId;
            try
            {
                var answer = await ask();
                if (kid == GetKidId)
                    return answer?.jsonData;
            }
            catch (Exception) when (kid != GetKidId)
            {
                // Nobody waits for that one any more.
            }
        }
    }

    private static List<T> ReadList<T>(string json) => Json.HasHole(json) ? throw new System.Text.Json.JsonException("Something is missing.")
        : Json.Read<List<T>>(json) ?? throw new System.Text.Json.JsonException("This is no list.");

    private void ClearLists()
    {
        (CurriculumListDataInfo, CurriculumListType) = (null, CurriculumListLoadType.None);
        (OverAllListDataInfo, OverAllListType) = (null, OverAllListLoadType.None);
        _curationListDict.Clear();
        (BookmarkSceneDataInfoList, RecentActivitySceneDataInfoList) = (null, null);
    }
}
