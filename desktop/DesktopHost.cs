using System.Text.RegularExpressions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop;

/// <summary>
/// Answers the app from this computer: the lectures that came with it, and what each child has done, kept in the data folder.
/// Nothing leaves the computer.
/// </summary>
internal sealed partial class DesktopHost : AbstractNativeAPI
{
    private const int DaysInRound = 5, LecturesInDay = 3;

    private readonly UserDataInfo _child = new() { id = 1, profile = "BIMO", level = new() { current = new() { code = KidLevel.FourAge } } };

    private PlayHistory History => new(Game);

    protected override void NativeForCheckNetwork() => CheckNetworkCallback(NetworkType.Wifi);

    protected override void NativeCallForCheckForDiskSpaceForInstall()
    {
        var drive = new DriveInfo(Path.GetPathRoot(Game.Files.DataFolder)!);
        CheckForDiskSpaceForInstallCallback(drive.TotalSize, drive.AvailableFreeSpace);
    }

    protected override void NativeCallForGetAppSettings() => GetAppSettingsDataCallback("on", "on", "");

    protected override void NativeCallForGetAppInfo() => GetAppInfoCallback("1.0.0.0", "", "desktop", "");

    protected override void NativeCallForGetUserInfo() => GetUserInfoDataCallback(true, Json.Write(_child));

    protected override void NativeGETRequest(APIData apiData) =>
        Answer(apiData, CurriculumPath().Match(apiData.path!) is { Success: true } asked ? Json.Write(Curriculum(int.Parse(asked.Groups["kid"].ValueSpan))) : null);

    protected override void NativePostRequest(APIData apiData)
    {
        var played = ProgressPath().Match(apiData.path!);
        if (played.Success)
            History.Add(int.Parse(played.Groups["kid"].ValueSpan), int.Parse(played.Groups["lecture"].ValueSpan), apiData.jsonData!);
        Answer(apiData, played.Success ? "" : null);
    }

    private void Answer(APIData request, string? answer) => RequestSchoolAPICallback(new(
        request.requestKey!, answer is null ? SchoolAPIReceivedData.Fail : SchoolAPIReceivedData.Success, null, null, null, answer));

    /// <summary>All lectures, three a day, with those marked that the child has finished.</summary>
    private List<Curriculum> Curriculum(int kid)
    {
        var done = History.Finished(kid);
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

    [GeneratedRegex(@"^/v1/school/curriculum\?kidId=(?<kid>\d+)&")]
    private static partial Regex CurriculumPath();

    [GeneratedRegex(@"^/v1/school/(curriculum|overall)/(?<lecture>\d+)/progress\?kidId=(?<kid>\d+)$")]
    private static partial Regex ProgressPath();
}
