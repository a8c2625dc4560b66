/*
 * Shows one of four pages of text about the session, and goes to the next when pressed. AddTo lays
 * the text and a button over the same panel; the button only raises _page, and OnUpdate picks the
 * page by it and writes it anew. The memory figures are gathered apart from that: Measure runs at
 * the start and after each change of scenes, and the first page prints what it kept.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Tovana.SchoolDebug.Panel;

/// <summary>
/// Tells who plays what and where, and how much memory each change of scenes has cost. Pressed, it tells of the computer, of what the app was built
/// from, and of what the child has played.
/// </summary>
internal sealed class StateText : Component
{
    private const float TextSize = 22, Height = 112;
    /// <summary>
    /// A megabyte here is 1,048,576 bytes; the second number is how many measurements are kept.
    /// </summary>
    private const int Megabyte = 1 << 20, Remembered = 5;

    private TextGraphic _text = null!;
    /// <summary>
    /// Counts presses and isn't set back; the remainder by 4 chooses the page, so the fifth press
    /// shows the same page as the first.
    /// </summary>
    private int _page;
    private readonly List<(string Scene, long Megabytes)> _memory = [];

    private static GameDataManager Data => GameDataManager.Instance;

    public static void AddTo(Component column)
    {
        var ground = column.Panel(Color.Clear, name: "State");
        ground.Rect.Size = new(0, Height);
        var text = ground.Text("").Fill();
        text.Style = text.Style with { Size = TextSize, Align = new(0, 1), Shrinks = true };
        var state = ground.Node.Add<StateText>(state => state._text = text);
        ground.Button(() => state._page++);
    }

    protected override void OnCreate()
    {
        // Gives the list an entry for the present scene, without waiting for the next change.
        Measure();
        // Measures only when the fade-in has ended, so the figure belongs to the scene that was
        // entered.
        GameMainManager.Instance.SceneLoadState.Where(static state => state.stateType == SceneLoadStateType.SceneTransitionFadeInEnd).Subscribe(_ => Measure()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        var text = (_page % 4) switch
        {
            0 => Now(),
            1 => Computer(),
            2 => Build(),
            _ => Played(),
        };
        // The text is composed each frame, but handed over only when it differs.
        if (_text.Text != text)
            _text.Text = text;
    }

    /// <summary>
    /// Missing data leaves a gap in the line instead of failing. The scenes' figures are managed
    /// memory alone, oldest first, while the last one is the working set of the whole process, so
    /// the two can't be compared directly.
    /// </summary>
    private string Now()
    {
        var child = Data.UserInfo;
        return string.Create(CultureInfo.InvariantCulture, $"""
            Child {child.id} {child.nickname} {child.level?.current?.code}
            Scene {Data.CurrentSceneDataInfo?.courseCode}, before {Data.PrevSceneDataInfo?.courseCode}
            Network {Data.NetworkState}, mobile data {Data.AppSettingsInfo?.networkType}, orientation {GameMainManager.Instance.UIOrientation.Value}
            Memory {string.Join(", ", _memory.Select(static kept => $"{kept.Scene} {kept.Megabytes} MB"))}; the process {Environment.WorkingSet / Megabyte} MB
            """);
    }

    private string Computer() => string.Create(CultureInfo.InvariantCulture, $"""
        {Game.Device.Name}, {Game.Device.MemoryMegabytes} MB, {Game.Device.Language}
        {RuntimeInformation.OSDescription}, {RuntimeInformation.OSArchitecture}, {Environment.ProcessorCount} cores
        Drawn by {Game.Screen.Surface?.Device}
        Screen {Game.Device.Resolution.X} x {Game.Device.Resolution.Y}, {Game.Screen.DotsPerInch:0} dots an inch, {Game.Screen.RefreshRate:0} pictures a second
        Videos {VideoDownLoadManager.Instance.CurrentVideoSpecOption}, here {VideoDownLoadManager.Instance._GetVideoSpecForDevice()}
        """);

    private static string Build()
    {
        // The build record may not be initialized; then the profile is None and the record is told
        // as "none".
        var (record, build) = (BuildRecordInfoManager.IsInitialized ? BuildRecordInfoManager.Instance : null, Data.BuildVersion);
        var profile = record?.GetAddressableProfile() ?? EAddressableProfile.None;
        return $"""
            App {Data.AppInfo.version}, content {build?.contentVersion}, catalogue {build?.catalogVersion}
            Server {SaveAndLoadPath.GetCDN(profile, build?.cdnVersion ?? "")}, videos {SaveAndLoadPath.GetVideoVersion(profile)}
            Build record {(record?.GetRecordJsonString() is { Length: > 0 } text ? text : "none")}
            """;
    }

    private static string Played()
    {
        // No list counts as an empty one, which reads "Played 0: ".
        var played = Data.GetRecentLecturePlayInfo($"{Data.GetKidId}") ?? [];
        return $"Played {played.Count}: {string.Join(' ', played.Select(static play => play.lectureCode))}";
    }

    private void Measure()
    {
        // Collects garbage first, so that only what is still held counts. That is slow, so it
        // belongs to scene changes and not to OnUpdate. The division drops the rest: 1.9 MB is
        // kept as 1.
        _memory.Add(($"{Data.CurrentSceneDataInfo?.courseCode}", GC.GetTotalMemory(forceFullCollection: true) / Megabyte));
        // One entry is added at a time, so taking away the oldest one is enough to keep five.
        if (_memory.Count > Remembered)
            _memory.RemoveAt(0);
    }
}
