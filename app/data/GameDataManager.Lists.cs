namespace Tovana.Common.Script.Manager.GameData;

/// <content>How lists come from the server, else from the copy that is kept for each child.</content>
public sealed partial class GameDataManager
{
    private int? _listsBelongTo;

    private static APIManager API => APIManager.Instance;

    /// <summary>
    /// Takes a list from the server; true when that worked, false when it is the last one that was kept. Without either it throws an
    /// <see cref="APIException"/> that tells why.
    /// </summary>
    private async Task<bool> Load(Func<Task<APIData?>> ask, Action<string?> take, string file, ManagerExceptionType failed)
    {
        try
        {
            take(await AskForThisChild(ask));
            return true;
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[GameDataManager] {file} doesn't come from the server: {error.Message}");
        }
        try
        {
            take(FileUtil.ReadAllText(SaveFolder, file, KidKey));
            return false;
        }
        catch (Exception error) when (error is not APIException)
        {
            LogError($"{file}: {error}");
            throw new APIException(failed);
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

    private static List<T> ReadList<T>(string json) => Json.Read<List<T>>(json) ?? throw new System.Text.Json.JsonException("This is no list.");

    private void ClearLists()
    {
        (CurriculumListDataInfo, CurriculumListType) = (null, CurriculumListLoadType.None);
        (OverAllListDataInfo, OverAllListType) = (null, OverAllListLoadType.None);
        _curationListDict.Clear();
        (BookmarkSceneDataInfoList, RecentActivitySceneDataInfoList) = (null, null);
    }
}
