using Tovana.SchoolDebug.Contents.Direct;

namespace Tovana.Common.Script.Manager.API;

/// <content>What the child has played. A record that the server didn't take is kept and sent again before the next list is asked for.</content>
public sealed partial class APIManager
{
    /// <summary>The longest that a list waits for records from before, in seconds: the child is waiting, too.</summary>
    private const float LongestDelivery = 3;

    private readonly HashSet<UnsentProgress> _underWay = [];

    /// <summary>Read once, and saved at most once a frame: hundreds may arrive together.</summary>
    private List<UnsentProgress> Unsent => field ??= UnsentFile.Read();

    private KeptFile<List<UnsentProgress>> UnsentFile => new(Game, "data/UnsentProgress.json");

    private bool _isSaveDue;

    /// <summary>Sends the record of a play. Null when there is no lecture, or no child who is logged in.</summary>
    public async Task<APIData?> PostContentComplete(IContentCompleteData contentCompleteData)
    {
        // What isn't in the catalogue has no number, and nobody could take its record.
        if (Data.CurrentSceneDataInfo is not { } lecture || lecture is DummyLectureDataInfo { id: 0 })
            return null;
        (contentCompleteData.curriculumId, contentCompleteData.kidId) = (lecture.id, Data.GetKidId);
        var (version, path) = contentCompleteData.sceneDataType == SceneDataType.Curriculum
            ? (APIVersion.PostCurriculumProgressAPI, APIPath.PostCurriculumProgressPath(lecture.id, Data.GetKidId))
            : (APIVersion.PostOverallProgressAPI, APIPath.PostOverallProgressPath(lecture.id, Data.GetKidId));
        contentCompleteData.version = contentCompleteData.progress.version = version;
        Data.UpdateNotLoginUserLectureCompleteInfo(contentCompleteData);
        return await SendOrKeep(new UnsentProgress(
            Data.GetKidId, RequestMethodType.Post, RequestAPIKeyType.ContentComplete, path, contentCompleteData.progress.ToJsonString()));
    }

    /// <summary>Says that the child has seen the intro.</summary>
    public Task<APIData?> PutIntroComplete(IContentCompleteData contentCompleteData) => SendOrKeep(new UnsentProgress(
        Data.GetKidId, RequestMethodType.Put, RequestAPIKeyType.IntroComplete, APIPath.PutIntroCompletePath(Data.GetKidId), contentCompleteData.progress.ToJsonString()));

    /// <summary>Drops what was still to be sent of a child who doesn't play here any more.</summary>
    public void ForgetChild(int kidId)
    {
        if (Unsent.RemoveAll(progress => progress.KidId == kidId) > 0)
            UnsentFile.Write(Unsent);
    }

    private async Task<APIData?> SendOrKeep(UnsentProgress progress)
    {
        if (!Data.IsNotLoginUser())
            Keep(progress);
        return await Deliver(progress);
    }

    /// <summary>On disk before it is sent: whatever ends the app now, the record is not lost.</summary>
    private void Keep(UnsentProgress progress)
    {
        Unsent.Add(progress);
        UnsentFile.Write(Unsent);
    }

    /// <summary>Sends what earlier requests didn't bring to the server. All at once: one that is never taken doesn't hold up the others.</summary>
    private Task SendUnsent() => Task.WhenAll(
        Unsent.Where(progress => progress.KidId == Data.GetKidId && !_underWay.Contains(progress)).ToArray().Select(Deliver)).Within(LongestDelivery);

    /// <summary>Sends a kept record, and forgets it when it has arrived.</summary>
    private async Task<APIData?> Deliver(UnsentProgress progress)
    {
        _underWay.Add(progress);
        try
        {
            var answer = await Send(progress);
            if (answer is { IsSuccess: true } && Unsent.Remove(progress))
                SaveSoon().Forget();
            return answer;
        }
        finally
        {
            _underWay.Remove(progress);
        }
    }

    /// <summary>When the app ends before, some arrive twice, and the server knows them.</summary>
    private async Task SaveSoon()
    {
        if (_isSaveDue)
            return;
        _isSaveDue = true;
        await Wait.EndOfFrame();
        _isSaveDue = false;
        UnsentFile.Write(Unsent);
    }

    private Task<APIData?> Send(UnsentProgress progress) => Send(
        new APIData
        {
            type = progress.Type,
            path = progress.Path,
            jsonData = progress.Body,
            contentType = progress.Method == RequestMethodType.Put ? ContentType.Default : ContentType.ApplicationJson,
        },
        progress.Method == RequestMethodType.Put ? Host.PutRequest : Host.PostRequest,
        useException: false);

    /// <summary>A record on its way to the server.</summary>
    private sealed record UnsentProgress(int KidId, string Method, string Type, string Path, string Body);
}
