using Tovana.SchoolDebug.Panel;

namespace Tovana.SchoolDebug;

/// <summary>A panel over home and every lecture, with which maintainers try the app. It is there until the window is closed; F1 hides and shows it.</summary>
public sealed class DebugManager : MonoSingleton<DebugManager, DontDestroyable>
{
    private const float Width = 660, Edge = 16, Gap = 12;

    private Canvas _canvas = null!;

    /// <summary>Where one types versions.</summary>
    internal APICaseContainer Versions { get; private set; } = null!;

    public bool IsOpen { get => _canvas.Node.IsSwitchedOn; set => _canvas.Node.IsSwitchedOn = value; }

    protected override void OnCreate()
    {
        _canvas = Node.Overlay("Debug", UiOrder.Cover + 1000);
        var panel = _canvas.Panel(Palette.Paper, 24);
        panel.HasShadow = true;
        panel.Rect.Span(Corner.BottomLeft, Corner.TopLeft, new(Edge, Edge), new(Edge + Width, -Edge));
        var column = panel.Column(Gap).Fill(Edge, Edge, Edge, Edge);
        (column.FillsAcross, column.Align) = (true, new(0.5f, 1));
        StateText.AddTo(column);
        // What is found takes the place of the cases.
        LectureFinder.AddTo(column, isSearching => column.Node.Child("Cases")!.IsSwitchedOn = !isSearching);
        CaseTable.AddTo(column);
        TiltBall.AddTo(panel);
        Versions = APICaseContainer.AddTo(_canvas);
        IsOpen = false;
    }

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown(Key.F1))
            IsOpen = !IsOpen;
    }
}
