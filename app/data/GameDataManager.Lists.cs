namespace Tovana.Common.Script.Manager.GameData;

/// <content>How lists come from the server, else from the copy that is kept for each child.</content>
public sealed partial class GameDataManager
{
    /// <summary>The longest that a child waits for a fresh list, in seconds.</summary>
    private const float LongestListWait = 0.7f;

    private readonly Subject<Unit> _listsRefreshed = new();
    private int? _listsBelongTo;

    /// <summary>Tells that a list came when nobody waited for it any more: whoever shows one shows it anew.</summary>
    public Observable<Unit> ListsRefreshed => _listsRefreshed;

    private static APIManager API => APIManager.Instance;

    /// <summary>
    /// Takes a list from the server; true when that worked, false when it is the last one that was kept, or the one that came with the app.
    /// Without any it throws an <see cref="APIException"/> that tells why. A slow server's list is taken when it comes.
    /// </summary>
    private async Task<bool> Load(Func<Task<APIData?>> ask, Action<string?> take, string file, ManagerExceptionType failed)
    {
        var asked = AskForThisChild(ask);
        if (await asked.Within(LongestListWait))
        {
            try
            {
                take(await asked);
                return true;
            }
            catch (Exception error)
            {
                FWDebug.LogWarning($"[GameDataManager] {file} doesn't come from the server: {error.Message}");
            }
        }
        else
            TakeLater(asked, take, file).Forget();
        try
        {
            TakeKept(take, file);
            return false;
        }
        catch (Exception error) when (error is not APIException)
        {
            LogError($"{file}: {error}");
            throw new APIException(failed);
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

    private async Task TakeLater(Task<string?> asked, Action<string?> take, string file)
    {
        try
        {
            var list = await asked;
            // The lecture that plays marks its end in the list that it came from.
            while (CurrentSceneDataInfo is { } scene && scene != homeDataInfo)
                await Wait.RealSeconds(1, Lifetime.Token);
            take(list);
            _listsRefreshed.OnNext(Unit.Default);
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[GameDataManager] {file} doesn't come from the server: {error.Message}");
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
