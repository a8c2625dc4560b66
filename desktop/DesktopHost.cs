using System.Text.RegularExpressions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop;

/// <summary>
/// Answers the app from this computer: the lectures that came with it, and what each child has done, kept in the data folder.
/// Nothing leaves the computer.
/// </summary>
internal sealed partial class DesktopHost(Game game) : IHost
{
    private const int DaysInRound = 5, LecturesInDay = 3;

    private readonly PlayHistory _history = new(game);

    public Task<string> CheckNetwork() => Answer(() => "wifi");

    public Task<DiskSpace?> CheckForDiskSpaceForInstall() => Answer(() =>
    {
        var drive = new DriveInfo(Path.GetPathRoot(game.Files.DataFolder)!);
        return (DiskSpace?)new DiskSpace(drive.TotalSize, drive.AvailableFreeSpace);
    });

    public Task<string> GetAppSettings() => Answer(() => """{"enableBackgroundSound":"on","enableDownloadOnMobile":"on"}""");

    public Task<string> Request(string method, string path, string body) => Answer(() =>
    {
        if (method == "GET" && CurriculumPath().Match(path) is { Success: true } asked)
            return Json.Write(Curriculum(int.Parse(asked.Groups["kid"].ValueSpan)));
        if (method == "POST" && ProgressPath().Match(path) is { Success: true } played)
        {
            _history.Add(int.Parse(played.Groups["kid"].ValueSpan), int.Parse(played.Groups["lecture"].ValueSpan), body);
            return "SUCCESS";
        }
        throw new APIException($"{method} {path} has no answer on this computer.");
    });

    public void Log(string level, string errorCode, string errorMessage, string location) => game.Log.Info($"{level} {errorCode} {errorMessage}");

    public void SendEvent(string name, string parameters) { }

    /// <summary>All lectures, three a day, with those marked that the child has finished.</summary>
    private List<Curriculum> Curriculum(int kid)
    {
        var done = _history.Finished(kid);
        var lectures = Lectures.All.Select((lecture, i) =>
        {
            var record = new LectureDataInfo
            {
                id = lecture.Id,
                title = lecture.Title,
                courseCode = lecture.Code,
                resourceCode = lecture.Code,
                day = (i / LecturesInDay) + 1,
                order = (i % LecturesInDay) + 1,
            };
            record.SetIsCompletedByClient(done.Contains(lecture.Id));
            return record;
        });
        return [.. lectures.Chunk(LecturesInDay).Select(static (courses, i) => new CurriculumInfo { day = i + 1, courses = [.. courses] })
            .Chunk(DaysInRound).Select(static (days, i) => new Curriculum { round = i + 1, curriculumInfo = [.. days] })];
    }

    private static async Task<T> Answer<T>(Func<T> answer)
    {
        await Wait.EndOfNextFrame();
        return answer();
    }

    [GeneratedRegex(@"^/v1/school/curriculum\?kidId=(?<kid>\d+)&")]
    private static partial Regex CurriculumPath();

    [GeneratedRegex(@"^/v1/school/(curriculum|overall)/(?<lecture>\d+)/progress\?kidId=(?<kid>\d+)$")]
    private static partial Regex ProgressPath();
}
