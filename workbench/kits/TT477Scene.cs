using System.Globalization;
using Tovana.Common.Script.Manager.FirebaseAnalytics;
using Tovana.SchoolDebug.Pieces;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT477Scene : KitScene
{
    public override string Title => "Other hosts, and what a server may know";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("NativeAPI_Android", ShowAndroid),
        ("DummyWebGLEntryAPI", ShowPage),
        ("requests and events", ShowRecords),
        ("DataListDiffer", ShowChanges),
        ("the sheet of lectures", ShowSheet),
        ("LocalResourceDataInfos", ShowOldSheets),
    ];

    private static void ShowAndroid(KitStage stage)
    {
        var device = new PretendAndroid(call => stage.Text = $"The app asks for {call}.");
        stage.Game.Services.Set<IAndroidSystem>(device);
        Disposable.Create(stage.Game.Services.Remove<IAndroidSystem>).AddTo(stage.Table);
        var host = stage.Table.Add<NativeAPI_Android>();
        host.InitObserve();
        host.UnityControlState.Subscribe(what => stage.Text = $"The app hears \"{what}\".").AddTo(stage.Table);
        host.UIOrientation.Skip(1).Subscribe(way => stage.Text = $"The app hears that it is held the other way: {way}.").AddTo(stage.Table);
        var (seconds, strength) = (0.5f, 1f);
        stage.Slide("seconds", 0, 8, seconds, value => seconds = value);
        stage.Slide("strength", 0, 1, strength, value => strength = value);
        stage.Button("tremble", () => host.NativeStartForVibrateDevice(seconds, strength));
        stage.Button("note a touch", () => host.NativeSendEventLog("TT477", "bell", null, LogEventCategoryType.Touch));
        stage.Button("get ready to record", () => stage.Text = host.NativeSwitchAudioMode(AudioModeCommandType.Record) ? "It is always ready." : "It isn't.");
        stage.Button("somebody calls", () => device.Say("observeForUnityControl", UnityControlStateType.InterruptMedia));
        stage.Button("the call is over", () => device.Say("observeForUnityControl", UnityControlStateType.ResumeMedia));
        stage.Button("turn it", () => device.ScreenOrientation = device.ScreenOrientation == UIOrientationType.LandscapeLeft ? UIOrientationType.LandscapeRight : UIOrientationType.LandscapeLeft);
    }

    private static void ShowPage(KitStage stage)
    {
        var page = stage.Table.Add<DummyWebGLEntryAPI>();
        var log = stage.Game.Log;
        log.Received += Tell;
        Disposable.Create(() => log.Received -= Tell).AddTo(stage.Table);
        stage.Text = "The log shows what a page would be told.";
        stage.Button("a lecture begins", page.InvokeLectureStart);
        stage.Button("it holds", page.InvokeLecturePause);
        stage.Button("it goes on", page.InvokeLectureRestart);

        void Tell(LogLine line) => stage.Text = line.Text;
    }

    private static void ShowRecords(KitStage stage)
    {
        var shown = Sheet(stage);
        stage.Text = "What would be sent?";
        Offer("the catalogue, please", static () => new OverallListRequestData { version = "1", kidId = 7 }.ToJsonString());
        Offer("the curriculum, please", static () => new CurriculumListRequestData { version = "1", kidId = 7 }.ToJsonString());
        Offer("a lecture", static () => Json.Write(new OverAllSubCategoryLectureDataInfo { courseCode = "MN401", subject = "numbers" }));
        Offer("a build", static () => Json.Write(new TotalBuildRecord { latestBuildMode = $"{EBuildMode.Develop}" }));
        Offer("came in", static () => FirebaseUtils.ParamToJsonString(new LoginSuccessEventParam("yes")));
        Offer("chose numbers", static () => FirebaseUtils.ParamToJsonString(new OverAllSubCategorySelectEventParam("numbers")));

        void Offer(string name, Func<string> write) => stage.Button(name, () => shown.Text = write().Replace(",", ", ", StringComparison.Ordinal));
    }

    private static void ShowChanges(KitStage stage)
    {
        var before = LectureBasicDataTable.Of([.. Lectures.All.Take(5)]).dataList;
        var (after, next) = (before.ToList(), before.Count);
        var rows = Sheet(stage);
        Compare();
        stage.Button("a new one", () => Change(() => after.Add(LectureBasicDataTable.Of([Lectures.All[next++]]).dataList[0])));
        stage.Button("another title", () => Change(() => after[^1] = after[^1] with { name = $"{after[^1].name}!" }));
        stage.Button("one less", () => Change(() => after.RemoveRange(0, after.Count > 1 ? 1 : 0)));

        void Change(Action change)
        {
            change();
            Compare();
        }

        void Compare()
        {
            rows.Text = string.Join('\n', after.Select(static row => $"{row.lectureCode}  {row.name}"));
            var changes = new DataListDiffer<LectureBasicData>().GenerateDiffInfo(before, after);
            stage.Text = changes.IsChanged
                ? $"new: {string.Join(", ", changes.added)}  gone: {string.Join(", ", changes.removed)}  changed: {string.Join(", ", changes.updated.Select(static row => row.Current.lectureCode))}"
                : "Nothing has changed.";
        }
    }

    private static void ShowSheet(KitStage stage)
    {
        var rows = LectureBasicDataTable.Of([.. Lectures.All.Take(3)]).dataList;
        var shown = Sheet(stage);
        foreach (var row in rows)
            stage.Button(row.lectureCode, () => Show(row));
        Show(rows[0]);

        void Show(LectureBasicData row) => shown.Text = string.Join('\n', Enum.GetValues<ELectureBasicDataLabel>().Skip(1)
            .Select(column => string.Create(CultureInfo.InvariantCulture, $"{column}: {typeof(LectureBasicData).GetProperty($"{column}")!.GetValue(row)}")));
    }

    private static void ShowOldSheets(KitStage stage)
    {
        var shown = Sheet(stage);
#pragma warning disable CS0618 // Whoever still has such sheets can read them here.
        stage.Button("scenes", () => Show(Json.Read<LocalResourceDataInfos>(Scenes)!.sheets, string.Join(" | ", Enum.GetValues<EResourceDataInfoColumn>().Skip(1)), static row => $"{row.resourceKey} | {row.loadingTitle}"));
        stage.Button("days", () => Show(Json.Read<TotalLectureDataInfos>(Days)!.sheets, "day | lecture", static row => $"{row.day} | {row.lecture}"));
#pragma warning restore CS0618
        stage.Text = "Sheets as they were once written.";

        void Show<T>(ExcelData_Base<T>.Sheet sheet, string columns, Func<T, string> read) => (stage.Text, shown.Text) = (sheet.name, string.Join("\n\n", sheet.list.Select(read).Prepend(columns)));
    }

    private static TextGraphic Sheet(KitStage stage) => stage.Board.Text("", 36).Place(Corner.Middle, new(200, 0), new(1100, 600));

    private const string Scenes = """
        {"sheets": {"name": "scenes that came with the app", "list": [
          {"index": 1, "resourceKey": "MN401", "dataPathType": "Local", "loadingTitle": "Knock, knock!", "videoNames": []},
          {"index": 2, "resourceKey": "E0161", "dataPathType": "Local", "loadingTitle": "A mission", "videoNames": ["E0161_intro"]}]}}
        """;

    private const string Days = """{"sheets": {"name": "the lectures of each day", "list": [{"index": 1, "day": 1, "lecture": "MN401"}, {"index": 2, "day": 2, "lecture": "LS401"}]}}""";
}
