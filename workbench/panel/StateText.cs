using System.Globalization;

namespace Tovana.SchoolDebug.Panel;

/// <summary>Tells who plays what and where, and how much memory each change of scenes has cost.</summary>
internal sealed class StateText : Component
{
    private const float TextSize = 22, Height = 112;
    private const int Megabyte = 1 << 20;

    private TextGraphic _text = null!;
    private string _memory = "";
    private long _before;

    private static GameDataManager Data => GameDataManager.Instance;

    public static void AddTo(Component column)
    {
        var text = column.Text("", name: "State");
        text.Style = text.Style with { Size = TextSize, Align = new(0, 1) };
        text.Rect.Size = new(0, Height);
        text.Node.Add<StateText>();
    }

    protected override void OnCreate()
    {
        _text = Node.Get<TextGraphic>()!;
        Measure();
        GameMainManager.Instance.SceneLoadState.Where(static state => state.stateType == SceneLoadStateType.SceneTransitionFadeInEnd).Subscribe(_ => Measure()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        var (child, build) = (Data.UserInfo, Data.BuildVersion);
        var text = string.Create(CultureInfo.InvariantCulture, $"""
            Child {child.id} {child.nickname} {child.level?.current?.code}
            Scene {Data.CurrentSceneDataInfo?.courseCode}, before {Data.PrevSceneDataInfo?.courseCode}
            App {Data.AppInfo.version}, content {build?.contentVersion}, network {Data.NetworkState}, orientation {GameMainManager.Instance.UIOrientation.Value}
            {_memory}
            """);
        if (_text.Text != text)
            _text.Text = text;
    }

    private void Measure()
    {
        var now = GC.GetTotalMemory(forceFullCollection: true) / Megabyte;
        _memory = string.Create(CultureInfo.InvariantCulture, $"Memory {now} MB, {now - _before:+0;-0;+0} MB since the scene before; the process {Environment.WorkingSet / Megabyte} MB");
        _before = now;
    }
}
