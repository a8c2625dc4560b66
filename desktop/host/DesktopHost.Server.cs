using Tovana.Common.Script.Manager.API;

namespace Tovana.Desktop.Host;

/// <content>Who answers a request: this computer, or a server. That hears nothing of a family before parents have agreed.</content>
public sealed partial class DesktopHost
{
    private const float LongestWait = 0.7f;

    /// <summary>The preference, with a child's number, that names the server whose pictures are all here.</summary>
    private const string HasPictures = "hasPicturesOf";

    private static readonly string s_agreement = RequestAPIKeyType.MakeGlobalUserAgreementKeyType(RequestMethodType.Get);
    private static readonly string[] s_parentsSay = [.. new[] { RequestMethodType.Post, RequestMethodType.Delete }.Select(RequestAPIKeyType.MakeGlobalUserAgreementKeyType)];

    private static readonly string[] s_aboutPictures = [RequestAPIKeyType.PostCourseWork, RequestAPIKeyType.GetCourseWork, RequestAPIKeyType.DeleteCourseWork];

    /// <summary>What a server has of the pictures; null as long as it may have none.</summary>
    private WorkCopies? Copies => _remote is not null && _family.HasAgreed ? new(_remote, _family.Works) : null;

    private void Ask(APIData request)
    {
        var isSaidByParents = s_parentsSay.Contains(request.type);
        if (_remote is not null && _family.HasAgreed && !isSaidByParents && !s_aboutPictures.Contains(request.type))
        {
            AskRemote(request).Forget();
            return;
        }
        // What parents say is kept here and holds at once, whether or not a server can be told. Pictures are here, too: a server only has copies.
        var answer = AnswerHere(request);
        if (isSaidByParents)
            TellServer(request).Forget();
        else if (request.type == RequestAPIKeyType.PostCourseWork && answer is not null)
            Copies?.Send(request).Forget();
        Answer(request, answer);
    }

    private async Task TellServer(APIData request)
    {
        if (_remote is null)
            return;
        await _remote.Answer(request);
        await FetchPictures();
    }

    /// <summary>Once for each child: the pictures that a server alone has, from before they were kept here. And whatever else it hasn't heard.</summary>
    private async Task FetchPictures()
    {
        if (Copies is not { } copies)
            return;
        await copies.CatchUp();
        foreach (var child in _family.Children)
            if (Game.Preferences.GetText($"{HasPictures}{child.Id}") != _family.Server && await copies.Fetch(child.Id))
                Game.Preferences.Set($"{HasPictures}{child.Id}", _family.Server!);
    }

    private async Task AskRemote(APIData request)
    {
        // What a child did is kept here whatever the server says.
        var isRecord = RemoteSchool.IsRecord(request);
        if (isRecord)
            Keep(() => AnswerHere(request));
        var asked = _remote!.Answer(request);
        // Somebody waits for whatever is asked. Only the two great lists may come later.
        var isAwaited = request.requestMethod == RequestMethodType.Get && request.type is not (RequestAPIKeyType.GetCurriculumList or RequestAPIKeyType.GetOverallList);
        var answer = !isAwaited || await asked.Within(LongestWait) ? await asked : null;
        // The child grows, and has favourites, when the server agrees.
        if (!isRecord && answer is not null && (request.requestMethod == RequestMethodType.Put || request.type == RequestAPIKeyType.AddBookmark))
            Keep(() => AnswerHere(request));
        // A server that knows of no agreement has parents asked anew. Its silence changes nothing.
        if (request.type == s_agreement && answer is not (null or "Y"))
            Keep(() => _family.Agree(false));
        // This computer knows most as well.
        Answer(request, answer is null && isAwaited ? AnswerHere(request) : answer);
    }

    private void Keep(Action change)
    {
        try
        {
            change();
        }
        catch (IOException error)
        {
            Game.Log.Warning($"[DesktopHost] {error.Message}");
        }
    }
}
