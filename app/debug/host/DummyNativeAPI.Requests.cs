/*
 * Plays the server. GET requests are answered from Script or from the sample lists and leave no
 * trace in Script.Requests; the other kinds go through Take, which records them and mostly sends
 * their own body back. Both ways end in Answer, which calls back later with the request's key, so
 * that the app can match the two.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace TovanaExamples.Dummy.API;

/// <content>The server.</content>
public sealed partial class DummyNativeAPI
{
    protected override void NativeGETRequest(APIData apiData) => Answer(apiData, AnswerTo(apiData));

    protected override void NativePostRequest(APIData apiData)
    {
        // A refused completion must not change the samples, so IsRefusing is asked first. The path
        // needs digits right before "/progress", as 105 in "105/progress"; without them int.Parse
        // throws.
        if (!Script.IsRefusing && apiData.type == RequestAPIKeyType.ContentComplete && Json.Read<ContentProgress>(apiData.jsonData!) is { isCompleted: true })
            Samples.CompleteCurriculum(int.Parse(LectureInPath().Match(apiData.path!).ValueSpan, CultureInfo.InvariantCulture), true);
        Take(apiData, apiData.jsonData ?? "");
    }

    /// <summary>
    /// A change of level is answered with the whole child at the next level, whatever level the
    /// request names.
    /// </summary>
    protected override void NativePutRequest(APIData apiData) =>
        Take(apiData, apiData.type == RequestAPIKeyType.ChangeLevel ? Json.Write(NextLevelChild()) : apiData.jsonData ?? "");

    protected override void NativeDeleteRequest(APIData apiData) => Take(apiData, "");

    private void Take(APIData request, string answer)
    {
        // Recorded before anything is decided, so refused and unanswered requests are listed, too.
        // Silence wins over refusal.
        Script.Requests.Add((request.requestMethod!, request.path!, request.jsonData ?? ""));
        if (!Script.IsSilent)
            Answer(request, Script.IsRefusing ? null : answer);
    }

    /// <summary>Null is a failure.</summary>
    private void Answer(APIData request, string? answer) => Later(
        () => RequestSchoolAPICallback(new(request.requestKey!, answer is null ? SchoolAPIReceivedData.Fail : SchoolAPIReceivedData.Success, null, null, null, answer)),
        request.type is RequestAPIKeyType.GetCurriculumList or RequestAPIKeyType.GetOverallList ? Script.ListSeconds : null);

    private string? AnswerTo(APIData question)
    {
        // Scripted answers win over the samples. The first fitting beginning counts, so keys
        // shouldn't be beginnings of one another. A null value becomes a failure, while an unknown
        // type below succeeds with "".
        foreach (var (path, answer) in Script.Answers)
            if (question.path!.StartsWith(path, StringComparison.Ordinal))
                return answer;
        return question.type switch
        {
            RequestAPIKeyType.GetCurriculumList => Curriculum(),
            RequestAPIKeyType.GetOverallList => OverAll(),
            RequestAPIKeyType.UserIsUnder14Age => "false",
            RequestAPIKeyType.GetSocialLectureCollectDataAgreeStatus => "N",
            _ => "",
        };
    }

    private string Curriculum()
    {
        if (Script.Lectures.Count > 0)
            return Json.Write<Curriculum[]>([new() { round = 1, curriculumInfo = [new() { day = 1, courses = Script.Lectures }] }]);
        // Null leads to the list made in code. A file for schools is returned unchanged; one from
        // a server is read and extended with samples.
        var file = DummyType == DevelopItem ? null : DummyLectureDataManager.GetDummyCurriculumList();
        if (file is not null && DummyType == DevelopSchoolCourse)
            return file;
        var list = new CurriculumList { curriculum = Json.Read<List<Curriculum>>(file ?? "") ?? [] };
        if (file is null)
            Samples.AddCurriculumList(list);
        else
            Samples.AppendCurriculumList(list);
        return Json.Write(list.curriculum);
    }

    private string OverAll()
    {
        if (DummyType != DevelopItem && DummyLectureDataManager.GetDummyOverallList() is { } file)
            return file;
        var list = new List<OverAllList>();
        Samples.AddOverAllList(list);
        return Json.Write(list);
    }

    [GeneratedRegex("[0-9]+(?=/progress)")]
    private static partial Regex LectureInPath();
}
